import dayjs from 'dayjs';
import {
  type Coupon,
  type OrderProblem,
  type OrderReply,
  type OrderRequest,
  type ProductCorrection,
  SectionType,
} from '../../../app/screens/orders/api/Commodity';
import { discountOf } from '../../../app/screens/orders/api/pricing';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { grades } from '../../school/grades';
import type { Offer, Order } from '../../school/orders';
import { termsOf } from '../../school/orders/catalogue';
import { payableOf, priceOf } from '../../school/orders/moves';
import { mayCreateOrders } from '../../school/parents/functions';
import type { Student } from '../../school/students/students';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownStudent, recordStudentChange } from '../students/studentRights';
import { ownPost } from '../visibility';
import { offersFor } from './catalogue';
import { signedTypeOf } from './payments';
import { recommendationsOf } from './recommendations';

const LONGEST_REMARK = 200;

const planOf = ({ cards }: Offer, id: string) => cards.find((card) => card.id === id);

const couponOf = ({ coupons }: Offer, { discountId, discountVersion }: OrderRequest) =>
  coupons.find(({ id, version }) => id === discountId && version === discountVersion);

/** What has changed about a product since the caller has seen it. */
function problemWith(offer: Offer | undefined, asked: OrderRequest): OrderProblem[] {
  const { id, name, version, discountId, periodCards } = asked;
  if (!offer) return [{ msg: `${name}已下架</br>`, data: [{ id }] }];
  const full = periodCards.flatMap((card) => (planOf(offer, card.id)?.seats === 0 ? [card] : []));
  const isNewer = version !== offer.version;
  const isCouponGone = !!discountId && !couponOf(offer, asked);
  const messages = [
    ...full.map((card) => `${card.name}已满员`),
    ...(isNewer ? [`${name}的价格已调整`] : []),
    ...(isCouponGone ? [`${name}的优惠活动已失效`] : []),
  ];
  if (!messages.length) return [];
  const isWhole = offer.type === SectionType.pkg && full.length > 0;
  const correction: ProductCorrection = {
    id,
    version: offer.version,
    ...(full.length && {
      periodCards: offer.cards.flatMap(({ id: left, seats }) => (seats === 0 ? [] : [{ id: left }])),
      periodIds: full.map((card) => card.id),
    }),
    ...(isNewer && { ordersPricePeriodList: offer.prices, ordersPresentPeriodList: offer.presentPeriods }),
    discountChange: isCouponGone,
  };
  // The app turns only the first </br> of each text into a line break.
  return messages.map((message, index) => ({ msg: `${message}</br>`, data: index ? [] : [isWhole ? { id } : correction] }));
}

/** Refuses hours that the product is not sold in. */
function checkHours(offer: Offer, { name, periodCards }: OrderRequest) {
  const ids = new Set(periodCards.map(({ id }) => id));
  const isMissing = offer.type === SectionType.pkg ? ids.size !== offer.cards.length : !ids.size;
  if (isMissing || ids.size !== periodCards.length) throw new Refused(`${name}的课时卡有误`);
  for (const { id, period } of periodCards) {
    const { periodMin, periodMax, consumeUnit = 1, totalPeriod } = planOf(offer, id) ?? {};
    const isChosen = offer.type === SectionType.period && Number.isInteger(period) && period >= periodMin! && period <= periodMax!;
    if (isChosen ? period % consumeUnit : period !== totalPeriod || !period) throw new Refused(`${name}的课时数有误`);
  }
}

/** The school works out the price itself and compares it with what the app sent. */
function priced(offer: Offer, asked: OrderRequest) {
  const { name, subscription = 0, ordersRemark = '' } = asked;
  checkHours(offer, asked);
  const { hours, price, amount } = priceOf(
    offer,
    asked.periodCards.map(({ period }) => period),
  );
  if (!price || hours < offer.periodMin || hours > offer.periodMax) throw new Refused(`${name}不能购买${hours}课时`);
  const coupon: Coupon | undefined = couponOf(offer, asked);
  const discount = coupon ? Math.floor(discountOf(amount, coupon)) : 0;
  const payable = payableOf({ amount, discount });
  if (asked.amount !== payable) throw new Refused(`${name}的金额有误，请重新提交`);
  if (!Number.isInteger(subscription) || subscription < 0 || (subscription && subscription >= payable))
    throw new Refused('定金金额必须小于订单金额');
  if (ordersRemark.length > LONGEST_REMARK) throw new Refused(`备注不能超过${LONGEST_REMARK}字符`);
  return { price, amount, discount, subscription, coupon };
}

function make(call: Call, student: Student, offer: Offer, asked: OrderRequest, price: ReturnType<typeof priced>) {
  const { orders } = call.world.school;
  const sn = `DD${dayjs().format('YYMMDD')}${String(orders.length + 1).padStart(5, '0')}`;
  const order: Order = {
    ...price,
    id: `new-order-${orders.length + 1}`,
    sn,
    studentId: student.id,
    ordersName: offer.name,
    status: asked.subscription ? OrderStatus.awaitingDeposit : OrderStatus.awaitingPayment,
    createdAt: new Date().toISOString(),
    createdBy: call.user.userId,
    signedType: signedTypeOf(call.world, { studentId: student.id }),
    grade: grades.find(({ id }) => id === student.grade)!.value,
    owner: student.owner,
    terms: termsOf(offer),
    lines: asked.periodCards.map(({ id, period }, index) => ({ plan: planOf(offer, id)!, sn: `KS${sn.slice(2)}${index + 1}`, period })),
    recommendId: asked.recommendId,
    remark: asked.ordersRemark,
    stock: [],
    refunds: [],
  };
  orders.push(order);
  for (const { plan } of order.lines) if (plan.seats) plan.seats -= 1;
  recordStudentChange(call, student.id, '添加订单', { description: order.ordersName });
  return order;
}

/** A new order for a student. */
export const ordering: Endpoints = {
  'POST api/commodity/orders'(call: Call<{ gradeId: string; stuId: string; orders?: OrderRequest[] }>): OrderReply {
    const { gradeId, stuId, orders: asked = [] } = call.body;
    if (!mayCreateOrders(ownPost(call))) throw new Refused('您没有添加订单的权限');
    const student = ownStudent(call, stuId);
    if (student.grade !== gradeId) throw new Refused('学员的年级已修改，请重新添加订单');
    if (!asked.length) throw new Refused('请选择产品');
    const offers = new Map(offersFor(call, gradeId).map((offer) => [offer.id, offer]));
    const errorResult = asked.flatMap((one) => problemWith(offers.get(one.id), one));
    if (errorResult.length) return { succeed: false, errorResult };

    const { recommendId } = asked[0];
    if (recommendId && !recommendationsOf(call).some(({ recommendNo }) => recommendNo === recommendId)) throw new Refused('该推荐单不存在');
    // All orders are checked before the first one is made.
    const prices = asked.map((one) => priced(offers.get(one.id)!, one));
    const made = asked.map((one, index) => make(call, student, offers.get(one.id)!, one, prices[index]));
    return {
      succeed: true,
      successResult: made.map(({ id, status, createdAt, ordersName }) => ({ id, status, stuName: student.name, createdAt, ordersName })),
    };
  },
};
