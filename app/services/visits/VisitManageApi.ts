import { apiClient } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { LastVisitInterval, VisitListType, VisitRecord } from './VisitRecord';

/** The filter fields that all lists of visits share. */
export interface VisitNarrowing {
  status: VisitListType;
  visitingPurpose: number[];
  escortType: number[];
  /** Ids of channels. */
  channel: string[];
  createdAtStart?: Date | string;
  createdAtEnd?: Date | string;
  signStatus?: 0 | 1;
  lastTimeStatus?: keyof typeof LastVisitInterval;
  /** The searched names of the parent and the receptionist. */
  familyName?: string;
  userName?: string;
}

export interface VisitListFilter extends VisitNarrowing {
  beginDate: Date | string;
  endDate: Date | string;
  hasReceptionist?: boolean;
}

/** A parent who came without an appointment. */
export interface WalkIn {
  pubFamilyName: string;
  phone: string;
  /** Id of an information source, for a parent whom the library does not know. */
  intoFrom?: string;
  stuName?: string;
  stuGender?: 0 | 1;
  stuSchool?: string;
  /** The grade's label. */
  stuGrade?: string;
  configVisitChannelId: string;
  inviterId?: string;
  escortType: number;
  visitingPurpose: number;
  visitingPurposeRecord?: string;
}

/** An appointment that the parent has come to, with what the front desk corrected. */
export interface Arrival {
  id: string;
  gender?: 0 | 1;
  name?: string;
  school?: string;
  escortType: number;
  /** The grade's label. */
  grade?: string;
}

/** The front desk's calls about visits. */
export class VisitManageApi {
  static addVisit = (visit: WalkIn) => apiClient.post('visit/manage/direct', visit);

  static confirmVisit = (arrival: Arrival) => apiClient.put('visit/manage/confirm', arrival);

  static updateReceptionist = (id: string, userId: string) => apiClient.post('visit/manage/receptionist', { id, userId });

  static getVisitList = pagedPost<VisitRecord, VisitListFilter>('visit/manage/list');

  /** Whether a parent in the information library has this phone number. */
  static checkParentInPubLib = (phone: string) => apiClient.ask('visit/manage/valid-family', { params: { phone } });

  static cancelVisit = (id: string) => apiClient.post('visit/manage/cancel', { id });
}
