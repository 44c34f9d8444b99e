import dayjs from 'dayjs';
import type { Repetition, SlotRuleRequest } from '../../../app/screens/timetables/rules/api';
import { LockStatus } from '../../../app/services/timetables/WeekRecord';
import { plansLessons, runsCampus } from '../../school/timetables/functions';
import { isOwn, type Rule, type SizeRange } from '../../school/timetables/rules';
import { slotsOf } from '../../school/timetables/slots';
import type { Call, Endpoints } from '../endpoint';
import { dayOf, dayRange, refuse, repeatedDays, requirePost, requireTeacher } from './access';
import { weekOf } from './weeks';

type Week = Call<unknown, { date?: string; teacherId: string }>;
type RangeCall = Call<unknown, { id: string; startDate: string; endDate: string }>;

const MOST_WEEKS = 50;
const MOST_RANGES = 5;
const MOST_PEOPLE = 9999;

const isSameSlot = (one: Pick<Rule, 'tenantId' | 'teacherId' | 'day' | 'sequence'>, other: Rule) =>
  one.tenantId === other.tenantId && one.teacherId === other.teacherId && one.day === other.day && one.sequence === other.sequence;

const isWrong = ({ personMin, personMax }: SizeRange) =>
  !(Number.isInteger(personMin) && Number.isInteger(personMax) && personMin >= 1 && personMin <= personMax && personMax <= MOST_PEOPLE);

/** A rule that the caller may change. Rules that teachers have set for themselves are only theirs. */
function changeable(call: Call, id: string) {
  const { rules } = call.world.school.timetable;
  const rule = rules.find((one) => one.id === id && one.tenantId === call.tenantId);
  if (!rule) throw refuse('该预排不存在或已删除');
  const isOwner = rule.teacherId === call.user.userId;
  if (!isOwner) requirePost(call, runsCampus);
  if (isOwn(rule) && !isOwner) throw refuse('该时段由课表所属人设置，不能修改');
  return rule;
}

let made = 0;

function setRule(call: Call<SlotRuleRequest>, teacherId: string) {
  const { status, date, sequence, grades = [], subjects = [], studentGroup: ranges = [] } = call.body;
  const { tenantId, user } = call;
  const { rules } = call.world.school.timetable;
  const day = dayOf(date);
  const isLocked = status === LockStatus.lock;
  if (!slotsOf(tenantId).some((slot) => slot.sequence === sequence)) throw refuse('该时段不存在');
  if (day < dayOf(dayjs())) throw refuse('不能对今天之前的时间段设置属性');
  if (ranges.length > MOST_RANGES || ranges.some(isWrong)) throw refuse('班组人数范围有误');
  if (!isLocked && !grades.length && !subjects.length && !ranges.length) throw refuse('请设置时段属性');
  const rule: Rule = {
    ...{ id: `rule-new-${++made}`, tenantId, teacherId, day, sequence, setBy: user.userId },
    ...(isLocked ? { status, grades: [], subjects: [], ranges: [] } : { status: LockStatus.unLock, grades, subjects, ranges }),
  };
  if (rules.some((other) => isSameSlot(rule, other))) throw refuse('该时段已有预排设置');
  rules.push(rule);
}

function deleteRule(call: Call<unknown, { id: string }>) {
  const { rules } = call.world.school.timetable;
  rules.splice(rules.indexOf(changeable(call, call.query.id)), 1);
}

/** Slots that have a rule already keep it. */
function repeatRule(call: Call<Repetition>) {
  const { rules } = call.world.school.timetable;
  const rule = changeable(call, call.body.id);
  for (const day of repeatedDays(rule.day, call.body, MOST_WEEKS)) {
    const copy = { ...rule, id: `rule-new-${++made}`, day, setBy: call.user.userId };
    if (!rules.some((other) => isSameSlot(copy, other))) rules.push(copy);
  }
}

/** The rules of the same slot and weekday between two days, apart from those that the caller must leave. */
function rulesBetween(call: RangeCall) {
  const rule = changeable(call, call.query.id);
  const isInRange = dayRange(call.query);
  const weekday = dayjs(rule.day).day();
  const found = call.world.school.timetable.rules.filter(
    (other) => isSameSlot({ ...rule, day: other.day }, other) && isInRange(other.day) && dayjs(other.day).day() === weekday,
  );
  const isKept = (other: Rule) => isOwn(other) && other.teacherId !== call.user.userId;
  return { removed: new Set(found.filter((other) => !isKept(other))), hasKept: found.some(isKept) };
}

function deleteBetween(call: RangeCall) {
  const { timetable } = call.world.school;
  const { removed } = rulesBetween(call);
  timetable.rules = timetable.rules.filter((rule) => !removed.has(rule));
}

const teacherWeek = (call: Week, teacherId: string) =>
  weekOf(call, { date: call.query.date, teacherId, holds: (lesson) => lesson.teacherId === teacherId });

/** What the slots of teachers are set aside for, on one's own timetable (`my/`) and on others'. */
export const rules: Endpoints = {
  'GET api/timetable/teacher'(call: Week) {
    requireTeacher(call, call.query.teacherId);
    return teacherWeek(call, call.query.teacherId);
  },
  'GET api/timetable/teacher/my': (call: Week) => teacherWeek(call, call.user.userId),

  'POST api/timetable/rule'(call: Call<SlotRuleRequest>) {
    const teacherId = call.body.teacherId!;
    requirePost(call, runsCampus);
    requireTeacher(call, teacherId);
    setRule(call, teacherId);
  },
  'POST api/timetable/my/rule'(call: Call<SlotRuleRequest>) {
    requirePost(call, plansLessons);
    setRule(call, call.user.userId);
  },

  ...Object.fromEntries(
    ['timetable', 'timetable/my'].flatMap((path): [string, (call: any) => unknown][] => [
      [`DELETE api/${path}/rule`, deleteRule],
      [`POST api/${path}/rule/batch`, repeatRule],
      [`GET api/${path}/rule/skip`, (call: RangeCall) => rulesBetween(call).hasKept],
      [`DELETE api/${path}/rule/batch`, deleteBetween],
    ]),
  ),
};
