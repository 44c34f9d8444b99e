import { apiClient } from '../HttpClient';

/** What is kept of a call through the seat besides its tie to whom it was made. */
export interface CallContact {
  cusData: unknown;
  toPhone: string;
  familyId?: string;
  studentId?: string;
  /** Name of the student's contact. */
  callee?: string;
}

export class CallRecord {
  static subCallContent = (contact: CallContact) => apiClient.post('/family/person/user-contact', contact);

  static subStuCallContent = (contact: CallContact) => apiClient.post('/my/student/user-contact', contact);
}
