export enum MaintainRecordType {
  visit = 1,
  parentMeet,
  teacherMeet,
}

/** What can be entered, in the order of every list. Each type has record forms of its own, kept under its route. */
export const maintainTypes = [
  { id: MaintainRecordType.visit, name: '常规沟通', routeId: 'MyStudentVisit' },
  { id: MaintainRecordType.parentMeet, name: '家长会', routeId: 'MyStudentParentMeet' },
  { id: MaintainRecordType.teacherMeet, name: '教讨会', routeId: 'MyStudentTeacherMeet' },
];

/** A telephone call that was entered by itself: nobody else took part, and it has no form. */
export const CALL_BACK = '回访';

/** One act of looking after a student's family. */
export interface MaintainRecord {
  id: string;
  /** The name of its type, or "回访". */
  name: string;
  /** Whom the staff spoke with; a call may be to somebody without a name. */
  familyName?: string;
  partakeUsers?: string[];
  /** Whoever entered it. */
  username: string;
  time: string | number;
  /** In seconds. */
  duration: number;
  /** The form that is attached to it. */
  formInstId?: string;
  /** The user may attach a form now. */
  canOperation?: boolean;
}
