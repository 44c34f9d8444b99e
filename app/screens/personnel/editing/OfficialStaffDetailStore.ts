import { computed } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { TenantUserType } from '../../../services/contacts/tenantUser';
import { notice } from '../../../services/notices/notice';
import { StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { StaffApi, type StaffDetail } from '../api';
import { formatOrg, membershipOf, type ShownMembership, withChoice } from './membership';
import { saveTogether } from './saveTogether';

export interface StaffInfo extends Omit<StaffDetail['baseInfo'], 'orgs'> {
  orgs: ShownMembership[];
}

const { official } = TenantUserType;

/** A member of the staff, who can be changed in the organisation that is managed. */
export class OfficialStaffDetailStore {
  readonly form = new FormObject();
  /** Everything is saved for this organisation, whatever is opened above the screen. */
  readonly currentOrg = StaffCrumbStore.currentOrg;
  private readonly record = new RecordStore('数据加载中', async (): Promise<StaffInfo> => {
    const { orgs = [], ...info } = (await StaffApi.getStaffDetail(this.id, official)).baseInfo;
    return { ...info, orgs: orgs.map(formatOrg) };
  });
  initData = this.record.load;

  constructor(private readonly id: string) {}

  get staffInfo() {
    return this.record.data;
  }

  /** The part of the page that can be changed. */
  @computed get membership() {
    return this.staffInfo?.orgs.find(({ org }) => org.id === this.currentOrg?.id);
  }

  validateForm = async () => {
    if (!this.staffInfo) return;
    if (!this.membership) return notice.text('该成员不属于当前机构，请切换机构后再修改');
    if (await this.form.validateFields()) await sendAndClose({ working: '提交中...', send: this.save, done: '提交成功' });
  };

  private save = () =>
    saveTogether(this.id, official, (detail) => {
      const { newSn, ...changes } = this.form.getChangedValues();
      const { name, phone, sn, email } = { ...detail.baseInfo, ...changes };
      const orgId = this.currentOrg!.id;
      const current = membershipOf(detail, orgId);
      const { depIds, roleIds } = withChoice(this.membership, { ...this.membership, ...changes }, current);
      return { name, phone, sn: sn || newSn, email, org: { orgId, depIds, roleIds, orders: current?.orders ?? 0 } };
    });
}
