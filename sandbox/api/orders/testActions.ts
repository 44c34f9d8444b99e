import { RefundStatus } from '../../../app/screens/orders/api/RefundRecord';
import { OrderStatus, orderStatusNames } from '../../../app/services/orders/OrderRecord';
import { fenToYuan, yuanToFen } from '../../../app/services/utils/money';
import type { Order } from '../../school/orders';
import { hoursOfAll, refundStatusOf, residueOf, statusOf } from '../../school/orders/hours';
import { payOut, teach } from '../../school/orders/moves';
import type { TestAction } from '../../testActions';
import { FEW, tellOfDepletion, tellOfOrder } from '../../workNotices/orders';
import { tellOfStudents } from '../../workNotices/students';
import type { World } from '../../world';
import { recordStudentChange } from '../students/studentRights';
import { freePlaces, isUnpaid, lapse, pay } from './payments';

const MOST = 200;

const studentOfId = ({ school }: World, id: string) => school.students.find((student) => student.id === id)!;

const newest = <Row>(rows: Row[], at: (row: Row) => string) =>
  rows.toSorted((one, other) => at(other).localeCompare(at(one))).slice(0, MOST);

const label = (world: World, { studentId }: Order, ...texts: string[]) => [studentOfId(world, studentId).name, ...texts].join(' · ');

const unpaidOrders = (world: World) =>
  newest(world.school.orders.filter(isUnpaid), ({ createdAt }) => createdAt).map((order) => ({
    value: order.id,
    label: label(world, order, order.ordersName, orderStatusNames[order.status]),
  }));

const openRefunds = (world: World) =>
  world.school.orders
    .flatMap(({ refunds }) => refunds)
    .filter((refund) => refundStatusOf(refund) === RefundStatus.approved)
    .map((refund) => ({ value: refund.id, label: label(world, refund.order, refund.order.ordersName, `¥${fenToYuan(refund.amount)}`) }))
    .reverse();

const offers = ({ school }: World) => school.offers.map(({ id, name, grades }) => ({ value: id, label: `${name} (${grades.join(', ')})` }));

const cards = ({ school }: World) =>
  school.offers.flatMap((offer) =>
    offer.cards
      .filter(({ seats }) => seats)
      .map(({ id, name, seats }) => ({ value: id, label: `${name} (${offer.grades[0]}…): ${seats}` })),
  );

const periodCards = (world: World) =>
  newest(
    world.school.periodCards.filter((card) => residueOf(card) > 0),
    ({ createdAt }) => createdAt,
  ).map((card) => ({ value: card.id, label: `${studentOfId(world, card.studentId).name} · ${card.plan.name}: ${residueOf(card)}` }));

function unpaid({ school }: World, id: string) {
  const order = school.orders.find((one) => one.id === id);
  if (!order || !isUnpaid(order)) throw new Error('This order does not wait to be paid');
  return order;
}

function offerOf({ school }: World, id: string) {
  const offer = school.offers.find((one) => one.id === id);
  if (!offer) throw new Error('There is no such product');
  return offer;
}

/** The cashier sends the money back to the family. */
function refundMoney(world: World, { refund: id, way }: Record<string, string>) {
  const refund = world.school.orders.flatMap(({ refunds }) => refunds).find((one) => one.id === id);
  if (!refund || refundStatusOf(refund) !== RefundStatus.approved) throw new Error('This refund is not to be paid');
  payOut(refund, [{ name: way, amount: refund.amount, time: new Date().toISOString() }]);
  freePlaces(refund.parts.map(({ stock }) => stock.card.plan));
  const { order } = refund;
  const student = studentOfId(world, order.studentId);
  const user = world.school.people.find(({ userId }) => userId === refund.approval.startUserId)!;
  recordStudentChange({ world, user }, student.id, '退费', { description: order.ordersName });
  // With the last hours the student's card is gone: the order is still there to be opened.
  if (statusOf(order) === OrderStatus.refunded) tellOfOrder(world, 'refunded', order, student);
  else if (student.owner) tellOfStudents(world, '课时卡退费', student.owner, user.name, [student]);
  return `¥${fenToYuan(refund.amount)}`;
}

const unpaidOrder = { name: 'order', label: 'Order', options: unpaidOrders };
const product = { name: 'offer', label: 'Product', options: offers };

/** What families, the cashier, the office and teachers do while somebody uses the app. */
export const ordersActions: TestAction[] = [
  {
    name: 'order-pay',
    title: 'A parent pays what is due for an order',
    fields: [unpaidOrder],
    button: 'Pay',
    run(world, values) {
      const order = unpaid(world, values.order);
      pay(world, order);
      return orderStatusNames[order.status];
    },
  },
  {
    name: 'order-remind',
    title: 'An order is about to close',
    fields: [unpaidOrder],
    button: 'Tell',
    run(world, values) {
      const order = unpaid(world, values.order);
      tellOfOrder(world, 'closing', order, studentOfId(world, order.studentId));
    },
  },
  {
    name: 'order-lapse',
    title: 'A parent lets an order lapse',
    fields: [unpaidOrder],
    button: 'Close it',
    run: (world, values) => lapse(world, unpaid(world, values.order)),
  },
  {
    name: 'refund-pay',
    title: 'The cashier pays a refund out',
    fields: [
      { name: 'refund', label: 'Refund', options: openRefunds },
      { name: 'way', label: 'Way', value: '原路退回' },
    ],
    button: 'Pay',
    run: refundMoney,
  },
  {
    name: 'product-price',
    title: 'The office changes a price',
    fields: [product, { name: 'more', label: 'More per hour, in yuan', value: '10' }],
    button: 'Change',
    run(world, { offer: id, more }) {
      const offer = offerOf(world, id);
      const added = yuanToFen(more);
      if (!added || offer.prices.some(({ price }) => price + added <= 0)) throw new Error('This is no price');
      offer.version += 1;
      offer.prices = offer.prices.map((tier) => ({ ...tier, version: offer.version, price: tier.price + added }));
      return offer.prices.map(({ price }) => `¥${fenToYuan(price)}`).join(', ');
    },
  },
  {
    name: 'coupon-end',
    title: 'The coupons of a product are used up',
    fields: [product],
    button: 'End them',
    run: (world, values) => void (offerOf(world, values.offer).coupons = []),
  },
  {
    name: 'class-fill',
    title: 'A class fills up',
    fields: [{ name: 'card', label: 'Class', options: cards }],
    button: 'Fill',
    run({ school }, values) {
      const card = school.offers.flatMap((offer) => offer.cards).find(({ id }) => id === values.card);
      if (!card?.seats) throw new Error('This class has no places');
      card.seats = 0;
    },
  },
  {
    name: 'card-use',
    title: 'A lesson uses hours of a card',
    fields: [
      { name: 'card', label: 'Card', options: periodCards },
      { name: 'hours', label: 'Hours', value: '2' },
    ],
    button: 'Use',
    run(world, { card: id, hours }) {
      const card = world.school.periodCards.find((one) => one.id === id);
      if (!card || !/^\d+$/.test(hours)) throw new Error('Which card, and how many hours?');
      teach(card, Number(hours));
      if (hoursOfAll(card.stock).left <= FEW) tellOfDepletion(world, card, studentOfId(world, card.studentId));
      return `${residueOf(card)} left`;
    },
  },
];
