import type { RouteKey } from '../../../navigation/routeTypes';
import type { AppEvents } from '../../../services/notices/appEvents';
import type { IconName } from '../../../ui/icons';
import { RefundApi } from '../api/RefundApi';
import type { RefundApplyInfo, RefundDetail, RefundRecord, RefundRequest } from '../api/RefundRecord';

/** How the two kinds of refunds differ: one takes hours from a whole order, the other from one stock-hours record of a card. */
export interface RefundKind {
  isOfCard: boolean;
  /** The kind of approval form that is filled in. */
  routeId: string;
  parentId: string;
  /** The event that starts the refund screen afresh after a submission. */
  event: keyof AppEvents;
  detailRoute: RouteKey;
  /** The icon before hints. */
  icon: IconName;
  /** The label before a record's name. */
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
  event: 'OrderRefundRecordShouldRefresh',
  detailRoute: 'OrderRefundApplyDetailScreen',
  icon: 'tishi',
  nameLabel: '订单名称:',
  getApplyInfo: RefundApi.getOrderRefundApplyDetail,
  submit: async (request) => (await RefundApi.submitOrderRefundApply(request))!,
  getRecords: RefundApi.getOrderRefundRecord,
  getDetail: RefundApi.getOrderRefundRecordItemDetail,
};

export const cardRefund: RefundKind = {
  isOfCard: true,
  routeId: 'PeriodCardAuditManageRefund',
  parentId: 'PeriodCard',
  event: 'PeriodRefundRecordShouldRefresh',
  detailRoute: 'PeriodRefundApplyDetailScreen',
  icon: 'I',
  nameLabel: '课时卡名称:',
  getApplyInfo: RefundApi.getPeriodRefundApplyDetail,
  submit: async (request) => (await RefundApi.submitPeriodRefundApply(request))!,
  getRecords: RefundApi.getPeriodRefundRecord,
  getDetail: RefundApi.getPeriodRefundRecordItemDetail,
};
