import { apiClient } from '../../../services/http/HttpClient';
import type { RefundApplyInfo, RefundDetail, RefundRecord, RefundRequest } from './RefundRecord';

interface MadeRefund {
  refundApproveId: string;
}

/** Refunds of an order, and of the hours that one order brought onto a card. */
export class RefundApi {
  static getOrderRefundApplyDetail = (id: string) => apiClient.getRecord<RefundApplyInfo>('/refund/orders', { params: { id } });

  static submitOrderRefundApply = (request: RefundRequest) => apiClient.post<MadeRefund>('/refund/orders', request);

  static getOrderRefundRecord = (id: string) => apiClient.getList<RefundRecord>('/refund/orders/record/list', { params: { id } });

  static getOrderRefundRecordItemDetail = (id: string) => apiClient.getRecord<RefundDetail>('/refund/orders/record', { params: { id } });

  static getPeriodRefundApplyDetail = (id: string) => apiClient.getRecord<RefundApplyInfo>('/refund/period-card', { params: { id } });

  static submitPeriodRefundApply = (request: RefundRequest) => apiClient.post<MadeRefund>('/refund/period-card', request);

  static getPeriodRefundRecord = (id: string) => apiClient.getList<RefundRecord>('/refund/period-card/record/list', { params: { id } });

  static getPeriodRefundRecordItemDetail = (id: string) =>
    apiClient.getRecord<RefundDetail>('/refund/period-card/record', { params: { id } });
}
