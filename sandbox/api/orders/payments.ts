import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import type { Order } from '../../school/orders';
import type { CardPlan } from '../../school/orders/catalogue';
import { payableOf, settle } from '../../school/orders/moves';
import { tellOfOrder } from '../../workNotices/orders';
import { tellOfStudents } from '../../workNotices/students';
import type { World } from '../../world';
import type { Call } from '../endpoint';
import { recordStudentChange } from '../students/studentRights';
import { countWork } from '../tasks/progress';

const now = () => new Date().toISOString();

const studentOfOrder = ({ school }: World, { studentId }: Order) => school.students.find(({ id }) => id === studentId)!;

/** Changes that nobody makes by hand are recorded under the name of the person who made the order. */
const makerOf = (world: World, { createdBy }: Order) => ({ world, user: world.school.people.find(({ userId }) => userId === createdBy)! });

/** Frees a place in each of these classes for somebody else. */
export function freePlaces(plans: CardPlan[]) {
  for (const plan of plans) if (plan.seats !== undefined) plan.seats += 1;
}

function end(order: Order, status: OrderStatus, reason: string) {
  Object.assign(order, { status, reason, endedAt: now() });
  freePlaces(order.lines.map(({ plan }) => plan));
}

export function cancel(call: Call, order: Order, reason: string) {
  end(order, OrderStatus.cancelled, reason);
  order.endedBy = call.user.userId;
  recordStudentChange(call, order.studentId, '取消订单', { description: order.ordersName });
}

export const isUnpaid = ({ status }: Order) =>
  [OrderStatus.awaitingPayment, OrderStatus.awaitingBalance, OrderStatus.awaitingDeposit].includes(status);

/** The parent let the time for paying run out. */
export function lapse(world: World, order: Order) {
  end(order, OrderStatus.closed, '超过付款期限，系统自动关闭');
  recordStudentChange(makerOf(world, order), order.studentId, '订单关闭', { description: order.ordersName });
  tellOfOrder(world, 'closed', order, studentOfOrder(world, order));
}

/** With the first paid order the family signs. */
function sign(world: World, order: Order) {
  const student = studentOfOrder(world, order);
  const isFirst = student.signedStatus === StuSignedType.unContract;
  if (isFirst) Object.assign(student, { signedAt: now() });
  Object.assign(student, { signedStatus: StuSignedType.contract, classEndingAt: undefined });
  world.school.families.find(({ id }) => id === student.familyId)!.signedStatus = 1;

  const maker = makerOf(world, order);
  recordStudentChange(maker, student.id, isFirst ? '新签' : '续费', { description: order.ordersName });
  if (!student.owner) return;
  for (const event of [isFirst ? '签约' : '续费', '增加课时卡'] as const)
    tellOfStudents(world, event, student.owner, maker.user.name, [student]);
}

/** A student's first order is the one that was paid first. */
export const signedTypeOf = ({ school }: World, { studentId }: Pick<Order, 'studentId'>) =>
  school.orders.some((order) => order.studentId === studentId && order.paidAt) ? 2 : 1;

/** The parent pays what is due next: the deposit, or all the rest. */
export function pay(world: World, order: Order) {
  if (order.subscription && !order.depositPaidAt)
    return void Object.assign(order, { status: OrderStatus.awaitingBalance, depositPaidAt: now() });
  order.signedType = signedTypeOf(world, order);
  settle(world.school.periodCards, order);
  sign(world, order);
  if (order.signedType === 1) {
    countWork(world, order.createdBy, '新签订单');
    countWork(world, order.createdBy, '订单金额', payableOf(order));
  }
  tellOfOrder(world, 'paid', order, studentOfOrder(world, order));
}
