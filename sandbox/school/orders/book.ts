import type { Coupon } from '../../../app/services/orders/Commodity';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { CardUse, PeriodStatus } from '../../../app/services/orders/PeriodCardRecord';
import { getBonus, getBonusKept } from '../../../app/services/orders/pricing';
import { RefundStatus } from '../../../app/services/orders/RefundRecord';
import type { Approval } from '../approvals';
import { locksPlanned, type CardPlan, type Offer } from './catalogue';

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
  /** Until it was paid; what refunds make of it tells `statusOf`. */
  status: OrderStatus;
  createdAt: string;
  /** User id of whoever made it. */
  createdBy: string;
  signedType: 1 | 2;
  /** The grade's label, and the user id of the student's owner, when it was made. */
  grade: string;
  owner?: string;
  /** The rules by which it was sold. */
  terms: Pick<Offer, 'id' | 'version' | 'type' | 'prices' | 'presentPeriods'>;
  coupon?: Coupon;
  lines: OrderLine[];
  /** Of an hour, in fen as all amounts. */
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
  /** Of these hours, and of what was transferred from them. */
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
  /** It was paid with this one, whose prices go with the hours. */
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
}

/** Somebody has asked to get hours refunded. The approval decides what they are meanwhile. */
export interface Refund {
  id: string;
  order: Order;
  /** Asked for from the card, not from the order. */
  isOfCard: boolean;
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

const ofApproval: Record<string, RefundStatus> = {
  pending: RefundStatus.reviewing,
  cancel: RefundStatus.withdrawn,
  rejected: RefundStatus.refused,
  approved: RefundStatus.approved,
};

export const refundStatusOf = ({ approval, payouts }: Refund) => (payouts.length ? RefundStatus.refunded : ofApproval[approval.status!]);

const isUnderWay = (refund: Refund) => [RefundStatus.reviewing, RefundStatus.approved].includes(refundStatusOf(refund));

/** Its hours and its money are off the order. */
export const counts = (refund: Refund) => isUnderWay(refund) || refundStatusOf(refund) === RefundStatus.refunded;

export const total = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0);

/** Where the hours are that were bought. */
export function hoursOf({ bought, consumed, rolledOut, refunds }: Stock) {
  const periods = (isIt: (refund: Refund) => boolean) => total(refunds.filter(({ refund }) => isIt(refund)).map(({ period }) => period));
  const locked = periods(isUnderWay);
  const refunded = periods((refund) => refundStatusOf(refund) === RefundStatus.refunded);
  return { bought, consumed, rolledOut, locked, refunded, left: bought - consumed - rolledOut - locked - refunded };
}

/** Of several together. */
export function hoursOfAll(stock: Stock[]) {
  const each = stock.map(hoursOf);
  const sum = (place: keyof ReturnType<typeof hoursOf>) => total(each.map((hours) => hours[place]));
  return {
    bought: sum('bought'),
    consumed: sum('consumed'),
    rolledOut: sum('rolledOut'),
    locked: sum('locked'),
    refunded: sum('refunded'),
    left: sum('left'),
  };
}

/** Hours that are given for those that were bought and stayed. */
export function presentOf(stock: Stock) {
  const { bought, rolledOut, locked, refunded } = hoursOf(stock);
  const rule = locked || refunded ? getBonusKept : getBonus;
  return rule(bought - rolledOut - locked - refunded, stock.order.terms.presentPeriods);
}

/** They are given once as many bought hours were used. */
export const presentLeft = (stock: Stock) =>
  Math.max(0, Math.min(presentOf(stock), getBonus(stock.consumed, stock.order.terms.presentPeriods)) - stock.consumedPresent);

const isOver = (time: string) => time < new Date().toISOString();

export function stockStatus(stock: Stock): PeriodStatus {
  const { left, locked, consumed, rolledOut } = hoursOf(stock);
  if (!left && !locked) return PeriodStatus.PeriodStatusExhausted;
  if (isOver(stock.validUntil)) return PeriodStatus.PeriodStatusInvalid;
  return consumed || rolledOut ? PeriodStatus.PeriodStatusInuse : PeriodStatus.PeriodStatusUnused;
}

export function cardUse({ stock, schedulingEnd }: PeriodCard): CardUse {
  const states = stock.map(stockStatus);
  if (states.every((state) => state === PeriodStatus.PeriodStatusExhausted)) return CardUse.exhausted;
  if (isOver(schedulingEnd)) return CardUse.overdue;
  return states.includes(PeriodStatus.PeriodStatusInvalid) ? CardUse.hasInvalid : CardUse.normal;
}

/** Hours that may leave a card: lessons that are planned can have locked some. */
export function freeOf({ stock, plan, planned }: PeriodCard) {
  return Math.max(0, hoursOfAll(stock).left - (locksPlanned(plan) ? planned : 0));
}

/** Planned hours that nothing but this stock can pay for. */
export const plannedFrom = (stock: Stock) => Math.max(0, stock.card.planned - (hoursOfAll(stock.card.stock).left - hoursOf(stock).left));

/** What a lesson can still be paid with. */
export const residueOf = ({ stock }: PeriodCard) => hoursOfAll(stock).left + total(stock.map(presentLeft));

/** Lessons may be planned with it. */
export const mayPlan = (card: PeriodCard) =>
  !card.closedAt && !isOver(card.schedulingEnd) && card.stock.some((stock) => !isOver(stock.validUntil) && hoursOf(stock).left > 0);

/** A paid order of which nothing is left counts as refunded, and before that as to be refunded. */
export function statusOf({ status, stock }: Order) {
  if (status !== OrderStatus.paid || hoursOfAll(stock).left) return status;
  const refunds = new Set(stock.flatMap((one) => one.refunds.map(({ refund }) => refund)));
  const states = new Set([...refunds].map(refundStatusOf));
  if (states.has(RefundStatus.reviewing)) return status;
  if (states.has(RefundStatus.approved)) return OrderStatus.awaitingRefund;
  return states.has(RefundStatus.refunded) ? OrderStatus.refunded : status;
}
