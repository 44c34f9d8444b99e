import { apiClient } from '../HttpClient';

/** What the front desk does with visits. */
export class VisitManageApi {
  /** Whether a parent in the information library has this number. */
  static checkParentInPubLib = (phone: string) => apiClient.get<boolean>('visit/manage/valid-family', { params: { phone } });
}
