import dayjs from 'dayjs';
import type { ScheduleDetailRecord } from '../../../app/screens/timetables/scheduling/api';
import { plansLessons } from '../../school/timetables/functions';
import type { ClassGroup } from '../../school/timetables/groups';
import { isDeletable, type Lesson, lessonStates } from '../../school/timetables/lessons';
import { plan, unitsOf } from '../../school/timetables/planning';
import { slotsInARow } from '../../school/timetables/slots';
import { tellOfLesson } from '../../workNotices/lessons';
import { tellOfGroup } from '../../workNotices/timetables';
import type { Call, Endpoints } from '../endpoint';
import { ownPost } from '../visibility';
import { dayOf, dayRange, refuse, repeatedDays, requirePost } from './access';
import { groupOf, groupsOf } from './groups';
import { detailOf, lessonOf } from './lessonDetails';

const MOST_WEEKS = 25;

let made = 0;

const isSame = (one: Lesson, other: Lesson) =>
  one.groupId === other.groupId && one.teacherId === other.teacherId && one.day === other.day && one.sequences[0] === other.sequences[0];

function enter(call: Call, group: ClassGroup, lessons: Lesson[]) {
  const reason = plan(call.world.school, group, lessons);
  if (reason) throw refuse(reason);
  for (const lesson of lessons) if (lesson.day === dayOf(undefined)) tellOfLesson(call, 'added', lesson);
}

function schedule(call: Call<{ studentGroupId: string; teacherId: string; date: string; sequence: number }>) {
  requirePost(call, plansLessons);
  const { studentGroupId, teacherId, date, sequence } = call.body;
  const group = groupOf(call, studentGroupId);
  if (!group.teachers.includes(teacherId)) throw refuse('该教师未关联此班组');
  if (!group.members.length) throw refuse('该班组没有学员');
  const { scheduleUnit, consumeUnit } = unitsOf(call.world.school, group);
  const sequences = slotsInARow(group.tenantId, sequence, scheduleUnit);
  if (!sequences) throw refuse(`每次排课需要连续${scheduleUnit}个时段`);
  enter(call, group, [
    {
      ...{ id: `lesson-new-${++made}`, groupId: group.id, tenantId: group.tenantId, teacherId, sequences },
      day: dayOf(date),
      children: group.members.map((member) => ({ ...member })),
      hours: consumeUnit,
      scheduledBy: call.user.userId,
    },
  ]);
}

/** A request that comes again finds its lessons there, and adds nothing. */
function repeat(call: Call<{ id: string; weekTotal: string; weekStatus: string }>) {
  requirePost(call, plansLessons);
  const lesson = lessonOf(call, call.body.id);
  const group = groupOf(call, lesson.groupId);
  const { lessons } = call.world.school.timetable;
  const copies = repeatedDays(lesson.day, call.body, MOST_WEEKS).map((day): Lesson => {
    const { outcome: _, ...rest } = lesson;
    return {
      ...rest,
      ...{ id: `lesson-new-${++made}`, day, scheduledBy: call.user.userId },
      children: group.members.map((member) => ({ ...member })),
    };
  });
  enter(
    call,
    group,
    copies.filter((copy) => !lessons.some((other) => isSame(copy, other))),
  );
}

/** The leader of a class group hears when nothing is planned for it any more. */
function removeLessons(call: Call, group: ClassGroup, removed: Set<Lesson>) {
  const { timetable } = call.world.school;
  timetable.lessons = timetable.lessons.filter((lesson) => !removed.has(lesson));
  const today = dayOf(undefined);
  const hasLessons = timetable.lessons.some(({ groupId, day }) => groupId === group.id && day >= today);
  if (removed.size && !hasLessons) tellOfGroup(call.world, group);
}

/** Lessons of class groups are put into their teachers' weeks, and taken out again. */
export const scheduling: Endpoints = {
  'POST api/timetable/schedule': schedule,

  'GET api/timetable/schedule'(call: Call<unknown, { id: string }>): Omit<ScheduleDetailRecord, 'scheduleId' | 'teacherId'> {
    const lesson = lessonOf(call, call.query.id);
    const { scheduleId: _, status, ...detail } = detailOf(call, lesson);
    // A teacher's week also has lessons of other campuses.
    const mayPlan = plansLessons(ownPost(call)) && groupsOf(call).some(({ id }) => id === lesson.groupId);
    return { ...detail, date: lesson.day, visibleBtn: mayPlan, visibleDelBtn: mayPlan && isDeletable(status) };
  },

  'DELETE api/timetable/schedule'(call: Call<unknown, { id: string }>) {
    requirePost(call, plansLessons);
    const lesson = lessonOf(call, call.query.id);
    if (!isDeletable(lessonStates()(lesson))) throw refuse('只能删除已排课或待上课的课程');
    removeLessons(call, groupOf(call, lesson.groupId), new Set([lesson]));
    tellOfLesson(call, 'deleted', lesson);
  },

  'POST api/timetable/schedule/batch': repeat,

  /** Deletes the lessons of the same class group, weekday and slot, but none that has begun. */
  'DELETE api/timetable/schedule/batch'(call: Call<unknown, { id: string; startDate: string; endDate: string }>) {
    requirePost(call, plansLessons);
    const lesson = lessonOf(call, call.query.id);
    const isInRange = dayRange(call.query);
    const statusOf = lessonStates();
    const weekday = dayjs(lesson.day).day();
    const found = call.world.school.timetable.lessons.filter(
      (other) =>
        isSame({ ...lesson, day: other.day }, other) &&
        isInRange(other.day) &&
        dayjs(other.day).day() === weekday &&
        isDeletable(statusOf(other)),
    );
    removeLessons(call, groupOf(call, lesson.groupId), new Set(found));
    if (found.length) tellOfLesson(call, 'batchDeleted', found[0]);
  },
};
