/** What somebody did to a student. */
export interface OperationHistoryEntry {
  id: string;
  /** The name of the action. */
  title: string;
  description?: string;
  /** JSON text of a list: one text per changed value, the old one and the new one apart by "&update;". */
  content?: string;
  createdAt: string;
  /** Whoever did it. */
  createdBy: string;
}
