import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { BUSY_FAMILY } from '../parents/history';
import type { Student } from './students';

/** How much a student has of one kind of record: a tab of their detail shows four at most. */
const AMOUNTS = [0, 12, 4, 3];
export const amountOf = (place: number) => AMOUNTS[place % AMOUNTS.length];

const MANY = 600;

/** Calls `create` for each record that a signed student is to have. Index 0 is the newest one; `shift` varies how many there are. */
export const eachStudentRecord = <Row>(students: Student[], shift: number, create: (student: Student, index: number) => Row) =>
  students
    .filter(({ signedStatus }) => signedStatus !== StuSignedType.unContract)
    .flatMap((student, place) => {
      const length = student.familyId === BUSY_FAMILY ? MANY : amountOf(place + shift);
      return Array.from({ length }, (_, index) => create(student, index));
    });
