import type { StudentOrderFilter } from '../../../app/services/students/MyStudentApi';
import { isBetween } from '../../../app/services/utils/days';
import { statusOf } from '../../school/orders/hours';
import { type Call, type Endpoints, pageOf } from '../endpoint';
import { toOrderRecord } from '../orders/rights';
import { studentOf } from './studentRights';

/** The orders of one student, whoever looks after them. */
export const studentOrders: Endpoints = {
  'POST api/my/student/orders/list'(call: Call<StudentOrderFilter & { page: number; size: number }>) {
    const { id, orderBy, name = '', stuName = '', status = [], startDate, endDate } = call.body;
    const student = studentOf(call, id);
    const direction = orderBy === 'DESC' ? -1 : 1;
    const rows = call.world.school.orders
      .filter(
        (order) =>
          order.studentId === student.id &&
          (order.ordersName.includes(name) || (!!stuName && student.name.includes(stuName))) &&
          (!status.length || status.includes(statusOf(order))) &&
          isBetween(order.createdAt, startDate, endDate),
      )
      .sort((a, b) => direction * a.createdAt.localeCompare(b.createdAt))
      .map((order) => toOrderRecord(call, order, student));
    return pageOf(rows, call.body);
  },
};
