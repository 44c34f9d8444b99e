import type { PeriodCardRecord } from '../../app/services/crm/PeriodCardRecord';
import { StuSignedType } from '../../app/services/crm/StudentRecord';
import { dayAt } from './parentRecords/history';
import { eachStudentRecord } from './studentRecords';
import type { Student } from './students';

/** Lesson hours that were bought for a student. */
export interface PeriodCard extends PeriodCardRecord {
  studentId: string;
  /** 1 in use, 2 closed. */
  status: 1 | 2;
  createdAt: string;
}

const COURSES = [
  ['数学同步提高班', '数学'],
  ['英语一对一', '英语'],
  ['语文阅读写作精品小班（含假期集训营）', '语文'],
  ['物理竞赛班', '物理'],
];

/** Nothing is left for those who have finished. One card in three waits for its class. */
export const createPeriodCards = (students: Student[]): PeriodCard[] =>
  eachStudentRecord(students, 0, ({ id, signedStatus }, index) => {
    const isOver = signedStatus === StuSignedType.graduate;
    const [name, subject] = COURSES[index % COURSES.length];
    return {
      id: `card-${id}-${index + 1}`,
      studentId: id,
      name,
      subject,
      residuePeriod: isOver ? 0 : 4 + ((index * 7) % 40),
      enableScheduling: isOver || index % 3 === 1 ? 0 : 1,
      status: isOver ? 2 : 1,
      createdAt: dayAt(-3 - index * 20, 15),
    };
  });
