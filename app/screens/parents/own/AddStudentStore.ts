import { action, observable } from 'mobx';
import { GradeOptions } from '../../../crm/students/GradeOptions';
import type { FormObject } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { type NewStudent, ParentApi } from '../../../services/parents/ParentApi';
import { says } from '../../../services/says';
import { SentOnce } from '../../../services/SentOnce';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { Qiniu } from '../../../services/utils';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { AvatarPhoto } from '../../../ui/pictures/AvatarPhoto';

/** A new child of a parent. */
export class AddStudentStore {
  form: FormObject | null = null;
  readonly photo = new AvatarPhoto((path) => this.uploadAvatar(path));
  readonly grades = new GradeOptions();
  /** Address of the picture. */
  @observable accessor avatar = '';
  private isSaved = false;
  private readonly sending = new SentOnce({
    submit: ParentApi.addStudent,
    list: ({ pubFamilyId }: NewStudent) => ParentApi.parentStudent(pubFamilyId),
    isSame: (made, { name, gender, school }) => says(made, { name, gender, school }),
    change: ({ id }, { name, gender, grade, school }) => MyStudentApi.editStuInfo({ id, name, gender, grade, school }),
  });

  constructor(private readonly pubFamilyId: string) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  @action.bound setAvatar(address: string) {
    this.avatar = address;
  }

  private async uploadAvatar(path: string) {
    try {
      this.setAvatar(await Qiniu.uploadFile(path, await AddressBookApi.getUploadToken()));
    } catch (error) {
      console.log('[AddStudentStore]', error);
    }
  }

  /** Whether leaving loses something; a gender is always chosen. */
  hasInput = () => {
    const { name, grade, school } = this.form?.getFieldsValue() ?? {};
    return !this.isSaved && !!(name || grade?.length || school || this.avatar);
  };

  submit = async () => {
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    if (!values) return;
    const { name, gender, grade, school } = values;
    const isAdded = await attempt('提交中...', async () => {
      await this.photo.pending.catch(() => {});
      const { pubFamilyId, avatar } = this;
      await this.sending.send({ pubFamilyId, avatar, gender, grade: grade[0], name, school });
    });
    if (!isAdded) return;
    this.isSaved = true;
    await showSuccess('提交成功');
    emitAppEvent('ParentStuListRefresh');
    screen.goBack();
  };
}
