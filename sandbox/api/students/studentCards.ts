import type { StudentCallFilter } from '../../../app/services/students/MyStudentApi';
import type { PhoneCallRecord } from '../../../app/services/calls/PhoneCallRecord';
import { isBetween } from '../../../app/services/utils/days';
import { pageOf, type Call, type Endpoints, type Place } from '../endpoint';
import { hasDuty, studentOf } from './studentRights';

function callsOf(call: Call, { studentId, startDate, endDate, operator = '', ...place }: StudentCallFilter & Place) {
  const student = studentOf(call, studentId);
  const { people, phoneCalls } = call.world.school;
  const canOperation = hasDuty(call, student);
  const names = new Map(people.map(({ userId, name }) => [userId, name]));
  const records = phoneCalls
    .filter(
      (entry) =>
        entry.studentId === student.id && names.get(entry.userId)!.includes(operator) && isBetween(entry.createdAt, startDate, endDate),
    )
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map(({ id, userId, phone, callee, createdAt, seconds }): PhoneCallRecord => ({
      id,
      toPhone: phone,
      callee,
      createdAt,
      operator: names.get(userId),
      userId,
      duration: seconds,
      canOperation,
    }));
  return pageOf(records, place);
}

/** What stands beside a student's basics in their detail: calls. */
export const studentCards: Endpoints = {
  'GET api/my/student/user-contact/list': (call: Call<unknown, StudentCallFilter & Place>) => callsOf(call, call.query),

  'POST api-hz/call/getCallRecordByStudent'(call: Call<StudentCallFilter & { pageNum: number; pageSize: number }>) {
    const { pageNum: page, pageSize: size, ...filter } = call.body;
    return callsOf(call, { ...filter, page, size });
  },
};
