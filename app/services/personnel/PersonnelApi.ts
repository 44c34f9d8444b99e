import { apiHzClient } from '../HttpClient';

export const PersonnelApi = {
  /** How many persons wait for their first or last day to be confirmed. */
  getBacklogCount: () => apiHzClient.get<number>('personnelAgency/count'),
};
