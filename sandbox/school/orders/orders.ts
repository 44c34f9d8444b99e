import dayjs from 'dayjs';
import { SectionType } from '../../../app/screens/orders/api/Commodity';
import { discountOf } from '../../../app/screens/orders/api/pricing';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { grades } from '../grades';
import type { Family } from '../parents/families';
import { countFor, dayAt } from '../parents/history';
import type { Student } from '../students/students';
import type { Order } from './book';
import { type CardPlan, type Offer, termsOf } from './catalogue';
import { payableOf, priceOf } from './moves';

/** The states of a student's first order, second order and so on. The first one is paid: with it the student signs. */
const SIGNED = [5, 6, 3, 4, 8, 7, 1, 2] satisfies OrderStatus[];
const NOT_SIGNED = [3, 1, 8, 2] satisfies OrderStatus[];

/** Buys again every week, and pays at once. */
export const REGULAR = { family: 'f144', count: 12 };

/** What families buy, in turn. */
const SOLD = ['数学同步提高班', '暑期全科衔接营', '英语一对一', '语文阅读写作精品小班（含假期集训营）', '物理竞赛班'];

const HOURS = [24, 40, 20, 60];

const { cancelled, closed, awaitingBalance, awaitingDeposit, paid, awaitingRefund, refunded } = OrderStatus;

const reasons: Partial<Record<OrderStatus, string>> = { [cancelled]: '学生没时间', [closed]: '超过付款期限，系统自动关闭' };

/** Those that were paid; refunds are entered later. */
export const wasPaid = (status: OrderStatus) => [paid, awaitingRefund, refunded].includes(status);

function planned({ type, cards }: Offer, place: number): { plan: CardPlan; period: number }[] {
  if (type === SectionType.pkg) return cards.map((plan) => ({ plan, period: plan.totalPeriod }));
  const plan = cards[place % cards.length];
  return [{ plan, period: type === SectionType.period ? HOURS[place % HOURS.length] : plan.totalPeriod }];
}

/** Students who leave school this year bought while more was offered for their grade. */
const soldTo = (offers: Offer[], name: string, grade: string) =>
  offers.find((offer) => offer.name === name && offer.grades.includes(grade)) ?? offers.findLast((offer) => offer.name === name)!;

interface Purchase {
  student: Student;
  family: Family;
  offer: Offer;
  place: number;
  status: OrderStatus;
  createdAt: string;
}

function createOrder({ student, family, offer, place, status, createdAt }: Purchase): Order {
  const id = `order-${student.id}-${place + 1}`;
  const sn = `DD${dayjs(createdAt).format('YYMMDD')}${student.sn.slice(2)}${place + 1}`;
  const lines = planned(offer, place).map((line, index) => ({ ...line, sn: `KS${sn.slice(2)}${index + 1}` }));
  const { price, amount } = priceOf(
    offer,
    lines.map(({ period }) => period),
  );
  const coupon = offer.coupons[place % (offer.coupons.length + 1)];
  const discount = coupon ? Math.floor(discountOf(amount, coupon)) : 0;
  const hasDeposit = [awaitingBalance, awaitingDeposit].includes(status) || place % 4 === 2;
  const isDepositPaid = wasPaid(status) || status === awaitingBalance || (!!reasons[status] && place % 16 > 8);
  const later = (hours: number) => dayjs(createdAt).add(hours, 'hour').toISOString();
  return {
    id,
    sn,
    studentId: student.id,
    ordersName: offer.name,
    status: wasPaid(status) ? paid : status,
    createdAt,
    createdBy: family.owner!,
    signedType: place ? 2 : 1,
    grade: grades.find((grade) => grade.id === student.grade)?.value ?? '',
    owner: student.owner,
    terms: termsOf(offer),
    coupon: discount ? coupon : undefined,
    lines,
    price,
    amount,
    discount,
    subscription: hasDeposit ? Math.floor(payableOf({ amount, discount }) / 500) * 100 : 0,
    ...(hasDeposit && isDepositPaid && { depositPaidAt: later(0.5) }),
    ...(reasons[status] && { reason: reasons[status], endedAt: later(1) }),
    stock: [],
    refunds: [],
  };
}

/** Another number below the limit for each seed, without a pattern that anybody would see. */
const scatter = (seed: number, limit: number) => Math.floor(((seed * 0.618034) % 1) * limit);

const DAYS_BETWEEN = 6;

/** Each family comes on a day of its own, and at any minute of six hours. */
function orderedAt({ sn }: Student, latest: number, index: number) {
  const seed = Number(sn.slice(2));
  const day = dayAt(-latest - index * DAYS_BETWEEN - scatter(seed, DAYS_BETWEEN), 9);
  return dayjs(day)
    .add(scatter(seed * 7 + index, 6 * 60), 'minute')
    .toISOString();
}

/** The newest first. Students who have finished bought nothing in their last weeks. */
function ordersOf(student: Student, family: Family, offers: Offer[]) {
  const { signedAt, classEndingAt, grade } = student;
  const isRegular = family.id === REGULAR.family;
  const statuses = isRegular ? SIGNED.slice(0, 1) : signedAt ? SIGNED : NOT_SIGNED;
  const count = isRegular ? REGULAR.count : Math.max(countFor(family), signedAt ? 1 : 0);
  const latest = classEndingAt ? 60 : 1;
  return Array.from({ length: count }, (_, index) => {
    const place = count - 1 - index;
    const status = statuses[place % statuses.length];
    const createdAt = signedAt && !place ? dayjs(signedAt).subtract(1, 'hour').toISOString() : orderedAt(student, latest, index);
    const offer = soldTo(offers, SOLD[(place + Number(family.id.slice(1))) % SOLD.length], grade);
    return { order: createOrder({ student, family, offer, place, status, createdAt }), status };
  });
}

/** What families have ordered for their children, each with what shall have become of it. */
export const createOrders = (families: Family[], students: Student[], offers: Offer[]) =>
  families.flatMap((family) =>
    students.filter(({ familyId }) => familyId === family.id).flatMap((student) => ordersOf(student, family, offers)),
  );
