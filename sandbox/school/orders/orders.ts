import dayjs from 'dayjs';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import type { Family } from '../parents/families';
import type { Student } from '../students/students';
import { countFor, dayAt } from '../parents/history';

/** What a parent buys for a child. */
export interface Order {
  id: string;
  studentId: string;
  ordersName: string;
  status: OrderStatus;
  createdAt: string;
}

/** What can be bought, with the subjects that each has lessons in. */
export const courses: Record<string, string[]> = {
  数学同步提高班: ['数学'],
  暑期全科衔接营: ['数学', '英语', '语文'],
  英语一对一: ['英语'],
  '语文阅读写作精品小班（含假期集训营）': ['语文'],
  物理竞赛班: ['物理'],
};
const names = Object.keys(courses);

/** The states of a student's first order, second order and so on. The first one is paid: with it the student signs. */
const SIGNED = [5, 6, 3, 4, 8, 7, 1, 2] satisfies OrderStatus[];
const NOT_SIGNED = [3, 1, 8, 2] satisfies OrderStatus[];

/** Buys again every week, and pays at once. */
const REGULAR = { family: 'f144', count: 12 };

/** The newest first. Whoever has finished bought nothing in their last weeks. */
function ordersOf({ id, signedAt, classEndingAt }: Student, family: Family) {
  const isRegular = family.id === REGULAR.family;
  const statuses = isRegular ? SIGNED.slice(0, 1) : signedAt ? SIGNED : NOT_SIGNED;
  const count = isRegular ? REGULAR.count : Math.max(countFor(family), signedAt ? 1 : 0);
  const latest = classEndingAt ? 60 : 1;
  return Array.from({ length: count }, (_, index): Order => {
    const place = count - 1 - index;
    return {
      id: `order-${id}-${place + 1}`,
      studentId: id,
      ordersName: names[(place + Number(family.id.slice(1))) % names.length],
      status: statuses[place % statuses.length],
      createdAt: signedAt && !place ? dayjs(signedAt).subtract(1, 'hour').toISOString() : dayAt(-latest - index * 6, 16),
    };
  });
}

export const createOrders = (families: Family[], students: Student[]) =>
  families.flatMap((family) => students.filter(({ familyId }) => familyId === family.id).flatMap((student) => ordersOf(student, family)));
