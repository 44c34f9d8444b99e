import type { MyOrderFilter } from '../../../app/screens/orders/api/MyOrderApi';
import {
  type BoughtCard,
  type IssuedCard,
  type OrderDetail,
  type OrderPurchaseRecord,
  OrderType,
} from '../../../app/screens/orders/api/OrderDetail';
import { getBonus } from '../../../app/screens/orders/api/pricing';
import { orderStatusNames } from '../../../app/services/orders/OrderRecord';
import { isBetween } from '../../../app/services/utils/days';
import type { Order } from '../../school/orders/book';
import { beginOf, freeOf, hoursOf, hoursOfAll, statusOf, stockStatus, total } from '../../school/orders/hours';
import { isOfHours, payableOf } from '../../school/orders/moves';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf } from '../names';
import { configOf } from './catalogue';
import { cancel, isUnpaid } from './payments';
import { orderOf, ownOrder, studentsInCare, toOrderRecord, withStudents } from './rights';
import { stepsOfOrder } from './steps';

type ById = Call<unknown, { id: string }>;

/** The cards as they were bought. */
const boughtCards = ({ lines, price, terms }: Order): BoughtCard[] =>
  lines.map(({ plan, sn, period }) => ({
    periodAvatar: plan.avatar,
    periodName: plan.name,
    personMin: plan.personMin,
    personMax: plan.personMax,
    sn,
    subject: plan.subject,
    periodTotal: period,
    prePresentPeriod: getBonus(period, terms.presentPeriods),
    price,
    amount: price * period,
  }));

/** What has become of them. */
const issuedCards = ({ stock }: Order): IssuedCard[] =>
  stock.map((one) => {
    const { consumed, rolledOut, left, locked, refunded } = hoursOf(one);
    return {
      avatar: one.card.plan.avatar,
      status: stockStatus(one),
      periodDateStart: beginOf(one, one.card.plan),
      periodDateEnd: one.validUntil,
      consumeBuyPeriod: consumed,
      rollOutTotalPeriod: rolledOut,
      residueBuyPeriod: left,
      refundLockedPeriod: locked,
      refundedPeriod: refunded,
      totalUnlockedPeriod: freeOf(one.card),
    };
  });

function termsOf(call: Call, order: Order) {
  const { sn, ordersName, lines, price, amount, coupon, subscription, recommendId } = order;
  const cards = boughtCards(order);
  return {
    sn,
    ordersName,
    type: isOfHours(order) ? OrderType.hours : OrderType.lessons,
    periodTotal: total(lines.map(({ period }) => period)),
    prePresentPeriod: total(cards.map(({ prePresentPeriod = 0 }) => prePresentPeriod)),
    price,
    amount,
    discountName: coupon?.name,
    subscription,
    recommendId,
    purchaseProgresses: stepsOfOrder(call, order),
    periodCards: cards,
  };
}

/** The orders of the students whom the caller looks after or teaches. */
export const myOrders: Endpoints = {
  'POST api/my/orders/list'(call: Call<MyOrderFilter & { page: number; size: number }>) {
    const { orderBy, name = '', stuName = '', status = [], grades = [], startDate, endDate, duties } = call.body;
    const direction = orderBy === 'ASC' ? 1 : -1;
    const rows = withStudents(call.world.school.orders, studentsInCare(call, duties))
      .filter(
        ({ row, student }) =>
          (row.ordersName.includes(name) || (!!stuName && student.name.includes(stuName))) &&
          (!status.length || status.includes(statusOf(row))) &&
          (!grades.length || grades.includes(row.grade)) &&
          isBetween(row.createdAt, startDate, endDate),
      )
      .sort((one, other) => direction * one.row.createdAt.localeCompare(other.row.createdAt));
    const { total: count, data } = pageOf(rows, call.body);
    return { total: count, data: data.map(({ row, student }) => toOrderRecord(call, row, student)) };
  },

  'GET api/my/orders'(call: ById): OrderDetail {
    const { order, student } = orderOf(call, call.query.id);
    const { periodCards, ...terms } = termsOf(call, order);
    const { consumed, left, locked, refunded } = hoursOfAll(order.stock);
    const issued = issuedCards(order);
    return {
      ...terms,
      id: order.id,
      status: statusOf(order),
      signedType: order.signedType,
      reason: order.reason,
      studentId: student.id,
      stuAvatar: student.avatar,
      stuName: student.name,
      stuGender: student.gender,
      gender: student.gender,
      stuGrade: order.grade,
      ownerName: nameOf(call, order.owner),
      discount: order.discount,
      payable: payableOf(order),
      paidSub: order.depositPaidAt ? 1 : 0,
      consumeBuyPeriod: consumed,
      residueBuyPeriod: left,
      refundLockedPeriod: locked,
      refundedPeriod: refunded,
      periodCards: periodCards.map((card, index) => ({ ...card, ...issued[index] })),
    };
  },

  'GET api/my/orders/record'(call: ById): OrderPurchaseRecord {
    const { order } = orderOf(call, call.query.id);
    if (!order.paidAt) throw new Refused('该订单尚未付款');
    return { ...termsOf(call, order), totalCourse: total(order.lines.map(({ plan }) => plan.totalCourse)), discountFee: order.discount };
  },

  'POST api/my/orders/cancel'(call: Call<{ id: string; reason: string }>) {
    const { order } = ownOrder(call, call.body.id);
    if (!isUnpaid(order)) throw new Refused(`该订单${orderStatusNames[statusOf(order)]}，不能取消`);
    cancel(call, order, call.body.reason);
  },

  'GET api/my/orders/config'(call: ById) {
    const { order } = orderOf(call, call.query.id);
    return configOf({ ...order.terms, coupons: order.coupon ? [order.coupon] : [] }, order.grade);
  },
};
