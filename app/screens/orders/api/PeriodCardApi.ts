import { apiClient } from '../../../services/http/HttpClient';
import { pagedPost } from '../../../services/http/pagedCalls';
import type {
  ListedPeriodCard,
  PeriodCardDetail,
  PeriodCardListFilter,
  PeriodLibraryRecord,
  PeriodSnapShot,
} from '../../../services/orders/PeriodCardRecord';

export class PeriodCardApi {
  static getPeriodCardList = pagedPost<ListedPeriodCard, PeriodCardListFilter>('/period-card/period-card-total/list');

  static getPeriodCardDetail = (id: string) => apiClient.getRecord<PeriodCardDetail>('/period-card/period-card-total', { params: { id } });

  static getLibraryPeriodCardList = (id: string) =>
    apiClient.getList<PeriodLibraryRecord>('/period-card/period-card-use-status/list', { params: { id } });

  /** Not every card has its rules on record. */
  static getPeriodSnapShot = async (id: string) =>
    (await apiClient.get<PeriodSnapShot>('/period-card/config/snapshot', { params: { id } })) ?? {};
}
