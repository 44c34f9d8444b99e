import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { SignInStatus } from '../../../services/timetables/RollCall';

/** In these states of a lesson its roll call may change. */
export const SignEditStable = [CourseStatus.WaitClass, CourseStatus.AttendingClass, CourseStatus.WaitEndClass];

export const isEditable = (status?: CourseStatus) => !!status && SignEditStable.includes(status);

export const SignInStatusLabel: Record<SignInStatus, string> = {
  [SignInStatus.notSign]: '未签到',
  [SignInStatus.signed]: '已签到',
  [SignInStatus.leave]: '请假',
  [SignInStatus.truancy]: '旷课',
};

export const SignInStatusColor: Record<SignInStatus, string> = {
  [SignInStatus.notSign]: '#ff781b',
  [SignInStatus.signed]: '#7ED321',
  [SignInStatus.leave]: '#17AAFF',
  [SignInStatus.truancy]: '#f46161',
};
