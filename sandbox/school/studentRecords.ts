import { StuSignedType } from '../../app/services/crm/StudentRecord';
import type { Student } from './students';

/** How much a student has of one kind of record: a tab of their detail shows four at most. */
const AMOUNTS = [0, 12, 4, 3];

/** For every record of every student who has signed, the newest first. Another `shift` gives the same students other amounts. */
export const eachStudentRecord = <Row>(students: Student[], shift: number, create: (student: Student, index: number) => Row) =>
  students
    .filter(({ signedStatus }) => signedStatus !== StuSignedType.unContract)
    .flatMap((student, place) => Array.from({ length: AMOUNTS[(place + shift) % AMOUNTS.length] }, (_, index) => create(student, index)));
