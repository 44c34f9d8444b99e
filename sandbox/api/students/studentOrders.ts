import type { StudentOrderFilter } from '../../../app/services/students/MyStudentApi';
import type { OrderRecord } from '../../../app/services/orders/OrderRecord';
import { isBetween } from '../../../app/services/utils/days';
import { pageOf, type Call, type Endpoints } from '../endpoint';
import { dutyOf, studentOf } from './studentRights';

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
          (!status.length || status.includes(order.status)) &&
          isBetween(order.createdAt, startDate, endDate),
      )
      .sort((a, b) => direction * a.createdAt.localeCompare(b.createdAt))
      .map(({ studentId: _, ...order }): OrderRecord => ({
        ...order,
        avatar: student.avatar,
        stuName: student.name,
        duty: dutyOf(call, student),
      }));
    return pageOf(rows, call.body);
  },
};
