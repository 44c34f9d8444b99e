import dayjs from 'dayjs';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { LockStatus } from '../../../app/services/timetables/WeekRecord';
import { userIdOf } from '../people';
import { countOnCards } from './cardLessons';
import { type ClassGroup, createGroups, followGroups } from './groups';
import type { Lesson } from './lessons';
import { hoursLeft, isOutside, type PlannedSchool, unitsOf, whatIsInTheWay } from './planning';
import type { Rule } from './rules';
import { slotsInARow, slotsOf } from './slots';

const { EndedClass, AbnormalEndedClass, AbnormalWaitEndClass, LeaveClass, AttendingClass, WaitEndClass } = CourseStatus;

/** What has become of lessons in the past, in turns. One was never explained. */
const outcomes = [
  EndedClass,
  EndedClass,
  AbnormalEndedClass,
  EndedClass,
  AbnormalWaitEndClass,
  EndedClass,
  LeaveClass,
  undefined,
  EndedClass,
];
/** The states of today's first lessons, whatever the hour is. The later ones wait. */
const under = [EndedClass, WaitEndClass, AttendingClass];

const dayAfter = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

const WEEKS_BEFORE = 4;
const WEEKS_AHEAD = 3;

/** Finds a slot that is free in every week, and holds a lesson there each week. */
function holdWeekly(school: PlannedSchool, group: ClassGroup, index: number, shift: number) {
  const { lessons } = school.timetable;
  const { scheduleUnit, consumeUnit } = unitsOf(school, group);
  const slots = slotsOf(group.tenantId).length;
  const affordable = Math.floor(hoursLeft(school).ofGroup(group) / consumeUnit) - 1;
  const weeks = Array.from({ length: WEEKS_BEFORE + Math.max(0, Math.min(affordable, WEEKS_AHEAD)) }, (_, week) => week - WEEKS_BEFORE);

  for (let turn = 0; turn < slots; turn += 1) {
    const sequences = slotsInARow(group.tenantId, ((index * 3 + shift + turn) % slots) + 1, scheduleUnit);
    if (!sequences) continue;
    const planned = weeks.map((week): Lesson => ({
      id: `lesson-${index + 1}-${shift}-${week + WEEKS_BEFORE + 1}`,
      groupId: group.id,
      tenantId: group.tenantId,
      teacherId: group.teachers[0],
      day: dayAfter(((index + shift) % 7) + 7 * week),
      sequences,
      children: group.members.map((member) => ({ ...member })),
      hours: consumeUnit,
      scheduledBy: group.owner,
    }));
    if (planned.some((lesson) => whatIsInTheWay(school, group, lesson))) continue;
    const today = dayAfter(0);
    const yesterday = dayAfter(-1);
    for (const lesson of planned.filter((one) => !isOutside(group, one))) {
      const place = lessons.length;
      if (lesson.day < yesterday) lesson.outcome = outcomes[place % outcomes.length];
      // A lesson that still waits for its explanation needs hours to pay for it.
      if (lesson.day === yesterday && (index % 2 || affordable < 0)) lesson.outcome = EndedClass;
      if (lesson.day > today && place % 17 === 4) lesson.outcome = LeaveClass;
      lessons.push(lesson);
    }
    return;
  }
}

/** Every kind of rule, set by the teachers themselves or by the people who run the campus. */
const ruleKinds: Pick<Rule, 'status' | 'grades' | 'subjects' | 'ranges'>[] = [
  { status: LockStatus.lock, grades: [], subjects: [], ranges: [] },
  { status: LockStatus.unLock, grades: ['三年级', '四年级'], subjects: [], ranges: [] },
  { status: LockStatus.unLock, grades: [], subjects: ['数学', '物理'], ranges: [] },
  { status: LockStatus.unLock, grades: [], subjects: [], ranges: [{ personMin: 1, personMax: 3 }] },
  { status: LockStatus.unLock, grades: ['九年级'], subjects: ['英语'], ranges: [{ personMin: 2, personMax: 6 }] },
];

const RULED = [1, 4, 5, 6, 7, 9, 17].map(userIdOf);
const MANAGER = userIdOf(3);

function createRules({ lessons }: { lessons: Lesson[] }): Rule[] {
  const taken = new Set(lessons.flatMap(({ teacherId, day, sequences }) => sequences.map((sequence) => `${teacherId} ${day} ${sequence}`)));
  return RULED.flatMap((teacherId, teacher) =>
    ruleKinds.flatMap((kind, index) => {
      const day = dayAfter(index * 2 - 1);
      const sequence = ((teacher + index * 2) % 10) + 1;
      if (taken.has(`${teacherId} ${day} ${sequence}`)) return [];
      const setBy = index % 2 ? teacherId : MANAGER;
      return [{ ...kind, id: `rule-${teacher + 1}-${index + 1}`, tenantId: 't1', teacherId, day, sequence, setBy }];
    }),
  );
}

/** The one timetable of all institutions: class groups, what slots are set aside for, and lessons around today. */
export function createTimetable(parts: Omit<PlannedSchool, 'timetable'>) {
  const groups = createGroups(parts.students, parts.periodCards);
  followGroups(parts.students, groups);
  const school: PlannedSchool = { ...parts, timetable: { groups, rules: [], lessons: [] } };
  // Each class group meets twice a week.
  for (const shift of [0, 3]) groups.forEach((group, index) => group.teachers.length && holdWeekly(school, group, index, shift));
  const today = school.timetable.lessons.filter(({ day }) => day === dayAfter(0));
  today.sort((one, other) => one.sequences[0] - other.sequences[0]);
  under.forEach((outcome, place) => Object.assign(today[place] ?? {}, { outcome }));
  school.timetable.rules.push(...createRules(school.timetable));
  countOnCards(school);
  return school.timetable;
}
