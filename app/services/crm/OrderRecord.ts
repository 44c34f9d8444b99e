import type { Duty } from './StudentRecord';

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
