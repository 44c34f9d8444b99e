import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import type { PeriodCardRecord } from '../../../app/services/orders/PeriodCardRecord';
import type { Order } from '../parents/parentRecords';
import { courses } from './orders';
import type { Student } from '../students/students';

/** Lesson hours that were bought for a student. */
export interface PeriodCard extends PeriodCardRecord {
  studentId: string;
  /** 1 in use, 2 closed. */
  status: 1 | 2;
  createdAt: string;
}

const { paid, awaitingRefund, refunded } = OrderStatus;

/** Each subject of a paid order has its card. Nothing is left after a refund, and for those who have finished. */
export const createPeriodCards = (students: Student[], orders: Order[]): PeriodCard[] => {
  const finished = new Set(students.filter(({ classEndingAt }) => classEndingAt).map(({ id }) => id));
  return orders
    .filter(({ status }) => [paid, awaitingRefund, refunded].includes(status))
    .flatMap(({ id, studentId, ordersName: name, status, createdAt }, index) => {
      const isOver = status === refunded || finished.has(studentId);
      return courses[name].map((subject, place) => ({
        id: `card-${id}-${place + 1}`,
        studentId,
        name,
        subject,
        residuePeriod: isOver ? 0 : 4 + (((index + place) * 7) % 40),
        enableScheduling: isOver || status === awaitingRefund ? 0 : 1,
        status: isOver ? 2 : 1,
        createdAt,
      }));
    });
};
