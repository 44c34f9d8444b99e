export enum MaintainRecordType {
  visit = 1,
  parentMeet,
  teacherMeet,
}

/** The types of maintenance records in the order of the lists. Each has its own record forms, stored under its route. */
export const maintainTypes = [
  { id: MaintainRecordType.visit, name: '常规沟通', routeId: 'MyStudentVisit' },
  { id: MaintainRecordType.parentMeet, name: '家长会', routeId: 'MyStudentParentMeet' },
  { id: MaintainRecordType.teacherMeet, name: '教讨会', routeId: 'MyStudentTeacherMeet' },
];

/** A phone call that was entered alone. It has no other participants and no form. */
export const CALL_BACK = '回访';

/** A contact with a student's family. */
export interface MaintainRecord {
  id: string;
  /** The name of its type, or "回访". */
  name: string;
  /** The person spoken with. For calls the name can be unknown. */
  familyName?: string;
  partakeUsers?: string[];
  /** The person who entered it. */
  username: string;
  time: string | number;
  /** In seconds. */
  duration?: number;
  /** The form that is attached to it. */
  formInstId?: string;
  /** The user can still attach a form. */
  canOperation?: boolean;
}
