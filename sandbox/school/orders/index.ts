import dayjs from 'dayjs';
import { getBonus } from '../../../app/screens/orders/api/pricing';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import type { Approval } from '../approvals';
import type { FormTemplate } from '../approvals/formTemplates';
import type { Family } from '../parents/families';
import { DAY, dayAt } from '../parents/history';
import type { Person } from '../people';
import type { Student } from '../students/students';
import type { HoursOf, Order, PeriodCard, Refund, Transfer } from './book';
import { createCatalogue, type Offer } from './catalogue';
import { hoursOf, hoursOfAll } from './hours';
import { apply, close, isOfHours, nextRefundId, payOut, settle, teach, transfer } from './moves';
import { createOrders, REGULAR } from './orders';
import { recommendationForms } from './recommendationForms';
import { type Decision, refundForm } from './refundForms';

export type { Order, PeriodCard, Refund, Stock, Transfer } from './book';
export type { Offer } from './catalogue';

/** Which share of the hours on a card was used by lessons. */
const USED = [0.25, 0.5, 0, 0.75, 0.4, 0.1, 1];

const LAST_DAYS = 40;

const even = (hours: number) => Math.floor(hours / 2) * 2;

/** Students who have finished used up their cards in their last weeks. Some cards of the others have expired. */
function live(cards: PeriodCard[], students: Student[]) {
  const finished = new Map(students.map(({ id, classEndingAt }) => [id, classEndingAt]));
  cards.forEach((card, index) => {
    const { left } = hoursOfAll(card.stock);
    const end = finished.get(card.studentId);
    teach(card, end ? left : even(left * USED[index % USED.length]));
    if (end) return close(card, new Date(Date.parse(end) - (index % LAST_DAYS) * DAY).toISOString());
    if (index % 9 === 5) card.stock[0].validUntil = dayAt(-3, 0);
    if (index % 11 === 7) card.schedulingEnd = dayAt(-2, 0);
    card.planned = index % 3 ? 0 : Math.min(4, hoursOfAll(card.stock).left);
  });
}

type Ask = (stocks: HoursOf[], decision: Decision, hours: number, isOfCard?: boolean) => Refund;

const waysBack = (refund: Refund, ...names: string[]) =>
  names.map((name, index) => ({
    name,
    amount: index ? Math.floor(refund.amount / 2) : Math.ceil(refund.amount / names.length),
    time: dayjs(refund.approval.createdAt).add(2, 'hour').toISOString(),
  }));

/** The family that buys every week has also asked for money back in every way, and moved hours. */
function changeMind(orders: Order[], offers: Offer[], cards: PeriodCard[], transfers: Transfer[], ask: Ask) {
  const most = 4;
  const stocks = orders
    .filter(isOfHours)
    .flatMap(({ stock }) => stock)
    .filter((stock) => hoursOf(stock).left >= 3 * most);
  const part = (place: number) => [{ stock: stocks[place % stocks.length], period: most }];
  ask(part(0), 'cancel', 1);
  ask(part(0), 'rejected', 2);
  const paid = ask(part(1), 'approved', 1);
  payOut(paid, waysBack(paid, '微信退款', '银行转账'));
  ask(part(1), 'approved', 3, true);
  ask(part(2), 'pending', 1);

  const [{ stock, period }] = part(stocks.length - 1);
  const { terms } = stock.order;
  const to = offers.find(({ id }) => id === terms.id)!.cards.find(({ id }) => id !== stock.card.plan.id)!;
  const present = getBonus(period, terms.presentPeriods);
  transfers.push(
    transfer(cards, {
      id: 'transfer-1',
      createdAt: dayAt(-1, 10),
      createdBy: stock.order.createdBy,
      from: [{ stock, period }],
      to,
      present,
    }),
  );
}

/** All that the school has sold, what became of it, and the forms that go with it. */
export function createBook(families: Family[], students: Student[], people: Person[], templates: FormTemplate[]) {
  const offers = createCatalogue();
  const periodCards: PeriodCard[] = [];
  const transfers: Transfer[] = [];
  const orderForms: Approval[] = recommendationForms(templates, people, students, families);
  const known = families.filter(({ owner }) => owner);
  const made = createOrders(known, students, offers);

  const ask: Ask = (stocks, decision, hours, isOfCard = false) => {
    const [{ stock }] = stocks;
    const { order } = stock;
    const id = nextRefundId(order);
    const createdAt = dayjs(order.paidAt).add(hours, 'hour').toISOString();
    const student = students.find((one) => one.id === order.studentId)!;
    const approval = refundForm(templates, people, { id, order, stocks, student, decision, createdAt, isOfCard });
    orderForms.push(approval);
    return apply({ id, approval, stocks });
  };

  for (const { order, status } of made.toReversed()) {
    if (order.status !== OrderStatus.paid) continue;
    settle(periodCards, order, dayjs(order.createdAt).add(1, 'hour').toISOString());
    if (status === OrderStatus.paid) continue;
    for (const stock of order.stock) stock.consumed = even(stock.bought / 4);
    const all = ask(
      order.stock.map((stock) => ({ stock, period: hoursOf(stock).left })),
      'approved',
      0,
    );
    if (status === OrderStatus.refunded) payOut(all, waysBack(all, '原路退回'));
  }
  live(periodCards, students);

  const regular = students.find(({ familyId }) => familyId === REGULAR.family)!;
  const orders = made.map(({ order }) => order);
  changeMind(
    orders.filter(({ studentId }) => studentId === regular.id),
    offers,
    periodCards,
    transfers,
    ask,
  );
  return { offers, orders, periodCards, transfers, orderForms };
}
