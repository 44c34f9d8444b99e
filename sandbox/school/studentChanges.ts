/** What somebody did to a student, as its history tells it. */
export interface StudentChange {
  id: string;
  studentId: string;
  action: string;
  description?: string;
  /** Old and new value of each field that changed. */
  values?: { from?: string; to?: string }[];
  createdAt: string;
  /** User id. */
  operator: string;
}
