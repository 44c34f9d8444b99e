import { computed } from 'mobx';
import { FormObject, type FormValues } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { screenInFront } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { TenantUserType } from '../../../services/contacts/tenantUser';
import { notice } from '../../../services/notices/notice';
import { type ManagedOrg, StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { attempt } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { StaffApi, type StaffSaveBody } from '../api';
import { membershipOf, type ShownMembership, withChoice } from './membership';
import { FileChoice, PhoneCheckStore } from './PhoneCheckStore';
import { saveTogether } from './saveTogether';

export interface StaffAddParams {
  /** Somebody who has not joined yet, to be changed. */
  id?: string;
  /** The level that a new colleague is added to. */
  org?: ManagedOrg;
}

/** What the form begins with. */
export type StaffDraft = Partial<ShownMembership & Record<'name' | 'phone' | 'sn' | 'email', string>>;

const { temp } = TenantUserType;

/** A new colleague, or one who has not joined yet. */
export class StaffAddStore implements FormPageStore {
  readonly form = new FormObject();
  /** Everything is saved for this organisation, whatever is opened above the screen. */
  readonly currentOrg = StaffCrumbStore.currentOrg!;
  readonly phoneCheck: PhoneCheckStore;
  private fileChoice?: FileChoice;
  private readonly record = new RecordStore('数据加载中', async (): Promise<StaffDraft> => {
    const id = this.params.id!;
    const detail = await StaffApi.getStaffDetail(id, temp);
    const { name, phone, sn, email } = detail.baseInfo;
    const { employeeFile } = await StaffApi.verifyPhone(phone, id);
    this.fileChoice = employeeFile && (detail.employeeFileId ? FileChoice.same : FileChoice.newcomer);
    this.phoneCheck.setFile(employeeFile, this.fileChoice);
    return { name, phone, sn, email, ...membershipOf(detail, this.currentOrg.id) };
  });
  initData = this.record.load;

  constructor(private readonly params: StaffAddParams) {
    this.phoneCheck = new PhoneCheckStore(screenInFront(), params.id);
  }

  /** Missing until a colleague who is to be changed has loaded. */
  @computed get userData(): StaffDraft | undefined {
    const { id, org } = this.params;
    if (id) return this.record.data;
    return org?.type === undefined ? {} : { depIds: [org.id], depNames: org.name };
  }

  /** The client tells the user when the platform could not be asked; the next number, or the button, asks again. */
  onPhoneChange = async (phone: string) => {
    const isUsable = await this.phoneCheck.validatePhone(phone).catch(() => undefined);
    if (isUsable === false) await this.form.validateFields(['phone']);
  };

  submit = async () => {
    const screen = screenInFront();
    const values = await this.form.validateFields();
    if (!values) return;
    const { phoneCheck } = this;
    let isUsable: boolean | undefined;
    await attempt('校验手机号...', async () => (isUsable = await phoneCheck.validatePhone(values.phone)));
    if (!isUsable) return void this.form.validateFields(['phone']);
    if (phoneCheck.personnelVisible && phoneCheck.staffSelect === undefined) return notice.text('请确认是否关联人事档案');
    const { id } = this.params;
    await sendAndClose({
      screen,
      working: '提交中...',
      send: () => (id ? this.change(id) : StaffApi.addStaff(this.bodyOf(values, values))),
      done: '提交成功',
    });
  };

  private change = (id: string) =>
    saveTogether(id, temp, (detail) => {
      const { baseInfo, employeeFileId } = detail;
      const current = membershipOf(detail, this.currentOrg.id);
      const changes = this.form.getChangedValues();
      const body = this.bodyOf({ ...baseInfo, ...changes }, withChoice(this.userData, { ...this.userData, ...changes }, current));
      const isFileChosen = 'phone' in changes || this.phoneCheck.staffSelect !== this.fileChoice;
      return { ...body, employeeFileId: isFileChosen ? body.employeeFileId : employeeFileId };
    });

  private bodyOf({ name, phone, sn, email }: FormValues, { depIds = [], roleIds = [] }: FormValues): StaffSaveBody {
    const org = { orgId: this.currentOrg.id, depIds, roleIds, orders: 0 };
    return { name, phone, sn, email, org, employeeFileId: this.phoneCheck.linkedFile };
  }
}
