import { apiClient } from '../../../services/http/HttpClient';
import type { RollInCard, TransferDetail, TransferQuery, TransferRecord, TransferRequest } from './TransferRecord';

/** Hours move from cards of an order to another card of the same kind of order. */
export class TransferClass {
  static getTransferDetail = (query: TransferQuery) => apiClient.getRecord<TransferDetail>('/period/transfer', { params: query });

  static postTransfer = (request: TransferRequest) => apiClient.post('/period/transfer', request);

  static getTransferList = (query: TransferQuery) => apiClient.getList<TransferRecord>('/period/transfer/list', { params: query });

  static getCardConfiguration = (id: string) =>
    apiClient.getList<RollInCard>('/config/orders/period-card/config-orders-id', { params: { id } });
}
