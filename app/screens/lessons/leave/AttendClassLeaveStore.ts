import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { attempt, showSuccess } from '../../../ui/attempt';
import { regSpaceWrap } from '../../../ui/regSpaceWrap';
import { alertText } from '../../../ui/tryOrAlert';

const TEACHERS = 1;
const STUDENTS = 2;

/** Leave for a whole lesson. */
export class AttendClassLeaveStore {
  @observable accessor studentReasonFlag = false;
  @observable accessor teacherReasonFlag = false;
  @observable accessor reasonText = '';
  private isSent = false;

  constructor(private readonly scheduleId: string) {}

  @action.bound choose(isTeachers: boolean) {
    this.teacherReasonFlag = isTeachers;
    this.studentReasonFlag = !isTeachers;
  }

  @action.bound onChangeText(text: string) {
    this.reasonText = text;
  }

  hasChanges = () => !this.isSent && (this.studentReasonFlag || this.teacherReasonFlag || !!this.reasonText);

  onSubmit = async () => {
    const reason = regSpaceWrap(this.reasonText);
    if (!this.reasonText) return alertText('请输入具体原因，不超过100个字');
    const { endAt } = screenInFront();
    const reasonType = this.teacherReasonFlag ? TEACHERS : STUDENTS;
    if (!(await attempt('提交中...', () => CourseApi.leaveClass(this.scheduleId, reasonType, reason)))) return;
    this.isSent = true;
    await showSuccess('提交成功');
    endAt('DailyScheduleListScreen');
  };
}
