import { apiClient } from '../../../services/http/HttpClient';
import { listOf } from '../../../services/http/listOf';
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

  static getPeriodCardDetail = (id: string) => apiClient.get<PeriodCardDetail>('/period-card/period-card-total', { params: { id } });

  static getLibraryPeriodCardList = (id: string) =>
    listOf(apiClient.get<PeriodLibraryRecord[]>('/period-card/period-card-use-status/list', { params: { id } }));

  static getPeriodSnapShot = (id: string) => apiClient.get<PeriodSnapShot>('/period-card/config/snapshot', { params: { id } });
}
