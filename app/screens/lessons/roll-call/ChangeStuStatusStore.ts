import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { ToldAlready } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { CourseApi, type OneStudent } from '../../../services/timetables/CourseApi';
import type { SignInStatus } from '../../../services/timetables/RollCall';
import { requireState } from '../shared/requireState';
import { SignEditStable, SignInStatusLabel } from './signInStatus';

/** Changes whether a child was there. */
export class ChangeStuStatusStore implements FormPageStore {
  readonly form = new FormObject();

  constructor(
    private readonly student: OneStudent,
    /** The state that the user sees. */
    private known: SignInStatus,
  ) {}

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return notice.text('请输入修改原因');
    const [signInStatus] = values.signInStatus as [SignInStatus];
    if (signInStatus === this.known) return notice.text('请修改学员状态');
    await sendAndClose({ working: '修改中...', send: () => this.change(signInStatus, values.signInStatusChangeReason), done: '修改成功' });
  };

  private async change(signInStatus: SignInStatus, signInStatusChangeReason: string) {
    const { scheduleId, studentId } = this.student;
    await requireState(this.student, ...SignEditStable);
    const current = (await CourseApi.getStudentDetail(this.student)).signInStatus;
    // After a lost reply it may be the wanted one already.
    if (current !== this.known && current !== signInStatus) this.showChange(current);
    await CourseApi.updateSignStatus({ signInStatus, signInStatusChangeReason, scheduleId, studentId });
  }

  /** A colleague, or the face camera, has entered something meanwhile: the user sees it before anything is overwritten. */
  private showChange(current: SignInStatus): never {
    this.known = current;
    this.form.setFieldsValue({ signInStatus: [current] });
    notice.text(`学员状态已变为“${SignInStatusLabel[current]}”，请确认后再修改`);
    throw new ToldAlready();
  }
}
