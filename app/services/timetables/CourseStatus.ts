/** What has become of a lesson. The platform alone moves lessons from state to state. */
export enum CourseStatus {
  /** Cannot be started yet. */
  ScheduledClass = 1,
  WaitClass = 2,
  EndedClass = 3,
  AbnormalEndedClass = 4,
  /** Nobody explained it by the end of the following day. */
  AbnormalWaitEndClassLongTime = 5,
  AttendingClass = 6,
  WaitEndClass = 7,
  /** Waits for the teacher's explanation. */
  Abnormal = 8,
  /** Explained, and no hours were charged. */
  AbnormalWaitEndClass = 9,
  LeaveClass = 10,
}

/** What every screen calls the states. A value outside of them has no label. */
export const courseStatusLabels: Record<CourseStatus, string> = {
  [CourseStatus.ScheduledClass]: '已排课',
  [CourseStatus.WaitClass]: '待上课',
  [CourseStatus.EndedClass]: '已消课',
  [CourseStatus.AbnormalEndedClass]: '异常消课',
  [CourseStatus.AbnormalWaitEndClassLongTime]: '超时未消课',
  [CourseStatus.AttendingClass]: '上课中',
  [CourseStatus.WaitEndClass]: '待消课',
  [CourseStatus.Abnormal]: '异常',
  [CourseStatus.AbnormalWaitEndClass]: '未消课',
  [CourseStatus.LeaveClass]: '请假',
};
