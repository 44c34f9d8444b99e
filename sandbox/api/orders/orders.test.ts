import { CouponType, type OrderRequest } from '../../../app/screens/orders/api/Commodity';
import { refundOf } from '../../../app/screens/orders/api/pricing';
import type { RefundApplyInfo } from '../../../app/screens/orders/api/RefundRecord';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { endOfDay } from '../../../app/services/utils/days';
import { decide, withdraw } from '../../school/approvals/progress';
import type { Order, Refund, Stock } from '../../school/orders';
import { hoursOf, plannableOf, statusOf, total } from '../../school/orders/hours';
import { payOut, teach } from '../../school/orders/moves';
import { openSchool } from '../openSchool';
import { orders as areas } from '.';
import { pay } from './payments';
import { ordersActions } from './testActions';

const CONSULTANT = 11;
const school = openSchool(Object.assign({}, ...areas));
const { world, ask, offers, students, families } = school;

/** A child of the first school years whose family has not signed. */
const beginner = () =>
  students.find(
    ({ owner, grade, signedStatus }) =>
      owner === 'u0011' && ['grade1', 'grade3', 'grade5'].includes(grade) && signedStatus === StuSignedType.unContract,
  )!;

const offer = offers.find(({ name }) => name === '英语一对一')!;
const discount = offer.coupons.find(({ type }) => type === CouponType.Discount)!;
const [card] = offer.cards;

const request = (change: Partial<OrderRequest> = {}): OrderRequest => ({
  id: offer.id,
  version: offer.version,
  name: offer.name,
  amount: 314266,
  discountId: discount.id,
  discountVersion: discount.version,
  periodCards: [{ id: card.id, name: card.name, version: card.version, period: 24 }],
  ...change,
});

const send = (student: { id: string; grade: string }, ...orders: OrderRequest[]) =>
  ask(CONSULTANT, 'POST api/commodity/orders', { gradeId: student.grade, stuId: student.id, orders });

function buy() {
  const student = beginner();
  const { successResult } = send(student, request());
  const order = school.orders.find(({ id }) => id === successResult[0].id)!;
  pay(world, order);
  return { student, order, stock: order.stock[0] };
}

const infoOf = ({ id }: Order): RefundApplyInfo => ask(CONSULTANT, 'GET api/refund/orders', { id });

function refund(order: Order, period: number, change: object = {}, from: 'order' | 'card' = 'order') {
  const info = infoOf(order);
  const amount = refundOf(info, period);
  const [{ id, sn, periodCardTotalId }] = info.periodList!;
  const value = { refundPeriod: period, refundAmount: amount };
  const { refundApproveId } = ask(CONSULTANT, from === 'card' ? 'POST api/refund/period-card' : 'POST api/refund/orders', {
    id: from === 'card' ? id : order.id,
    period,
    amount,
    apply: {
      templateId: 'form-refund',
      templateKey: 'process-form-refund',
      formInstFuncRelDto: { funcSubId: 'OrdersAuditManageRefund', recordId: order.id },
      formValue: [{ id: 'refund', componentName: 'RefundApprove', value }],
      tasks: [{ taskType: 'one', candidateList: [{ userId: 'u0010', userName: '吴昊天' }] }],
    },
    periodCardList: [{ id, periodCardNo: sn, periodCardTotalId, period }],
    ...change,
  });
  return order.refunds.find((one) => one.id === refundApproveId)!;
}

function approve({ approval }: Refund, status: 'approved' | 'rejected' = 'approved') {
  const [task] = approval.flowTaskList!;
  decide(approval, task, task.candidateList![0], { status });
}

const repay = (one: Refund) => payOut(one, [{ name: '原路退回', amount: one.amount, time: new Date().toISOString() }]);

const yuan = (fen: number) => fen / 100;

