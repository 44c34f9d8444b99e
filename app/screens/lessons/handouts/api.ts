import { apiClient } from '../../../services/http/HttpClient';
import { pagedGet } from '../../../services/http/pagedCalls';

/** The library that a handout comes from. */
export enum LibraryKind {
  library = 1,
  personLibrary = 2,
}

export interface LinkedFile {
  /** The id of the file in the cloud disk. */
  handoutId: string;
  handoutName: string;
}

export interface HandoutLink extends LinkedFile {
  scheduleId: string;
  handoutType: LibraryKind;
}

export interface HandoutReplacement extends LinkedFile {
  /** The id of the link that is replaced. */
  id: string;
  type: LibraryKind;
  /** 1 is the student's reason, 2 the teacher's: lessons count the other way round. */
  replaceType: number;
  /** The reason itself. */
  replaceStatus: string;
}

export interface HandoutRecord {
  /** 1 for the first link; the others have replaced one. */
  first?: number;
  name: string;
  createdAt: string;
  replaceType?: number;
  replaceReason?: string;
  handoutId: string;
}

/** The files that lessons are taught with. */
export class HandoutApi {
  static relationHandout = (link: HandoutLink) => apiClient.post('/course/handout', link);

  static modifyHandout = (replacement: HandoutReplacement) => apiClient.put('/course/handout', replacement);

  static handoutRecord = pagedGet<HandoutRecord, { scheduleId: string; name?: string }>('/course/handout');
}
