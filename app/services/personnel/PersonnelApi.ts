import { apiClient, apiHzClient } from '../http/HttpClient';
import { pageOf, type PageReply } from '../http/pageReply';
import type { PersonnelStatus } from './PersonnelStatus';

/** Somebody whose first or last day an administrator has to confirm. */
export interface BacklogItem {
  id: string;
  type: PersonnelStatus;
  fullName: string;
  userId: string;
  /** The expected day. */
  date: string;
}

/** 0 asks for both kinds. */
export interface BacklogFilter {
  agencyType: 0 | PersonnelStatus;
}

export interface BacklogReply {
  pageEntity?: Partial<PageReply<BacklogItem>>;
  entryTotal?: number;
  quitTotal?: number;
}

export interface EntryConfirmation {
  id: string;
  date: string;
}

export interface DepartureConfirmation extends EntryConfirmation {
  /** More about the reason. */
  resignation?: string;
}

const check = (path: string) => (userId: string) => apiClient.get(`personnel/leave/discover-${path}`, { params: { userId } });

export const PersonnelApi = {
  /** How many persons wait for their first or last day to be confirmed. */
  getBacklogCount: async () => (await apiHzClient.get<number>('personnelAgency/count', { isQuiet: 'refused' })) ?? 0,

  async getBacklogList(params: BacklogFilter, page: number, size: number) {
    const reply = await apiHzClient.post<BacklogReply>('personnelAgency/getList', { ...params, page, size });
    const { entryTotal = 0, quitTotal = 0 } = reply ?? {};
    return { ...pageOf<BacklogItem>(reply?.pageEntity), entryTotal, quitTotal };
  },

  /** `body` is the text of the filled form. */
  getBacklogDetail: (id: string) => apiHzClient.getRecord<{ body: string }>('personnelAgency/getDetails', { params: { id } }),

  confirmInduction: (body: EntryConfirmation) => apiHzClient.post('personnelAgency/confirmEntry', body),
  confirmDeparture: (body: DepartureConfirmation) => apiHzClient.post('personnelAgency/confirmLeaving', body),

  // Each tells whether somebody still holds something that has to be handed over.
  departureDetectionPermissions: check('admin'),
  departureDetectionApproval: (userId: string) => apiHzClient.get('personnelAgency/discover-approve', { params: { userId } }),
  departureDetectionFamily: check('family'),
  departureDetectionStudent: check('student'),
  departureDetectionCourse: check('course'),
  departureDetectionTeacher: check('teacher'),
};
