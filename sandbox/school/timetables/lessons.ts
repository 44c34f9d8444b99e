import dayjs from 'dayjs';
import type { Lesson } from '../../../app/services/timetables/CourseSearchApi';
import type { PeriodCard } from '../orders';
import { mayPlan } from '../orders/hours';
import { eachStudentRecord } from '../students/studentRecords';
import type { Student } from '../students/students';

/** A student's place in a lesson. */
export interface StudentLesson extends Lesson {
  studentId: string;
}

const clock = (hour: number, minute: string) => `${String(hour).padStart(2, '0')}:${minute}`;

/** Those of today, hour by hour, in the subjects that each student has cards for. */
export function createLessons(students: Student[], periodCards: PeriodCard[], today = dayjs().format('YYYY-MM-DD')): StudentLesson[] {
  const cardsOf = ({ id }: Student) => periodCards.filter((card) => card.studentId === id && mayPlan(card));
  return eachStudentRecord(
    students.filter((student) => cardsOf(student).length),
    3,
    (student, index) => {
      const cards = cardsOf(student);
      return {
        studentId: student.id,
        localDate: today,
        startTime: clock(8 + index, '00'),
        endTime: clock(8 + index, '45'),
        subject: cards[index % cards.length].plan.subject,
      };
    },
  );
}
