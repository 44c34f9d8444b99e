import { apiClient } from '../../../services/http/HttpClient';
import { listOf } from '../../../services/http/listOf';
import type { RollInCard, TransferDetail, TransferQuery, TransferRecord, TransferRequest } from './TransferRecord';

/** Hours move from cards of an order to another card of the same kind of order. */
export class TransferClass {
  static getTransferDetail = (query: TransferQuery) => apiClient.get<TransferDetail>('/period/transfer', { params: query });

  static postTransfer = (request: TransferRequest) => apiClient.post('/period/transfer', request);

  static getTransferList = (query: TransferQuery) => listOf(apiClient.get<TransferRecord[]>('/period/transfer/list', { params: query }));

  static getCardConfiguration = (id: string) =>
    listOf(apiClient.get<RollInCard[]>('/config/orders/period-card/config-orders-id', { params: { id } }));
}