test('what a refund is worth follows what was taught, transferred and refunded before', () => {
  const taught = buy();
  teach(taught.stock.card, 10);
  expect(yuan(refundOf(infoOf(taught.order), 14))).toBe(1745.22);

  const { order } = buy();
  expect(refundOf(infoOf(order), 0)).toBe(0);
  expect(yuan(refundOf(infoOf(order), 6))).toBe(627.268);
  const first = refund(order, 6);
  expect([first.amount, yuan(refundOf(infoOf(order), 6))]).toEqual([62726, 838.472]);
  withdraw(first.approval);
  expect(yuan(refundOf(infoOf(order), 6))).toBe(627.268);

  const moved = buy();
  const to = offer.cards[1];
  ask(CONSULTANT, 'POST api/period/transfer', {
    configOrdersId: offer.id,
    configOrdersVersion: offer.version,
    studentId: moved.student.id,
    rollOutPeriodCard: [{ id: moved.stock.id, configPeriodCardId: card.id, period: 6 }],
    rollInPeriodCard: { configPeriodCardId: to.id, period: 6, presentPeriod: 0 },
  });
  expect(yuan(refundOf(infoOf(moved.order), 18))).toBe(2304.196);
  expect(hoursOf(moved.stock)).toMatchObject({ left: 18, rolledOut: 6 });
  expect(school.periodCards.find(({ studentId, plan }) => studentId === moved.student.id && plan === to)!.stock).toEqual([
    expect.objectContaining({ bought: 6, isTransferred: true }),
  ]);
});

test('hours are in one place at any time, and nobody gets those that are gone', () => {
  const { order, stock } = buy();
  const left = () => hoursOf(stock).left;
  const [kept, refused, paid] = [6, 4, 8].map((period) => refund(order, period));
  expect(left()).toBe(6);
  expect(() => refund(order, 8)).toThrow('剩余课时不足');
  approve(refused, 'rejected');
  expect(left()).toBe(10);
  approve(paid);
  repay(paid);
  withdraw(kept.approval);
  teach(stock.card, 4);
  expect(hoursOf(stock)).toEqual({ bought: 24, consumed: 4, rolledOut: 0, locked: 0, refunded: 8, left: 12 });
  expect(() => refund(order, 2, { amount: 1 })).toThrow('退费金额已变化');

  const { periodCardList } = ask(CONSULTANT, 'GET api/refund/orders/record', { id: paid.id });
  expect(periodCardList[0].residueBuyPeriod).toBe(6);

  const rest = refund(order, 12);
  expect(statusOf(order)).toBe(OrderStatus.paid);
  approve(rest);
  expect(statusOf(order)).toBe(OrderStatus.awaitingRefund);
  repay(rest);
  expect([statusOf(order), !!stock.card.closedAt]).toEqual([OrderStatus.refunded, true]);
});

test('every seeded hour is somewhere, in every state that orders, cards and their hours can have', () => {
  const fresh = openSchool(Object.assign({}, ...areas));
  const stocks = fresh.periodCards.flatMap((one) => one.stock);
  const isSound = (stock: Stock) => {
    const { bought, ...places } = hoursOf(stock);
    return Object.values(places).every((hours) => hours >= 0) && total(Object.values(places)) === bought;
  };
  expect(stocks.filter((stock) => !isSound(stock))).toEqual([]);
  const list = (status: 1 | 2) =>
    ask(CONSULTANT, 'POST api/period-card/period-card-total/list', { status, orders: 'residuePeriodDESC', size: 5000 }).data;
  expect(new Set(fresh.orders.map(statusOf))).toEqual(new Set([1, 2, 3, 4, 5, 6, 7, 8]));
  const details = list(1).map(({ id }: { id: string }) => ask(CONSULTANT, 'GET api/period-card/period-card-total', { id }));
  expect(new Set(details.map((one: { use_status: number }) => one.use_status))).toEqual(new Set([1, 2, 3, 4]));
  const records = details.flatMap(({ id }: { id: string }) => ask(CONSULTANT, 'GET api/period-card/period-card-use-status/list', { id }));
  expect(new Set(records.map((one: { status: number }) => one.status))).toEqual(new Set([1, 2, 3, 4]));
  expect(list(2).length).toBeGreaterThan(0);
});

test('the first paid order signs the student and the parent; what was paid is not cancelled', () => {
  const student = beginner();
  const family = families.find(({ id }) => id === student.familyId)!;
  const { successResult } = send(student, request({ subscription: 29990 }));
  const order = school.orders.find(({ id }) => id === successResult[0].id)!;
  expect(order.status).toBe(OrderStatus.awaitingDeposit);
  pay(world, order);
  expect([order.status, student.signedStatus]).toEqual([OrderStatus.awaitingBalance, StuSignedType.unContract]);
  pay(world, order);
  expect([order.status, student.signedStatus, family.signedStatus]).toEqual([OrderStatus.paid, StuSignedType.contract, 1]);
  expect(() => ask(CONSULTANT, 'POST api/my/orders/cancel', { id: order.id, reason: '学生没时间' })).toThrow('已付款');
});

