/** The kinds of form records about a parent or a student. */
export enum CustomerRecordRoute {
  MyCustomerTrackRecord = 'MyCustomerTrackRecord',
  MyCustomerConsultationRecord = 'MyCustomerConsultationRecord',
  MyCustomerCallRecord = 'MyCustomerCallRecord',
  MyStudentVisit = 'MyStudentVisit',
}
