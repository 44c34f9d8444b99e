import type { Option } from '../../../forms/options';

/** The students that an item can be meant for. */
export const LibraryDegreeMap = ['预科', '同步', '培优', '拔高'];

export const degrees = LibraryDegreeMap.map((label, degree) => ({ label, value: String(degree) }));

/** What a library is filtered by, with the names that its filter shows again. */
export interface LibraryChoice {
  /** Organisations. */
  orgs?: Option[];
  approvalStatus?: string;
  /** A number as a text. */
  applyDegree?: string;
  applyYear?: number;
  /** Its label. */
  grade?: string;
}