test('when two people cancel the same order its place in the class is free once, and the first reason stays', () => {
  const student = beginner();
  const classes = offers.find(({ name }) => name.startsWith('语文'))!;
  const [{ id, name, totalPeriod: period }] = classes.cards;
  const places = () => classes.cards[0].seats!;
  const before = places();
  const { successResult } = send(student, {
    ...{ id: classes.id, version: classes.version, name: classes.name, amount: 181200 },
    periodCards: [{ id, name, version: 1, period }],
  });
  const order = school.orders.find((one) => one.id === successResult[0].id)!;
  expect(places()).toBe(before - 1);
  ask(CONSULTANT, 'POST api/my/orders/cancel', { id: order.id, reason: '学生没时间' });
  expect(() => ask(CONSULTANT, 'POST api/my/orders/cancel', { id: order.id, reason: '老师态度太差' })).toThrow('已取消');
  expect([places(), order.reason]).toEqual([before, '学生没时间']);
});

test('hours of a holiday class can be planned from its first day to its last; expired ones cannot, and a refund frees the place', () => {
  const classes = offers.find(({ name }) => name.startsWith('语文'))!;
  const { id, name, totalPeriod: period, validDateStart, ...plan } = classes.cards.find(({ validDateEnd }) => validDateEnd)!;
  const places = () => classes.cards.find((one) => one.id === id)!.seats;
  const { successResult } = send(beginner(), {
    ...{ id: classes.id, version: classes.version, name: classes.name, amount: 120800 },
    periodCards: [{ id, name, version: 1, period }],
  });
  const order = school.orders.find((one) => one.id === successResult[0].id)!;
  pay(world, order);
  const [stock] = order.stock;
  expect(ask(CONSULTANT, 'GET api/period-card/period-card-total', { id: stock.card.id })).toMatchObject({
    schedulingDateStart: validDateStart,
    schedulingDateEnd: endOfDay(plan.validDateEnd),
  });
  expect([plannableOf(stock.card), places()]).toEqual([period, plan.seats! - 1]);
  stock.validUntil = new Date(0).toISOString();
  expect(plannableOf(stock.card)).toBe(0);
  const back = refund(order, period);
  approve(back);
  ordersActions.find((action) => action.name === 'refund-pay')!.run(world, { refund: back.id, way: '原路退回' });
  expect(places()).toBe(plan.seats);
});

test('hours that are refunded from a card stand among the refunds of their order, too', () => {
  const { order, stock } = buy();
  const { id } = refund(order, 6, {}, 'card');
  const records = (of: string, one: string) => ask(CONSULTANT, `GET api/refund/${of}/record/list`, { id: one });
  expect(records('period-card', stock.id)).toEqual([expect.objectContaining({ id, name: card.name })]);
  expect(records('orders', order.id)).toEqual([expect.objectContaining({ id, name: order.ordersName })]);
});

test.each<[string, Partial<OrderRequest>, string]>([
  ['another amount', { amount: 314265 }, '金额有误'],
  ['a deposit of everything', { subscription: 314266 }, '定金金额必须小于订单金额'],
  ['an odd hour', { periodCards: [{ id: card.id, name: card.name, version: 1, period: 23 }] }, '课时数有误'],
  ['more than any tier has', { periodCards: [{ id: card.id, name: card.name, version: 1, period: 400 }] }, '课时数有误'],
])('an order is refused with %s', (_, change, message) => {
  expect(() => send(beginner(), request(change))).toThrow(message);
});

test('whoever orders hears what has changed meanwhile, and nothing is made', () => {
  const student = beginner();
  const classes = offers.find(({ name }) => name.startsWith('语文'))!;
  const [full] = classes.cards;
  const asked: OrderRequest[] = [
    request({ version: 0 }),
    {
      id: classes.id,
      version: 1,
      name: classes.name,
      amount: 181200,
      periodCards: [{ id: full.id, name: full.name, version: 1, period: 24 }],
    },
  ];
  full.seats = 0;
  const count = school.orders.length;
  const { succeed, errorResult } = send(student, ...asked);
  expect([succeed, school.orders.length]).toEqual([false, count]);
  expect(errorResult).toMatchObject([
    { msg: '英语一对一的价格已调整</br>', data: [{ id: offer.id, version: offer.version, ordersPricePeriodList: offer.prices }] },
    { msg: `${full.name}已满员</br>`, data: [{ id: classes.id, periodIds: [full.id] }] },
  ]);
});
