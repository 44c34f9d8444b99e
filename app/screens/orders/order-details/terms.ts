import { OrderStatus } from '../../../services/orders/OrderRecord';
import { fenToYuan } from '../../../services/utils/money';
import type { OrderDetail, OrderPurchaseRecord } from '../api/OrderDetail';
import { OrderType } from '../api/OrderDetail';
import { minus } from '../api/pricing';
import { hours } from '../shared/hours';

/** One row of an order's terms. */
export type Term = [label: string, value: string | number];

const yuan = (fen?: number, unit = '元') => `${fenToYuan(fen)}${unit}`;

const deposit = (fen = 0) => (fen > 0 ? yuan(fen) : '无');

const discount = (fen = 0): Term[] => (fen > 0 ? [['已优惠:', yuan(fen)]] : []);

/** The amounts that are due. An order with a deposit is paid in two parts, and its rows say which part comes next. */
function stageOf({ status, subscription = 0, payable = 0, paidSub }: OrderDetail): Term[] {
  const rest = minus(payable, subscription);
  const { cancelled, awaitingPayment, awaitingBalance } = OrderStatus;
  if (!subscription || ![cancelled, awaitingPayment, awaitingBalance].includes(status)) return [['应付金额:', yuan(payable)]];
  const isPaid = status === awaitingBalance || (status === cancelled && paidSub === 1);
  return isPaid
    ? [
        ['已收款金额:', yuan(subscription, '元（定金）')],
        ['本次应付金额:', yuan(rest, '元（尾款）')],
      ]
    : [
        ['本次应付金额:', yuan(subscription, '元（定金）')],
        ['尾款:', yuan(rest)],
      ];
}

/** The rows of an order that is unpaid, cancelled, closed or refunded. */
export const termsOf = (order: OrderDetail): Term[] => [
  ['订单编号:', order.sn],
  ['购买课时:', hours(order.periodTotal)],
  ['预计赠送课时:', hours(order.prePresentPeriod)],
  ['购买课时单价:', yuan(order.price, '元/课时')],
  ['购买课时总价:', yuan(order.amount)],
  ['优惠活动:', order.discountName || '无'],
  ...discount(order.discount),
  ['定金:', deposit(order.subscription)],
  ...stageOf(order),
];

/** The rows of a paid order: they show it as it was bought. */
export const boughtTermsOf = (order: OrderPurchaseRecord): Term[] => [
  ['订单编号:', order.sn],
  ['购买课时:', hours(order.periodTotal)],
  order.type === OrderType.hours ? ['预计赠送课时:', hours(order.prePresentPeriod)] : ['购买课次:', `${order.totalCourse ?? 0}课次`],
  ['购买课时单价:', yuan(order.price, '元/课时')],
  ['购买课时总价:', yuan(order.amount)],
  ['优惠活动:', order.discountName || '无'],
  ...discount(order.discountFee),
  ['定金:', deposit(order.subscription)],
  ['实付金额:', yuan(minus(order.amount ?? 0, order.discountFee ?? 0))],
];
