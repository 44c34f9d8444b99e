import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { openAbove } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { OtherContact } from '../../../services/students/StudentRecord';

export interface FamilyMemberParams {
  stuId: string;
  /** The contact to change. Without one a new contact is added. */
  contactInfo?: OtherContact;
  /** Runs when it is saved. */
  callBack: () => void;
}

/** In the detail of the student. */
const CONTACTS_TAB = 2;

/** Somebody beside the parents who can be called about a student. */
export class FamilyMemberStore implements FormPageStore {
  readonly form = new FormObject();

  constructor(private readonly params: FamilyMemberParams) {}

  /** Saving replaces name and number together, so a colleague's correction of the other one has to be in it. */
  private async change(shown: OtherContact) {
    const { stuId } = this.params;
    const { otherContacts = [] } = await MyStudentApi.getStuContacts(stuId);
    const { name, phone } = otherContacts.find(({ id }) => id === shown.id) ?? shown;
    const { parentName = name, phoneNumber = phone } = this.form.getChangedValues();
    await MyStudentApi.editStuContact(stuId, parentName, phoneNumber, shown.id);
  }

  submit = async () => {
    const { stuId: id, contactInfo, callBack } = this.params;
    const values = await this.form.validateFields();
    if (!values) return notice.text('姓名或联系方式格式不正确');
    const { parentName: name, phoneNumber: phone } = values;
    const look = () => openAbove('StuDetailScreen', { stuId: id, initialPage: CONTACTS_TAB });
    await sendAndClose({
      working: '提交中...',
      send: () => (contactInfo ? this.change(contactInfo) : MyStudentApi.addStuContact(id, name, phone)),
      once: contactInfo ? undefined : { subject: `contact ${id}`, look },
      tell: () => callBack(),
    });
  };
}
