import { apiClient } from '../HttpClient';

/** The front desk's calls about visits. */
export class VisitManageApi {
  /** Whether a parent in the information library has this phone number. */
  static checkParentInPubLib = (phone: string) => apiClient.get<boolean>('visit/manage/valid-family', { params: { phone } });
}
