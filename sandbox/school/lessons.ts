import dayjs from 'dayjs';
import type { Lesson } from '../../app/services/crm/CourseSearchApi';
import { StuSignedType } from '../../app/services/crm/StudentRecord';
import { eachStudentRecord } from './studentRecords';
import type { Student } from './students';

/** A student's place in a lesson. */
export interface StudentLesson extends Lesson {
  studentId: string;
}

const SUBJECTS = ['数学', '英语', '语文', '物理'];

const clock = (hour: number, minute: string) => `${String(hour).padStart(2, '0')}:${minute}`;

/** Those of today, hour by hour. */
export const createLessons = (students: Student[], today = dayjs().format('YYYY-MM-DD')): StudentLesson[] =>
  eachStudentRecord(
    students.filter(({ signedStatus }) => signedStatus !== StuSignedType.graduate),
    2,
    ({ id }, index) => ({
      studentId: id,
      localDate: today,
      startTime: clock(8 + index, '00'),
      endTime: clock(8 + index, '45'),
      subject: SUBJECTS[index % SUBJECTS.length],
    }),
  );
