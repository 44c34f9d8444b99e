import dayjs from 'dayjs';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';

/** A child in a lesson, and the period card that pays for it. */
export interface LessonPlace {
  studentId: string;
  cardId: string;
}

/** One meeting of a class group. */
export interface Lesson {
  id: string;
  groupId: string;
  tenantId: string;
  teacherId?: string;
  /** As "2027-01-06". */
  day: string;
  /** The slots that it takes, one after the other. */
  sequences: number[];
  children: LessonPlace[];
  /** Hours that each child pays. */
  hours: number;
  /** User id of the person who planned it. */
  scheduledBy: string;
  /** What somebody has made of it. Without it the day alone tells the state. */
  outcome?: CourseStatus;
}

const { ScheduledClass, WaitClass, EndedClass, AbnormalEndedClass, AbnormalWaitEndClass, LeaveClass } = CourseStatus;

/** These stay, whatever day it is. */
const SETTLED = new Set([EndedClass, AbnormalEndedClass, AbnormalWaitEndClass, LeaveClass]);

/** Returns the function that gives the present state of a lesson. It works out the time only once for many lessons. */
export function lessonStates(now = dayjs()) {
  const today = now.format('YYYY-MM-DD');
  const yesterday = now.subtract(1, 'day').format('YYYY-MM-DD');
  return ({ day, outcome }: Lesson) => {
    if (outcome && SETTLED.has(outcome)) return outcome;
    if (day > today) return ScheduledClass;
    if (day === today) return outcome ?? WaitClass;
    return day === yesterday ? CourseStatus.Abnormal : CourseStatus.AbnormalWaitEndClassLongTime;
  };
}

/** Only these can be deleted. */
export const isDeletable = (status: CourseStatus) => status === ScheduledClass || status === WaitClass;

/** Lessons in these states have taken their hours, or will never take them. */
const CLOSED = new Set([...SETTLED, CourseStatus.AbnormalWaitEndClassLongTime]);

/** Hours that the lessons ahead will take from each period card. */
export function plannedHours(lessons: Lesson[]) {
  const statusOf = lessonStates();
  const hours = new Map<string, number>();
  for (const lesson of lessons)
    if (!CLOSED.has(statusOf(lesson))) for (const { cardId } of lesson.children) hours.set(cardId, (hours.get(cardId) ?? 0) + lesson.hours);
  return hours;
}
