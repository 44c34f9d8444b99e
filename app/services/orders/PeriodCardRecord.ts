/** Lesson hours that a student has paid for. */
export interface PeriodCardRecord {
  id: string;
  name: string;
  /** The subject's label. */
  subject: string;
  /** Hours that are left. */
  residuePeriod: number;
  /** Lessons can be scheduled with it. */
  enableScheduling: 0 | 1;
}
