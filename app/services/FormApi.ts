import { apiHzClient } from './HttpClient';

/** What forms ask of the platform while they are filled in. */
export const FormApi = {
  /** The working time between two moments, in hours (0) or days (1). */
  getLeaveDuration: (start: string, end: string, unit: number) =>
    apiHzClient.post<number>('/suite/getLeaveDuration', { startDate: start, endDate: end, durationType: unit }),

  /** How often somebody has asked to correct a punch this month. */
  getRepairCount: (userId: string) => apiHzClient.get<number>('suite/getRepairCount', { params: { userId } }),

  /** Removes a file that was uploaded for a form. */
  deleteFile: (url: string) => apiHzClient.delete('/form/qiniu/del', { params: { url } }),
};
