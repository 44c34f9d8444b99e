import { CouponType, type OrderReply } from '../../app/screens/orders/api/Commodity';
import { StuSignedType } from '../../app/services/students/StudentRecord';
import type { Call } from '../../sandbox/api/endpoint';
import { ordering } from '../../sandbox/api/orders/ordering';
import { pay } from '../../sandbox/api/orders/payments';
import { userIdOf } from '../../sandbox/school/people';
import type { World } from '../../sandbox/world';

/** Looks after the student, and may create orders. */
export const CONSULTANT = 11;

/** 24 hours of English at 8.8折, ordered for a child who had bought nothing; paid unless the parent is still to do so. */
export function buy(world: World, isPaid = true) {
  const { offers, students, orders, people } = world.school;
  const user = people[CONSULTANT - 1];
  const offer = offers.find(({ name }) => name === '英语一对一')!;
  const coupon = offer.coupons.find(({ type }) => type === CouponType.Discount)!;
  const [{ id, name, version }] = offer.cards;
  const student = students.find(
    ({ owner, grade, signedStatus }) =>
      owner === userIdOf(CONSULTANT) && offer.grades.includes(grade) && signedStatus === StuSignedType.unContract,
  )!;
  const body = {
    gradeId: student.grade,
    stuId: student.id,
    orders: [
      {
        id: offer.id,
        version: offer.version,
        name: offer.name,
        amount: 314266,
        discountId: coupon.id,
        discountVersion: coupon.version,
        periodCards: [{ id, name, version, period: 24 }],
      },
    ],
  };
  const call = { world, user, body, tenantId: 't1', orgId: 't1-o-2' } as Partial<Call> as Call;
  const { successResult } = ordering['POST api/commodity/orders'](call) as OrderReply;
  const order = orders.find((one) => one.id === successResult![0].id)!;
  if (isPaid) pay(world, order);
  return { order, student };
}
