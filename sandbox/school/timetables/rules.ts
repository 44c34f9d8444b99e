import { LockStatus } from '../../../app/services/timetables/WeekRecord';

export interface SizeRange {
  personMin: number;
  personMax: number;
}

/** What one slot of a teacher is set aside for. A slot has one rule at most. */
export interface Rule {
  id: string;
  tenantId: string;
  teacherId: string;
  /** As "2027-01-06". */
  day: string;
  sequence: number;
  status: LockStatus;
  /** Names of grades. They only concern class groups with one child. */
  grades: string[];
  subjects: string[];
  ranges: SizeRange[];
  /** User id. */
  setBy: string;
}

/** Teachers rule over their own slots: nobody else changes what they have set there. */
export const isOwn = ({ setBy, teacherId }: Rule) => setBy === teacherId;
