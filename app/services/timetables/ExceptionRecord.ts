import type { CourseDetail } from './CourseRecord';
import type { CourseStatus } from './CourseStatus';

export enum AbnormalCourseType {
  leave = 1,
  notConsumed = 2,
  consumed = 3,
}

/** What was said about a lesson that did not go as planned. */
export interface ExceptionRecord {
  id: string;
  createdBy: string;
  avatar?: string;
  /** 200 when it was submitted. */
  submitStatus: number;
  createdAt?: string;
  scheduleInfo: Pick<
    CourseDetail['scheduleInfo'],
    | 'studentGroupSn'
    | 'studentGroupName'
    | 'scheduleTimeInfo'
    | 'configPeriodCardBaseName'
    | 'studentNames'
    | 'subject'
    | 'teacher'
    | 'schedulePerson'
  >;
  /** 1 is the teacher's reason, 2 the student's. A lesson that timed out has none. */
  reasonType?: number;
  reason?: string;
  /** 0, or missing, when the lesson was not held. */
  work?: number;
  actualStartTime?: string;
  actualEndTime?: string;
  status: CourseStatus;
  /** When the lesson was started and ended, if it was. */
  startTime?: string;
  endTime?: string;
}
