import { getBonus, getBonusKept } from '../../../app/screens/orders/api/pricing';
import { RefundStatus } from '../../../app/screens/orders/api/RefundRecord';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { CardUse, PeriodStatus } from '../../../app/services/orders/PeriodCardRecord';
import type { Order, PeriodCard, Refund, Stock } from './book';
import { type CardPlan, locksPlanned } from './catalogue';

const ofApproval: Record<string, RefundStatus> = {
  pending: RefundStatus.reviewing,
  cancel: RefundStatus.withdrawn,
  rejected: RefundStatus.refused,
  approved: RefundStatus.approved,
};

export const refundStatusOf = ({ approval, payouts }: Refund) => (payouts.length ? RefundStatus.refunded : ofApproval[approval.status!]);

const isUnderWay = (refund: Refund) => [RefundStatus.reviewing, RefundStatus.approved].includes(refundStatusOf(refund));

/** Whether the order has lost the refund's hours and money. */
export const counts = (refund: Refund) => isUnderWay(refund) || refundStatusOf(refund) === RefundStatus.refunded;

export const total = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0);

/** Where the hours are that were bought. */
export function hoursOf({ bought, consumed, rolledOut, refunds }: Stock) {
  const periods = (isIt: (refund: Refund) => boolean) => total(refunds.filter(({ refund }) => isIt(refund)).map(({ period }) => period));
  const locked = periods(isUnderWay);
  const refunded = periods((refund) => refundStatusOf(refund) === RefundStatus.refunded);
  return { bought, consumed, rolledOut, locked, refunded, left: bought - consumed - rolledOut - locked - refunded };
}

/** The hours of several stocks together. */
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

/** The free hours that belong to the bought hours that are still there. */
export function presentOf(stock: Stock) {
  const { bought, rolledOut, locked, refunded } = hoursOf(stock);
  const rule = locked || refunded ? getBonusKept : getBonus;
  return rule(bought - rolledOut - locked - refunded, stock.order.terms.presentPeriods);
}

/** Free hours can be used once enough bought hours were. */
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
  // The last bought hour can bring a given one, which is still to be taught.
  if (states.every((state) => state === PeriodStatus.PeriodStatusExhausted) && !stock.some(presentLeft)) return CardUse.exhausted;
  if (isOver(schedulingEnd)) return CardUse.overdue;
  return states.includes(PeriodStatus.PeriodStatusInvalid) ? CardUse.hasInvalid : CardUse.normal;
}

/** Hours that may leave a card: lessons that are planned can have locked some. */
export function freeOf({ stock, plan, planned }: PeriodCard) {
  return Math.max(0, hoursOfAll(stock).left - (locksPlanned(plan) ? planned : 0));
}

/** Planned hours that nothing but this stock can pay for. Those that have locked their hours cannot lose them. */
export const plannedFrom = (stock: Stock) =>
  locksPlanned(stock.card.plan) ? 0 : Math.max(0, stock.card.planned - (hoursOfAll(stock.card.stock).left - hoursOf(stock).left));

/** What a lesson can still be paid with. */
export const residueOf = ({ stock }: Pick<PeriodCard, 'stock'>) => hoursOfAll(stock).left + total(stock.map(presentLeft));

/** The hours that lessons can be planned with. */
export function plannableOf({ closedAt, schedulingEnd, stock }: PeriodCard) {
  if (closedAt || isOver(schedulingEnd)) return 0;
  return residueOf({ stock: stock.filter(({ validUntil }) => !isOver(validUntil)) });
}

/** A product can be sold before its hours can be used. */
export const beginOf = ({ createdAt }: Pick<Stock, 'createdAt'>, { validDateStart = '' }: CardPlan) =>
  validDateStart > createdAt ? validDateStart : createdAt;

/** A paid order of which nothing is left counts as refunded, and before that as to be refunded. Hours on another card are left. */
export function statusOf({ status, stock }: Order) {
  const { left, rolledOut } = hoursOfAll(stock);
  if (status !== OrderStatus.paid || left || rolledOut) return status;
  const refunds = new Set(stock.flatMap((one) => one.refunds.map(({ refund }) => refund)));
  const states = new Set([...refunds].map(refundStatusOf));
  if (states.has(RefundStatus.reviewing)) return status;
  if (states.has(RefundStatus.approved)) return OrderStatus.awaitingRefund;
  return states.has(RefundStatus.refunded) ? OrderStatus.refunded : status;
}
