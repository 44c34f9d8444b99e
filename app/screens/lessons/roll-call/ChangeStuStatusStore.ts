import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { CourseApi, type OneStudent } from '../../../services/timetables/CourseApi';
import type { SignInStatus } from '../../../services/timetables/RollCall';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { SignInStatusLabel } from './signInStatus';

/** Changes whether a child was there. */
export class ChangeStuStatusStore implements FormPageStore {
  readonly form = new FormObject();

  constructor(
    private readonly student: OneStudent,
    /** As the user knows it. */
    private known: SignInStatus,
  ) {}

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return notice.text('请输入修改原因');
    const [signInStatus] = values.signInStatus as [SignInStatus];
    if (signInStatus === this.known) return notice.text('请修改学员状态');
    const { goBack } = screenInFront();
    let isChanged = false;
    const isAnswered = await attempt('修改中...', async () => {
      const { periodCardBankId, scheduleId, studentId } = this.student;
      const { signInStatus: current } = await CourseApi.getStudentDetail({ periodCardBankId, scheduleId, studentId });
      if (current !== this.known) return this.showChange(current);
      await CourseApi.updateSignStatus({
        ...{ signInStatus, scheduleId, studentId },
        signInStatusChangeReason: values.signInStatusChangeReason,
      });
      isChanged = true;
    });
    if (!isAnswered || !isChanged) return;
    await showSuccess('修改成功');
    goBack();
  };

  /** A colleague, or the face camera, has entered something meanwhile: the user sees it before anything is overwritten. */
  private showChange(current: SignInStatus) {
    this.known = current;
    this.form.setFieldsValue({ signInStatus: [current] });
    notice.text(`学员状态已变为“${SignInStatusLabel[current]}”，请确认后再修改`);
  }
}
