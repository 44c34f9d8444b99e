import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { regSpaceWrap } from '../../../ui/regSpaceWrap';
import { alertText } from '../../../ui/tryOrAlert';

export enum LeaveReason {
  teachers = 1,
  students = 2,
}

/** Leave for a whole lesson. */
export class AttendClassLeaveStore {
  /** Whose reason it is. */
  @observable accessor reasonType: LeaveReason | undefined;
  @observable accessor reasonText = '';

  constructor(private readonly scheduleId: string) {}

  @action.bound choose(reasonType: LeaveReason) {
    this.reasonType = reasonType;
  }

  @action.bound onChangeText(text: string) {
    this.reasonText = text;
  }

  hasChanges = () => !!this.reasonType || !!this.reasonText;

  onSubmit = async () => {
    const reason = regSpaceWrap(this.reasonText);
    if (!this.reasonText) return alertText('请输入具体原因，不超过100个字');
    const { endAt } = screenInFront();
    if (!(await attempt('提交中...', () => CourseApi.leaveClass(this.scheduleId, this.reasonType!, reason)))) return;
    await showSuccess('提交成功');
    endAt('DailyScheduleListScreen');
  };
}
