import { apiClient } from '../../../services/http/HttpClient';
import { pagedPost } from '../../../services/http/pagedCalls';
import type { OrderRecord, OrderStatus } from '../../../services/orders/OrderRecord';
import type { OrderConfig, OrderDetail, OrderPurchaseRecord } from './OrderDetail';

export interface MyOrderFilter {
  orderBy: 'ASC' | 'DESC';
  /** One search text in two fields finds either. */
  name?: string;
  stuName?: string;
  status?: OrderStatus[];
  /** The labels of grades. */
  grades?: string[];
  startDate?: Date | string;
  endDate?: Date | string;
  /** Ids of `myDuty`. */
  duties?: number[];
}

/** The orders of the user's own students. */
export class MyOrderApi {
  static getOrderList = pagedPost<OrderRecord, MyOrderFilter>('my/orders/list');

  static getOrderDetail = (id: string) => apiClient.getRecord<OrderDetail>('my/orders', { params: { id } });

  static getOrderPaidDetail = (id: string) => apiClient.getRecord<OrderPurchaseRecord>('my/orders/record', { params: { id } });

  static cancelOrder = (id: string, reason: string) => apiClient.post('my/orders/cancel', { id, reason });

  static orderConfigInfo = (query: { id: string }) => apiClient.getRecord<OrderConfig>('/my/orders/config', { params: query });
}
