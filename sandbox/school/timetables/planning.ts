import dayjs from 'dayjs';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { LockStatus } from '../../../app/services/timetables/WeekRecord';
import { weekdayOf } from '../../../app/services/timetables/weeks';
import { grades } from '../grades';
import type { PeriodCard } from '../orders';
import { beginOf } from '../orders/hours';
import type { Person } from '../people';
import type { Student } from '../students/students';
import { toLessonCard } from './cards';
import type { ClassGroup } from './groups';
import { type Lesson, plannedHours } from './lessons';
import type { Rule } from './rules';
import { slotsOf } from './slots';

export interface Timetable {
  groups: ClassGroup[];
  rules: Rule[];
  lessons: Lesson[];
}

/** What a school knows that decides about its lessons. */
export interface PlannedSchool {
  people: Person[];
  students: Student[];
  periodCards: PeriodCard[];
  timetable: Timetable;
}

/** From the beginning of a lesson's first slot to the end of its last one. */
export function timeOf({ tenantId, sequences }: Pick<Lesson, 'tenantId' | 'sequences'>) {
  const slots = slotsOf(tenantId);
  return { startTime: slots[sequences[0] - 1].startTime, endTime: slots[sequences.at(-1)! - 1].endTime };
}

/** Nobody can be in two places, also not in two campuses or institutions. While a lesson is on leave, somebody else can teach its children. */
function whoIsBusy({ people, students, timetable }: PlannedSchool, plan: Lesson) {
  const { startTime, endTime } = timeOf(plan);
  const children = new Set(plan.children.map(({ studentId }) => studentId));
  for (const lesson of timetable.lessons) {
    if (lesson.day !== plan.day) continue;
    const isOnLeave = lesson.outcome === CourseStatus.LeaveClass;
    const busy = lesson.children.find(({ studentId }) => !isOnLeave && children.has(studentId));
    const isTeacher = !!plan.teacherId && lesson.teacherId === plan.teacherId;
    if (!busy && !isTeacher) continue;
    const other = timeOf(lesson);
    if (other.startTime >= endTime || startTime >= other.endTime) continue;
    if (isTeacher) return `教师${people.find(({ userId }) => userId === plan.teacherId)!.name}`;
    return `学员${students.find(({ id }) => id === busy!.studentId)!.name}`;
  }
  return undefined;
}

/** Why the rules of a teacher's slots keep a class group out. */
function whatRuleSays({ students, timetable }: PlannedSchool, { teacherId, tenantId, day, sequences, children }: Lesson, subject: string) {
  for (const rule of timetable.rules) {
    if (rule.teacherId !== teacherId || rule.day !== day || rule.tenantId !== tenantId || !sequences.includes(rule.sequence)) continue;
    if (rule.status === LockStatus.lock) return '该时段已锁定';
    if (rule.subjects.length && !rule.subjects.includes(subject)) return `该时段只能排${rule.subjects.join('、')}课`;
    const size = children.length;
    if (rule.ranges.length && !rule.ranges.some(({ personMin, personMax }) => size >= personMin && size <= personMax))
      return '该时段的班组人数范围不符';
    if (rule.grades.length && size === 1) {
      const { grade } = students.find(({ id }) => id === children[0].studentId)!;
      if (!rule.grades.includes(grades.find(({ id }) => id === grade)?.value ?? '')) return `该时段只能排${rule.grades.join('、')}的学员`;
    }
  }
  return undefined;
}

/** Why a lesson cannot be held then, whatever it costs. */
export function whatIsInTheWay(school: PlannedSchool, group: ClassGroup, plan: Lesson) {
  const busy = whoIsBusy(school, plan);
  if (busy) return `${busy}该时段已有课程`;
  return whatRuleSays(school, plan, group.subject);
}

function isPast({ day, ...lesson }: Lesson) {
  const now = dayjs();
  const today = now.format('YYYY-MM-DD');
  return day < today || (day === today && timeOf(lesson).startTime <= now.format('HH:mm'));
}

/** Whether a class group may not have lessons on that day. */
export const isOutside = ({ scheduleDateStart: start, scheduleDateEnd: end }: ClassGroup, { day }: Lesson) =>
  (!!start && day < start) || (!!end && day > end);

/** Whether some child's hours cannot be used on that day. */
const isUnpaid = ({ periodCards }: PlannedSchool, { children, day }: Lesson) =>
  periodCards.some((card) => {
    if (!children.some(({ cardId }) => cardId === card.id)) return false;
    const [first, last] = [beginOf(card, card.plan), card.schedulingEnd].map((time) => dayjs(time).format('YYYY-MM-DD'));
    return day < first || day > last;
  });

/** Hours that each class group can still plan: what its poorest card has left after all planned lessons. */
export function hoursLeft({ periodCards, timetable }: PlannedSchool) {
  const planned = plannedHours(timetable.lessons);
  const left = new Map(periodCards.map(toLessonCard).map((card) => [card.id, card.left - (planned.get(card.id) ?? 0)]));
  const ofCard = (cardId: string) => Math.max(0, left.get(cardId) ?? 0);
  return { ofCard, ofGroup: ({ members }: ClassGroup) => (members.length ? Math.min(...members.map(({ cardId }) => ofCard(cardId))) : 0) };
}

/** What one lesson of a class group takes: slots in a row, and hours of each child. */
export function unitsOf({ periodCards }: PlannedSchool, { members }: ClassGroup) {
  const card = periodCards.find(({ id }) => id === members[0]?.cardId);
  return card ? toLessonCard(card) : { scheduleUnit: 1, consumeUnit: 1 };
}

/** Enters all of the lessons, or none of them and says why. They belong to one class group. */
export function plan(school: PlannedSchool, group: ClassGroup, lessons: Lesson[]) {
  for (const lesson of lessons) {
    const reason = isPast(lesson)
      ? '该时段已过'
      : isOutside(group, lesson)
        ? '该时段不在班组的排课有效期内'
        : isUnpaid(school, lesson)
          ? '该时段不在学员课时卡的有效期内'
          : whatIsInTheWay(school, group, lesson);
    if (reason) return lessons.length > 1 ? `${dayjs(lesson.day).format('MM/DD')} ${weekdayOf(lesson.day)}：${reason}` : reason;
  }
  const cost = lessons.reduce((total, { hours }) => total + hours, 0);
  const left = hoursLeft(school).ofGroup(group);
  if (cost > left) return `班组剩余可排课时不足：需要${cost}课时，剩余${left}课时`;
  school.timetable.lessons.push(...lessons);
  return undefined;
}
