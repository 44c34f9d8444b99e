/** The kinds of records that are kept about a parent or a student as filled-in forms. */
export enum CustomerRecordRoute {
  MyCustomerTrackRecord = 'MyCustomerTrackRecord',
  MyCustomerConsultationRecord = 'MyCustomerConsultationRecord',
  MyCustomerCallRecord = 'MyCustomerCallRecord',
  MyStudentVisit = 'MyStudentVisit',
}
