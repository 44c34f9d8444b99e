import { action, observable } from 'mobx';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { alertText } from '../../../ui/dialogs/tryOrAlert';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { type LessonKey, requireStateOrLeave } from '../shared/requireState';

export enum LeaveReason {
  teachers = 1,
  students = 2,
}

/** Leave for a whole lesson. */
export class AttendClassLeaveStore implements FormPageStore {
  /** Whose reason it is. */
  @observable accessor reasonType: LeaveReason | undefined;
  @observable accessor reasonText = '';

  constructor(private readonly lesson: LessonKey) {}

  @action.bound choose(reasonType: LeaveReason) {
    this.reasonType = reasonType;
  }

  @action.bound onChangeText(text: string) {
    this.reasonText = text;
  }

  hasInput = () => !!this.reasonType || !!this.reasonText;

  submit = () => {
    const { lesson, reasonType, reasonText } = this;
    if (!reasonText) return alertText('请输入具体原因，不超过100个字');
    return sendAndClose({
      working: '提交中...',
      async send(form) {
        await requireStateOrLeave(form, lesson, CourseStatus.ScheduledClass, CourseStatus.WaitClass);
        await CourseApi.leaveClass(lesson.scheduleId, reasonType!, regSpaceWrap(reasonText));
      },
      done: '提交成功',
      close: ({ endAt }) => endAt('DailyScheduleListScreen'),
    });
  };
}
