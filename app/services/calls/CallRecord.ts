import { apiClient } from '../HttpClient';

/** The content of a call made through the seat. */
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
