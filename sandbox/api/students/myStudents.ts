import type { MyStudentFilter } from '../../../app/services/students/MyStudentApi';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { isBetween } from '../../../app/services/utils/days';
import type { Student } from '../../school/students/students';
import { type Call, type Endpoints, pageOf } from '../endpoint';
import { dutyOf, isAmong, studentsOf, toStudentRecord } from './studentRights';

type ListCall = Call<MyStudentFilter & { page: number; size: number }>;

/** The time by which students of each state are filtered and sorted. */
const since: Record<StuSignedType, (student: Student) => string | undefined> = {
  [StuSignedType.unContract]: ({ createdAt }) => createdAt,
  [StuSignedType.contract]: ({ signedAt }) => signedAt,
  [StuSignedType.graduate]: ({ classEndingAt }) => classEndingAt,
};

/** In the order of `myDuty`, whose ids count from 1. */
export function dutyIds(call: Call, student: Student) {
  const { familyOwner, studentOwner, groupOwner, teacher } = dutyOf(call, student);
  return [familyOwner, studentOwner, groupOwner, teacher].flatMap((isHeld, index) => (isHeld ? [index + 1] : []));
}

/** The students whom the caller looks after or teaches. */
export const myStudents: Endpoints = {
  'POST api/my/student/list'(call: ListCall) {
    const { signedStatus, name = '', duties = [], startDate, endDate } = call.body;
    const timeOf = since[signedStatus];
    const isInTime = (student: Student) =>
      (!startDate && !endDate) || (!!timeOf(student) && isBetween(timeOf(student), startDate, endDate));
    const rows = [...studentsOf(call).values()].filter((student) => {
      if (student.signedStatus !== signedStatus) return false;
      const held = dutyIds(call, student);
      return (
        held.length > 0 &&
        (!duties.length || duties.some((id) => held.includes(id))) &&
        (student.name.includes(name) || student.school.includes(name)) &&
        isAmong(student, call.body) &&
        isInTime(student)
      );
    });
    rows.sort((one, other) => (timeOf(other) ?? '').localeCompare(timeOf(one) ?? ''));
    const { total, data } = pageOf(rows, call.body);
    return { total, data: data.map((student) => toStudentRecord(call, student)) };
  },
};
