import { getBonus } from '../../../app/screens/orders/api/pricing';
import {
  type RollInCard,
  type TransferDetail,
  TransferKind,
  type TransferRecord,
  type TransferRequest,
} from '../../../app/screens/orders/api/TransferRecord';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import type { Offer, Order, Stock, Transfer } from '../../school/orders';
import { hoursOf, plannedFrom, total } from '../../school/orders/hours';
import { isOfHours, transfer } from '../../school/orders/moves';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { nameOf } from '../names';
import { ownStudent } from '../students/studentRights';
import { mostOf } from './refunds';
import { cardOf, orderOf, stockOf } from './rights';

type Query = Call<unknown, { id: string; type: string }>;

const refuse = (message: string) => new Refused(message, ResponseErrorCode.PAGE_HANDLE);

const isOfOrder = ({ query }: Query) => Number(query.type) === TransferKind.order;

function offerOf({ world }: Call, id: string): Offer {
  const offer = world.school.offers.find((one) => one.id === id);
  if (!offer) throw refuse('该订单类型不存在');
  return offer;
}

function detailOf({ terms }: Order, stocks: Stock[]): TransferDetail {
  return {
    configOrdersId: terms.id,
    configOrdersVersion: terms.version,
    transferPeriodCards: stocks
      .filter((stock) => mostOf(stock) > 0)
      .map((stock) => {
        const { plan, planned } = stock.card;
        const { locked, refunded, rolledOut } = hoursOf(stock);
        return {
          id: stock.id,
          configPeriodCardId: plan.id,
          configPeriodCardVersion: plan.version,
          name: plan.name,
          sn: stock.sn,
          subject: plan.subject,
          avatar: plan.avatar,
          periodType: plan.periodType,
          totalRollOut: mostOf(stock),
          consumeUnit: plan.consumeUnit,
          presentPeriods: terms.presentPeriods,
          buyPeriod: stock.bought,
          refundLockedPeriod: locked,
          refundedPeriod: refunded,
          rolledOut,
          totalWalkThrough: planned,
          walkThrough: plannedFrom(stock),
        };
      }),
  };
}

function toRecord(call: Call, { id, createdAt, createdBy, from, to, present }: Transfer, type: TransferRecord['type']): TransferRecord {
  const plans = [...new Set(from.map(({ stock }) => stock.card.plan))];
  return {
    id,
    type,
    createdAt,
    rollOutPeriodCardName: plans.map(({ name }) => name).join('、'),
    rollOutSubject: [...new Set(plans.map(({ subject }) => subject))].join('、'),
    rollOutPeriod: total(from.map(({ period }) => period)),
    rollInPeriodCardName: to.card.plan.name,
    rollInSubject: to.card.plan.subject,
    rollInPeriod: to.bought,
    presentPeriod: present,
    userName: nameOf(call, createdBy),
  };
}

/** Hours that move from one card to another. */
export const transfers: Endpoints = {
  'GET api/period/transfer'(call: Query) {
    if (isOfOrder(call)) {
      const { order } = orderOf(call, call.query.id);
      return detailOf(order, order.stock);
    }
    const { stock } = stockOf(call, call.query.id);
    return detailOf(stock.order, [stock]);
  },

  'POST api/period/transfer'(call: Call<TransferRequest>) {
    const { configOrdersId, studentId, rollOutPeriodCard = [], rollInPeriodCard } = call.body;
    ownStudent(call, studentId);
    const { school } = call.world;
    const plan = offerOf(call, configOrdersId).cards.find(({ id }) => id === rollInPeriodCard?.configPeriodCardId);
    const from = rollOutPeriodCard.map(({ id, period }) => ({ stock: stockOf(call, id).stock, period }));
    if (!plan || !from.length) throw refuse('请选择转出和转入课时卡');
    const [{ stock: first }] = from;
    const isSame = (one: Stock) => one.order === first.order && one.card.studentId === studentId && one.card.plan.id !== plan.id;
    if (
      !from.every(({ stock }) => isSame(stock)) ||
      new Set(from.map(({ stock }) => stock)).size !== from.length ||
      first.order.terms.id !== configOrdersId ||
      !isOfHours(first.order)
    )
      throw refuse('所选课时卡不能转课');
    for (const { stock, period } of from) {
      if (!(period > 0) || period > mostOf(stock)) throw refuse('课时已变化，剩余课时不足，请重新填写');
      if (period % (stock.card.plan.consumeUnit ?? 1)) throw refuse('转出课时有误，请重新填写');
    }
    const hours = total(from.map(({ period }) => period));
    if (hours !== rollInPeriodCard.period || hours % (plan.consumeUnit ?? 1)) throw refuse('转入课时有误，请重新填写');
    school.transfers.push(
      transfer(school.periodCards, {
        id: `transfer-${school.transfers.length + 1}`,
        createdBy: call.user.userId,
        from,
        to: plan,
        present: getBonus(hours, first.order.terms.presentPeriods),
      }),
    );
  },

  'GET api/period/transfer/list'(call: Query) {
    const { transfers: all } = call.world.school;
    const isOf = isOfOrder(call) ? orderOf(call, call.query.id).order.stock : cardOf(call, call.query.id).card.stock;
    return all
      .flatMap((one) => {
        if (one.from.some(({ stock }) => isOf.includes(stock))) return [toRecord(call, one, 'rollOut')];
        return isOf.includes(one.to) ? [toRecord(call, one, 'rollIn')] : [];
      })
      .reverse();
  },

  'GET api/config/orders/period-card/config-orders-id': (call: Call<unknown, { id: string }>) =>
    offerOf(call, call.query.id).cards.map(({ id, version, name, subject, avatar, consumeUnit }): RollInCard => ({
      ...{ id, version, name, subject, avatar, consumeUnit },
    })),
};
