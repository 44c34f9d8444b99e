import { OrderStatus } from '../../../app/services/crm/OrderRecord';
import type { Family } from '../families';
import type { Student } from '../students';
import { dayAt, eachRecord } from './history';

/** What a parent buys for a child. */
export interface Order {
  id: string;
  studentId: string;
  ordersName: string;
  status: OrderStatus;
  createdAt: string;
}

const COURSES = ['数学同步提高班', '英语一对一', '语文阅读写作班', '物理竞赛班', '暑期全科衔接营'];

/** Whoever has signed has paid at least once. */
const SIGNED = [5, 3, 4, 8, 6, 7, 1, 2] satisfies OrderStatus[];
const NOT_SIGNED = [3, 1, 8, 2] satisfies OrderStatus[];

export const createOrders = (families: Family[], students: Student[]): Order[] =>
  eachRecord(families, ({ id, signedStatus }, index) => {
    const children = students.filter(({ familyId }) => familyId === id);
    const statuses = signedStatus ? SIGNED : NOT_SIGNED;
    if (!children.length) return [];
    return [
      {
        id: `order-${id}-${index + 1}`,
        studentId: children[index % children.length].id,
        ordersName: COURSES[index % COURSES.length],
        status: statuses[index % statuses.length],
        createdAt: dayAt(-1 - index * 6, 16),
      },
    ];
  });
