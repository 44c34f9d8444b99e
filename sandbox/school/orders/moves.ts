import dayjs from 'dayjs';
import { SectionType } from '../../../app/screens/orders/api/Commodity';
import { getPrice, minus, refundOf } from '../../../app/screens/orders/api/pricing';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { endOfDay } from '../../../app/services/utils/days';
import type { HoursOf, Order, PeriodCard, Refund, Stock, Transfer } from './book';
import type { CardPlan } from './catalogue';
import { counts, hoursOf, hoursOfAll, presentLeft, presentOf, total } from './hours';

const YEARS_VALID = 2;

/** A student has one card for a product: what is bought again comes onto it, and opens it where it was closed. */
function cardFor(cards: PeriodCard[], studentId: string, plan: CardPlan, time: string) {
  const schedulingEnd = endOfDay(plan.validDateEnd) ?? dayjs(time).add(YEARS_VALID, 'year').toISOString();
  const own = cards.find((card) => card.studentId === studentId && card.plan.id === plan.id);
  if (own) return Object.assign(own, { plan, schedulingEnd, closedAt: undefined });
  const card: PeriodCard = {
    id: `card-${studentId}-${plan.id}`,
    studentId,
    plan,
    createdAt: time,
    schedulingEnd,
    planned: 0,
    stock: [],
  };
  cards.push(card);
  return card;
}

function addStock(card: PeriodCard, stock: Pick<Stock, 'id' | 'order' | 'sn' | 'isTransferred' | 'createdAt' | 'validUntil' | 'bought'>) {
  const added: Stock = { ...stock, card, consumed: 0, consumedPresent: 0, rolledOut: 0, refunds: [] };
  card.stock.push(added);
  return added;
}

/** Everything is paid: each line brings its hours. */
export function settle(cards: PeriodCard[], order: Order, time = new Date().toISOString()) {
  Object.assign(order, { status: OrderStatus.paid, paidAt: time });
  order.stock = order.lines.map(({ plan, sn, period }, index) => {
    const card = cardFor(cards, order.studentId, plan, time);
    const id = `stock-${order.id}-${index + 1}`;
    return addStock(card, { id, order, sn, isTransferred: false, createdAt: time, validUntil: card.schedulingEnd, bought: period });
  });
}

/** A lesson is paid with hours that were given, where there are any, and then with the oldest that were bought. */
export function teach(card: PeriodCard, hours: number) {
  if (hours > hoursOfAll(card.stock).left + total(card.stock.map(presentLeft))) throw new Error('剩余课时不足');
  let due = hours;
  const take = (most: number) => {
    const taken = Math.min(due, most);
    due -= taken;
    return taken;
  };
  while (due) {
    for (const stock of card.stock) stock.consumedPresent += take(presentLeft(stock));
    const oldest = card.stock.find((stock) => hoursOf(stock).left);
    // One by one, because each used hour can bring a free one.
    if (oldest) oldest.consumed += take(1);
  }
}

export const close = (card: PeriodCard, time = new Date().toISOString()) => Object.assign(card, { closedAt: time, planned: 0 });

/** What a family pays for an order, deposit included. */
export const payableOf = ({ amount, discount }: Pick<Order, 'amount' | 'discount'>) => minus(amount, discount);

/** What an order is worth: hours that were taught or transferred still cost what they did. */
export function worthOf(order: Order) {
  const refunds = order.refunds.filter(counts);
  return {
    currentBuyPeriod:
      total(order.lines.map(({ period }) => period)) - total(refunds.flatMap(({ parts }) => parts.map(({ period }) => period))),
    currentPayable: payableOf(order) - total(refunds.map(({ amount }) => amount)),
    discount: order.coupon,
    periodPrice: order.terms.prices,
  };
}

export const nextRefundId = ({ sn, refunds }: Order) => `TF${sn.slice(2)}${refunds.length + 1}`;

/** Locks the hours until the approval is decided, and then until the money is paid back. */
export function apply({ stocks, ...asked }: Pick<Refund, 'id' | 'approval'> & { stocks: HoursOf[] }) {
  const [{ stock }] = stocks;
  const { order } = stock;
  const amount = Math.floor(refundOf(worthOf(order), total(stocks.map(({ period }) => period))));
  const refund: Refund = { ...asked, order, amount, parts: [], payouts: [] };
  refund.parts = stocks.map((part) => ({ ...part, refund, left: 0, present: 0 }));
  for (const part of refund.parts) part.stock.refunds.push(part);
  for (const part of refund.parts) Object.assign(part, { left: hoursOf(part.stock).left, present: presentOf(part.stock) });
  order.refunds.push(refund);
  return refund;
}

/** The money is back with the family. A card of which nothing is left is closed. */
export function payOut(refund: Refund, payouts: Refund['payouts']) {
  refund.payouts = payouts;
  for (const { card } of refund.parts.map(({ stock }) => stock)) {
    dropUnpaid(card);
    const { left, locked } = hoursOfAll(card.stock);
    if (!left && !locked) close(card, payouts[0].time);
  }
}

/** Lessons that nothing can pay for any more are planned no longer. */
const dropUnpaid = (card: PeriodCard) => (card.planned = Math.min(card.planned, hoursOfAll(card.stock).left));

interface Move extends Pick<Transfer, 'id' | 'createdBy' | 'from' | 'present'> {
  to: CardPlan;
  createdAt?: string;
}

/** Takes hours from some cards and gives them to another in one step. They keep the price of their order. */
export function transfer(cards: PeriodCard[], { to, createdAt = new Date().toISOString(), ...move }: Move): Transfer {
  const [{ stock: first }] = move.from;
  const { order } = first;
  const card = cardFor(cards, order.studentId, to, createdAt);
  for (const { stock, period } of move.from) stock.rolledOut += period;
  const stock = addStock(card, {
    id: `stock-${move.id}`,
    order,
    sn: first.sn,
    isTransferred: true,
    createdAt,
    validUntil: first.validUntil,
    bought: total(move.from.map(({ period }) => period)),
  });
  for (const part of move.from) dropUnpaid(part.stock.card);
  return { ...move, createdAt, to: stock };
}

/** The price of an hour, and of all of them. */
export function priceOf({ prices }: Pick<Order['terms'], 'prices'>, periods: number[]) {
  const hours = total(periods);
  const price = getPrice(hours, prices);
  return { hours, price, amount: price * hours };
}

/** Hours are chosen freely only here, and can only be transferred from here. */
export const isOfHours = ({ terms }: Order) => terms.type === SectionType.period;
