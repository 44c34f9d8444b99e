/** The kinds of form records about a parent or a student. */
export enum CustomerRecordRoute {
  MyCustomerTrackRecord = 'MyCustomerTrackRecord',
  MyCustomerConsultationRecord = 'MyCustomerConsultationRecord',
  MyCustomerCallRecord = 'MyCustomerCallRecord',
  MyStudentVisit = 'MyStudentVisit',
}

/** What was written down about a talk with a parent. */
export type FollowRecordType = CustomerRecordRoute.MyCustomerTrackRecord | CustomerRecordRoute.MyCustomerConsultationRecord;

export const isFollowRecord = (kind?: string): kind is FollowRecordType =>
  kind === CustomerRecordRoute.MyCustomerTrackRecord || kind === CustomerRecordRoute.MyCustomerConsultationRecord;
