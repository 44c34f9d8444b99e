import dayjs from 'dayjs';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import type { ScheduleDay, ScheduleSlot, SlotRule } from '../../../app/services/timetables/WeekRecord';
import { weekStart } from '../../../app/services/timetables/weeks';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { isOwn, type Rule } from '../../school/timetables/rules';
import { slotsOf } from '../../school/timetables/slots';
import type { Call } from '../endpoint';
import { dayOf } from './access';

const unlessEmpty = (names: string[]) => (names.length ? names : undefined);

const toSlotRule = ({ id, status, grades, subjects, ranges }: Rule): SlotRule => ({
  id,
  status,
  grades: unlessEmpty(grades),
  subjects: unlessEmpty(subjects),
  personCounts: unlessEmpty(ranges.map(({ personMin, personMax }) => `${personMin}-${personMax}人`)),
});

interface WeekOwner {
  /** Without a date it is the current week. */
  date?: string;
  holds: (lesson: Lesson) => boolean;
  /** A teacher's week has the rules of the slots, too. */
  teacherId?: string;
}

/** A week timetable; an institution without one answers with no days. */
export function weekOf({ world, user, tenantId }: Call, { date, holds, teacherId }: WeekOwner): ScheduleDay[] {
  const slots = slotsOf(tenantId);
  if (!slots.length) return [];
  const { groups, lessons, rules } = world.school.timetable;
  const monday = weekStart(date);
  const days = Array.from({ length: 7 }, (_, index) => dayOf(dayjs(monday).add(index, 'day')));
  const inWeek = new Set(days);
  const statusOf = lessonStates();
  const taken = new Map<string, Partial<ScheduleSlot>>();
  for (const rule of rules) {
    if (rule.teacherId !== teacherId || rule.tenantId !== tenantId || !inWeek.has(rule.day)) continue;
    taken.set(`${rule.day} ${rule.sequence}`, { rule: toSlotRule(rule), visibleBtn: !isOwn(rule) || user.userId === teacherId });
  }
  for (const lesson of lessons) {
    if (lesson.tenantId !== tenantId || !inWeek.has(lesson.day) || !holds(lesson)) continue;
    const { id: scheduleId, groupId, sequences } = lesson;
    const { name } = groups.find(({ id }) => id === groupId)!;
    const status = statusOf(lesson) === CourseStatus.LeaveClass ? 1 : 0;
    const group = { id: groupId, scheduleId, name, status, length: sequences.length };
    for (const sequence of sequences) {
      const place = `${lesson.day} ${sequence}`;
      taken.set(place, { ...taken.get(place), group });
    }
  }
  return days.map((day) => ({
    date: day,
    info: slots.map((slot) => ({ id: `${day}-${slot.sequence}`, ...slot, ...taken.get(`${day} ${slot.sequence}`) })),
  }));
}
