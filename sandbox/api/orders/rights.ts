import type { OrderRecord } from '../../../app/services/orders/OrderRecord';
import type { Order, PeriodCard } from '../../school/orders';
import { statusOf } from '../../school/orders/hours';
import type { Student } from '../../school/students/students';
import { type Call, Refused } from '../endpoint';
import { dutyIds } from '../students/myStudents';
import { dutyOf, ownStudent, studentOf, studentsOf } from '../students/studentRights';

/** An order of a student whom the caller may see. */
export function orderOf(call: Call, id: string) {
  const order = call.world.school.orders.find((one) => one.id === id);
  if (!order) throw new Refused('该订单不存在');
  return { order, student: studentOf(call, order.studentId) };
}

/** An order that the caller may change. */
export function ownOrder(call: Call, id: string) {
  const found = orderOf(call, id);
  ownStudent(call, found.student.id);
  return found;
}

export function cardOf(call: Call, id: string) {
  const card = call.world.school.periodCards.find((one) => one.id === id);
  if (!card) throw new Refused('该课时卡不存在');
  return { card, student: studentOf(call, card.studentId) };
}

/** Hours that one order or one transfer brought onto a card. */
export function stockOf(call: Call, id: string) {
  const stock = call.world.school.periodCards.flatMap((card) => card.stock).find((one) => one.id === id);
  if (!stock) throw new Refused('该库存课时不存在');
  return { stock, student: studentOf(call, stock.card.studentId) };
}

/** The students whom the caller looks after or teaches, with some duty among those asked for. */
export function studentsInCare(call: Call, duties: number[] = []) {
  const own = [...studentsOf(call).values()].filter((student) => {
    const held = dutyIds(call, student);
    return held.length > 0 && (!duties.length || duties.some((id) => held.includes(id)));
  });
  return new Map(own.map((student) => [student.id, student]));
}

/** The rows that belong to these students, each with its student. */
export const withStudents = <Row extends Order | PeriodCard>(rows: Row[], students: Map<string, Student>) =>
  rows.flatMap((row) => {
    const student = students.get(row.studentId);
    return student ? [{ row, student }] : [];
  });

/** An order as the lists show it. */
export const toOrderRecord = (call: Call, order: Order, student: Student): OrderRecord => ({
  id: order.id,
  status: statusOf(order),
  avatar: student.avatar,
  stuName: student.name,
  createdAt: order.createdAt,
  ordersName: order.ordersName,
  duty: dutyOf(call, student),
});
