import { action, computed, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { TenantUserType } from '../../../services/contacts/tenantUser';
import { notice } from '../../../services/notice';
import { oneAtATime } from '../../../services/oneAtATime';
import { StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { attempt, LazyRequest } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { StaffApi, type StaffDetail } from '../api';
import { formatOrg, membershipOf, type ShownMembership, withChoice } from './membership';

export interface StaffInfo extends Omit<StaffDetail['baseInfo'], 'orgs'> {
  orgs: ShownMembership[];
}

const { official } = TenantUserType;

/** A member of the staff, who can be changed in the organisation that is managed. */
export class OfficialStaffDetailStore {
  form: FormObject | null = null;
  /** Everything is saved for this organisation, whatever is opened above the screen. */
  readonly currentOrg = StaffCrumbStore.currentOrg;
  @observable.ref accessor staffInfo: StaffInfo | undefined;

  constructor(private readonly id: string) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  initData = () =>
    LazyRequest(async () => {
      const { baseInfo } = await StaffApi.getStaffDetail(this.id, official);
      this.show({ ...baseInfo, orgs: (baseInfo.orgs ?? []).map(formatOrg) });
    }, '数据加载中');

  @action private show(info: StaffInfo) {
    this.staffInfo = info;
  }

  /** The part of the page that can be changed. */
  @computed get membership() {
    return this.staffInfo?.orgs.find(({ org }) => org.id === this.currentOrg?.id);
  }

  validateForm = oneAtATime(async () => {
    if (!this.staffInfo) return;
    if (!this.membership) return notice.text('该成员不属于当前机构，请切换机构后再修改');
    const screen = screenInFront();
    if (!(await this.form!.validateFields()) || !(await attempt('提交中...', this.save))) return;
    await showSuccess('提交成功');
    screen.goBack();
  });

  /** The record is replaced as a whole: what a colleague has changed since it was read has to be in it. */
  private save = async () => {
    const orgId = this.currentOrg!.id;
    const detail = await StaffApi.getStaffDetail(this.id, official);
    const { newSn, ...changes } = this.form!.getChangedValues();
    const { name, phone, sn, email } = { ...detail.baseInfo, ...changes };
    const current = membershipOf(detail, orgId);
    const lists = withChoice(this.membership, { ...this.membership, ...changes }, current);
    await StaffApi.modifyStaff({
      name,
      phone,
      sn: sn || newSn,
      email,
      org: { orgId, ...lists, orders: current?.orders ?? 0 },
      type: official,
      id: this.id,
    });
  };
}
