import { apiClient } from '../HttpClient';

/** The appointments that the user has made for parents. */
export class MyVisitApi {
  static failMyVisit = (id: string) => apiClient.post('visit/my-visit/absent', { id });

  static deleteVisit = (id: string) => apiClient.delete('visit/my-visit', { params: { id } });
}
