import type { RefundValue } from '../../../app/forms/suites/RefundApprove';
import { refundOf } from '../../../app/screens/orders/api/pricing';
import type {
  RefundApplyInfo,
  RefundDetail,
  RefundPeriodCard,
  RefundRecord,
  RefundRequest,
} from '../../../app/screens/orders/api/RefundRecord';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import type { Order, Refund, Stock } from '../../school/orders';
import { clockTypes } from '../../school/orders/catalogue';
import { freeOf, hoursOf, plannedFrom, refundStatusOf, total } from '../../school/orders/hours';
import { apply, isOfHours, worthOf } from '../../school/orders/moves';
import { submitForm } from '../approvals/formSubmission';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownStudent } from '../students/studentRights';
import { orderOf, stockOf } from './rights';
import { stepsOfRefund } from './steps';

type ById = Call<unknown, { id: string }>;

/** The most hours that can be refunded or transferred: planned lessons lock theirs. */
export const mostOf = (stock: Stock) => Math.min(hoursOf(stock).left, freeOf(stock.card));

function toRefundCard(stock: Stock): RefundPeriodCard {
  const { id, sn, card, order, bought } = stock;
  const { name, avatar, subject, periodType, consumeUnit } = card.plan;
  const { left, locked, refunded, rolledOut } = hoursOf(stock);
  return {
    ...{ id, sn, name, avatar, subject, periodType, consumeUnit },
    periodCardTotalId: card.id,
    normalPeriod: mostOf(stock),
    residueBuyPeriod: left,
    buyPeriod: bought,
    refundLockedPeriod: locked,
    refundedPeriod: refunded,
    rolledOut,
    presentPeriods: order.terms.presentPeriods,
    totalWalkThrough: card.planned,
    walkThrough: plannedFrom(stock),
    clockType: clockTypes[periodType],
  };
}

const infoOf = (order: Order, stocks: Stock[]): RefundApplyInfo => ({
  ...worthOf(order),
  signedDateTime: order.paidAt ?? order.createdAt,
  periodList: stocks.filter((stock) => mostOf(stock) > 0).map(toRefundCard),
});

const refuse = (message: string) => new Refused(message, ResponseErrorCode.PAGE_HANDLE);

/** The hours that somebody wants refunded, if they are still there. A class goes back whole. */
function asked(order: Order, stocks: Stock[], { period, amount, periodCardList }: RefundRequest) {
  const parts = periodCardList.map((card) => {
    const stock = stocks.find(({ id }) => id === card.id);
    if (!stock || !(card.period > 0) || card.period > mostOf(stock)) throw refuse('课时已变化，剩余课时不足，请重新填写');
    const isWhole = isOfHours(order) ? card.period % (stock.card.plan.consumeUnit ?? 1) === 0 : card.period === mostOf(stock);
    if (!isWhole) throw refuse('退费课时有误，请重新填写');
    return { stock, period: card.period };
  });
  const isTwice = new Set(parts.map(({ stock }) => stock)).size !== parts.length;
  if (!parts.length || isTwice || total(parts.map((part) => part.period)) !== period) throw refuse('退费课时有误，请重新填写');
  if (amount !== refundOf(worthOf(order), period)) throw refuse('退费金额已变化，请重新填写');
  return parts;
}

/** The form that is approved says what is refunded. */
function checkForm({ period, amount, apply: form }: RefundRequest) {
  const value = form?.formValue.find(({ componentName }) => componentName === 'RefundApprove')?.value as RefundValue | undefined;
  if (!value) throw refuse('请填写退费申请单');
  if (value.refundPeriod !== period || value.refundAmount !== amount) throw refuse('退费申请单与退费内容不一致，请重新填写');
}

function submit(call: Call<RefundRequest>, order: Order, stocks: Stock[]) {
  ownStudent(call, order.studentId);
  const parts = asked(order, stocks, call.body);
  checkForm(call.body);
  const approval = submitForm(call, call.body.apply);
  const { id } = apply({ id: approval.formId, approval, stocks: parts });
  return { refundApproveId: id };
}

/** An order's refund can take hours from several cards: a card's own records say what it has lost itself. */
function toRecord(refund: Refund, name: string, ofStock?: Stock): RefundRecord {
  const { id, parts, amount, approval, payouts } = refund;
  const hoursIn = (some: Refund['parts']) => total(some.map(({ period }) => period));
  const period = hoursIn(ofStock ? parts.filter(({ stock }) => stock === ofStock) : parts);
  return {
    id,
    status: refundStatusOf(refund),
    name,
    period,
    amount: Math.round((amount * period) / hoursIn(parts)),
    applyRefundTime: new Date(approval.createdAt!).toISOString(),
    refundTime: payouts.at(-1)?.time,
  };
}

function detailOf(call: ById): RefundDetail {
  const refund = call.world.school.orders.flatMap(({ refunds: own }) => own).find(({ id }) => id === call.query.id);
  if (!refund) throw new Refused('该退费申请不存在');
  orderOf(call, refund.order.id);
  const { applyRefundTime: _, refundTime: __, ...record } = toRecord(refund, refund.order.ordersName);
  return {
    ...record,
    applyId: refund.approval.formId,
    periodCardList: refund.parts.map(({ stock, period, left, present }) => ({
      avatar: stock.card.plan.avatar,
      name: stock.card.plan.name,
      sn: stock.sn,
      subject: stock.card.plan.subject,
      period,
      residueBuyPeriod: left,
      presentPeriod: present,
    })),
    refundRecords: refund.payouts,
    refundProgressRecord: stepsOfRefund(refund),
  };
}

/** Hours that go back for money. */
export const refunds: Endpoints = {
  'GET api/refund/orders'(call: ById) {
    const { order } = orderOf(call, call.query.id);
    return infoOf(order, order.stock);
  },
  'POST api/refund/orders'(call: Call<RefundRequest>) {
    const { order } = orderOf(call, call.body.id);
    return submit(call, order, order.stock);
  },
  /** The newest first, with the refunds that were asked for from a card. */
  'GET api/refund/orders/record/list'(call: ById) {
    const { order } = orderOf(call, call.query.id);
    return order.refunds.map((refund) => toRecord(refund, order.ordersName)).reverse();
  },
  'GET api/refund/orders/record': detailOf,

  'GET api/refund/period-card'(call: ById) {
    const { stock } = stockOf(call, call.query.id);
    return infoOf(stock.order, [stock]);
  },
  'POST api/refund/period-card'(call: Call<RefundRequest>) {
    const { stock } = stockOf(call, call.body.id);
    return submit(call, stock.order, [stock]);
  },
  'GET api/refund/period-card/record/list'(call: ById) {
    const { stock } = stockOf(call, call.query.id);
    return stock.refunds.map(({ refund }) => toRecord(refund, stock.card.plan.name, stock)).reverse();
  },
  'GET api/refund/period-card/record': detailOf,
};
