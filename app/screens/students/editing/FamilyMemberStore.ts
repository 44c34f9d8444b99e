import type { FormObject } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { OtherContact } from '../../../services/students/StudentRecord';
import { attempt } from '../../../ui/attempt';

export interface FamilyMemberParams {
  stuId: string;
  /** The contact to change. Without one a new contact is added. */
  contactInfo?: OtherContact;
  /** Runs when it is saved. */
  callBack: () => void;
}

/** Somebody beside the parents who can be called about a student. */
export class FamilyMemberStore {
  form: FormObject | null = null;

  constructor(private readonly params: Partial<FamilyMemberParams>) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  /** Name and number are replaced together: what a colleague has corrected since the list was read has to be in them. */
  private async change(shown: OtherContact) {
    const { stuId = '' } = this.params;
    const { otherContacts } = await MyStudentApi.getStuContacts(stuId);
    const { name, phone } = otherContacts.find(({ id }) => id === shown.id) ?? shown;
    const { parentName = name, phoneNumber = phone } = this.form!.getChangedValues();
    await MyStudentApi.editStuContact(stuId, parentName, phoneNumber, shown.id);
  }

  save = async () => {
    const { stuId = '', contactInfo, callBack } = this.params;
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    if (!values) return notice.text('姓名或联系方式格式不正确');
    const { parentName, phoneNumber } = values;
    const request = () => (contactInfo ? this.change(contactInfo) : MyStudentApi.addStuContact(stuId, parentName, phoneNumber));
    if (!(await attempt('提交中...', request))) return;
    callBack?.();
    screen.goBack();
  };
}
