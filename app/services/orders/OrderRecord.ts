import type { Duty } from '../students/StudentRecord';

export enum OrderStatus {
  cancelled = 1,
  closed,
  awaitingPayment,
  awaitingBalance,
  paid,
  awaitingRefund,
  refunded,
  awaitingDeposit,
}

export const orderStatusNames: Record<number, string> = {
  [OrderStatus.cancelled]: '已取消',
  [OrderStatus.closed]: '已关闭',
  [OrderStatus.awaitingPayment]: '待付款',
  [OrderStatus.awaitingBalance]: '待付款(尾款)',
  [OrderStatus.paid]: '已付款',
  [OrderStatus.awaitingRefund]: '待退费',
  [OrderStatus.refunded]: '已退费',
  [OrderStatus.awaitingDeposit]: '待付款(定金)',
};

const { awaitingPayment, awaitingBalance, awaitingDeposit, paid, cancelled, closed } = OrderStatus;

/** The kinds of orders in the filter of order lists. Refunds appear only among all orders. */
export const orderTypes = [
  { name: '待付款', statuses: [awaitingPayment, awaitingBalance, awaitingDeposit] },
  { name: '已付款', statuses: [paid] },
  { name: '已取消', statuses: [cancelled] },
  { name: '已关闭', statuses: [closed] },
];

/** An order, as lists show it. */
export interface OrderRecord {
  id: string;
  ordersName: string;
  createdAt: string;
  status: OrderStatus;
  avatar?: string;
  stuName?: string;
  duty?: Duty;
}

/** An order of one of a parent's children, with the child's name. */
export type ParentOrder = OrderRecord & { name: string };
