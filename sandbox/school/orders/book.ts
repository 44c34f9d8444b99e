import type { Coupon } from '../../../app/screens/orders/api/Commodity';
import type { OrderStatus } from '../../../app/services/orders/OrderRecord';
import type { Approval } from '../approvals';
import type { CardPlan, Offer } from './catalogue';

/** One card of an order. */
export interface OrderLine {
  plan: CardPlan;
  /** The card's number. */
  sn: string;
  period: number;
}

export interface Order {
  id: string;
  sn: string;
  studentId: string;
  ordersName: string;
  /** The status up to the payment. `statusOf` also knows refunds. */
  status: OrderStatus;
  createdAt: string;
  /** User id of the person who made the order. */
  createdBy: string;
  signedType: 1 | 2;
  /** The grade's label, and the user id of the student's owner, when it was made. */
  grade: string;
  owner?: string;
  /** The rules by which it was sold. */
  terms: Pick<Offer, 'id' | 'version' | 'type' | 'prices' | 'presentPeriods'>;
  coupon?: Coupon;
  lines: OrderLine[];
  /** The price of one hour, in fen like all amounts. */
  price: number;
  amount: number;
  discount: number;
  /** The deposit, or 0. */
  subscription: number;
  depositPaidAt?: string;
  paidAt?: string;
  endedAt?: string;
  /** User id, where somebody cancelled it. */
  endedBy?: string;
  reason?: string;
  /** Id of a form record. */
  recommendId?: string;
  remark?: string;
  /** The hours that it brought when it was paid. */
  stock: Stock[];
  /** Refunds of these hours and of those that were transferred from them. */
  refunds: Refund[];
}

/** The hours of one student for one product. */
export interface PeriodCard {
  id: string;
  studentId: string;
  plan: CardPlan;
  createdAt: string;
  closedAt?: string;
  /** Until then lessons can be planned. */
  schedulingEnd: string;
  /** Hours of the lessons that are planned. */
  planned: number;
  stock: Stock[];
}

/** Hours that one order or one transfer brought onto a card: each of them is in one place at any time. */
export interface Stock {
  id: string;
  card: PeriodCard;
  /** The order that has paid for these hours. Its prices stay with them. */
  order: Order;
  /** The card's number in the order. */
  sn: string;
  isTransferred: boolean;
  createdAt: string;
  validUntil: string;
  bought: number;
  consumed: number;
  /** Given hours that were used. */
  consumedPresent: number;
  rolledOut: number;
  refunds: RefundPart[];
}

/** Some of the hours that came together. */
export interface HoursOf {
  stock: Stock;
  period: number;
}

export interface RefundPart extends HoursOf {
  refund: Refund;
  /** How many of the hours, and of the free ones that belong to them, were left on the card after this refund. */
  left: number;
  present: number;
}

/** Somebody has asked to get hours refunded. The approval decides what they are meanwhile. */
export interface Refund {
  id: string;
  order: Order;
  parts: RefundPart[];
  amount: number;
  approval: Approval;
  payouts: { name: string; amount: number; time: string }[];
}

export interface Transfer {
  id: string;
  createdAt: string;
  /** User id. */
  createdBy: string;
  from: HoursOf[];
  to: Stock;
  present: number;
}
