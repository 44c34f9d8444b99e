import type { RouteKey } from '../../../navigation/routeTypes';
import type { AppEvents } from '../../../services/appEvents';
import { RefundApi } from '../../../services/orders/RefundApi';
import type { RefundApplyInfo, RefundDetail, RefundRecord, RefundRequest } from '../../../services/orders/RefundRecord';
import type { IconName } from '../../../ui/icons';

/** Hours of an order are refunded, or those that one order has brought onto a card. */
export interface RefundKind {
  isOfCard: boolean;
  /** Of the approval form. */
  routeId: string;
  parentId: string;
  formName: string;
  /** What the hosting screen hears of when something was applied for. */
  event: keyof AppEvents;
  detailRoute: RouteKey;
  /** Before hints. */
  icon: IconName;
  /** Before the name of a record. */
  nameLabel: string;
  getApplyInfo: (id: string) => Promise<RefundApplyInfo>;
  submit: (request: RefundRequest) => Promise<{ refundApproveId: string }>;
  getRecords: (id: string) => Promise<RefundRecord[]>;
  getDetail: (refundId: string) => Promise<RefundDetail>;
}

export const orderRefund: RefundKind = {
  isOfCard: false,
  routeId: 'OrdersAuditManageRefund',
  parentId: 'MyOrders',
  formName: '订单退费',
  event: 'OrderRefundRecordShouldRefresh',
  detailRoute: 'OrderRefundApplyDetailScreen',
  icon: 'tishi',
  nameLabel: '订单名称:',
  getApplyInfo: RefundApi.getOrderRefundApplyDetail,
  submit: RefundApi.submitOrderRefundApply,
  getRecords: RefundApi.getOrderRefundRecord,
  getDetail: RefundApi.getOrderRefundRecordItemDetail,
};

export const cardRefund: RefundKind = {
  isOfCard: true,
  routeId: 'PeriodCardAuditManageRefund',
  parentId: 'PeriodCard',
  formName: '课时卡退费',
  event: 'PeriodRefundRecordShouldRefresh',
  detailRoute: 'PeriodRefundApplyDetailScreen',
  icon: 'I',
  nameLabel: '课时卡名称:',
  getApplyInfo: RefundApi.getPeriodRefundApplyDetail,
  submit: RefundApi.submitPeriodRefundApply,
  getRecords: RefundApi.getPeriodRefundRecord,
  getDetail: RefundApi.getPeriodRefundRecordItemDetail,
};
