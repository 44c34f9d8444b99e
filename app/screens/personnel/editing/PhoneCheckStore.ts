import { action, computed, observable } from 'mobx';
import type { Rule } from '../../../forms/rules';
import type { screenInFront } from '../../../navigation/NavigationService';
import { extra } from '../../../services/http/refusal';
import { RegExp } from '../../../services/utils';
import { newestOnly } from '../../../services/utils/newestOnly';
import { type EmployeeFile, type PhoneCheckResult, StaffApi } from '../api';
import { PhoneStatus } from '../staffKinds';
import { askAboutFile } from './askAboutFile';

/** Whether the new colleague is the one whose file was found. */
export enum FileChoice {
  newcomer = 0,
  same = 1,
}

const texts = {
  [FileChoice.newcomer]: '是新员工，不关联人事档案',
  [FileChoice.same]: '是该员工,添加并关联人事档案',
};

/** Whether a number can be used, and whether it belongs to somebody who worked here before. */
export class PhoneCheckStore {
  @observable.ref accessor personnelInfo: EmployeeFile | undefined;
  @observable accessor staffSelect: FileChoice | undefined;
  private refusal?: { phone: string; msg?: string };
  /** Drops late replies about earlier numbers. */
  private readonly begin = newestOnly();

  constructor(
    private readonly screen: ReturnType<typeof screenInFront>,
    private readonly inviteId?: string,
  ) {}

  readonly rule: Rule = {
    validator: (_, phone, report) => report(phone && phone === this.refusal?.phone ? this.refusal?.msg || '该手机号不可用' : undefined),
  };

  @computed get personnelVisible() {
    return !!this.personnelInfo;
  }

  @computed get staffSelectText() {
    return this.staffSelect === undefined ? '请确认是否关联人事档案' : texts[this.staffSelect];
  }

  /** The file that the new colleague is to be linked with. */
  get linkedFile() {
    return this.staffSelect === FileChoice.same ? this.personnelInfo?.id : undefined;
  }

  /** Resolves with whether the number can be used, as far as the platform tells, or with undefined if another one was entered meanwhile. */
  validatePhone = async (phone: string) => {
    const isNewest = this.begin();
    if (!RegExp.mobilePhone.test(phone)) return undefined;
    const known = this.personnelInfo?.phone === phone ? this.personnelInfo : undefined;
    const unchecked: Partial<PhoneCheckResult> = { employeeFile: known };
    const { status, msg, employeeFile } = await extra(StaffApi.verifyPhone(phone, this.inviteId), unchecked);
    if (!isNewest()) return undefined;
    const isRefused = status === PhoneStatus.refused;
    this.refusal = isRefused ? { phone, msg } : undefined;
    if (!isRefused) this.validatePersonnel(employeeFile);
    return !isRefused;
  };

  /** Asks the user about a file that was found, but not twice about the same one. */
  private validatePersonnel(file?: EmployeeFile) {
    if (file && file.phone === this.personnelInfo?.phone) return;
    this.setFile(file);
    if (file && this.screen.isInFront()) this.showModal();
  }

  showModal = () => void askAboutFile(this.personnelInfo!, (isSame) => this.setStaffSelect(isSame ? FileChoice.same : FileChoice.newcomer));

  @action.bound setStaffSelect(choice: FileChoice) {
    this.staffSelect = choice;
  }

  @action.bound setFile(file?: EmployeeFile, choice?: FileChoice) {
    this.personnelInfo = file;
    this.staffSelect = choice;
  }

  /** The screen has closed: nobody is asked any more. */
  stop = () => void this.begin();
}
