import dayjs from 'dayjs';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { SignInStatus, SignInType } from '../../../app/services/timetables/RollCall';
import { LockStatus } from '../../../app/services/timetables/WeekRecord';
import { weekStart } from '../../../app/services/timetables/weeks';
import { endOfDay } from '../../../app/services/utils/days';
import { createSchool } from '../../school';
import { transfer } from '../../school/orders/moves';
import { toLessonCard } from '../../school/timetables/cards';
import { plannedHours } from '../../school/timetables/lessons';
import { hoursLeft } from '../../school/timetables/planning';
import { openSchool } from '../openSchool';
import { timetables } from '.';
import { giveCard } from './giveCard';
import { timetablesActions } from './testActions';

const [HEAD, TEACHER, COLLEAGUE] = [1, 5, 4];
const [teacherId, colleagueId] = ['u0005', 'u0004'];

/** Wednesday of the week after the next one, as a phone sends it. */
const wednesday = dayjs(weekStart()).add(16, 'day');
const at = (weeks: number) => wednesday.add(weeks, 'week').toISOString();
const dayOf = (weeks: number) => wednesday.add(weeks, 'week').format('YYYY-MM-DD');

/** Two class groups whose children have cards with these hours. */
function open({ name = '英语一对一', consumeUnit = 2, hours = [[12, 9, 20], [100]] } = {}) {
  const school = openSchool(Object.assign({}, ...timetables));
  const { timetable, students } = school;
  Object.assign(timetable, { rules: [], lessons: [] });
  const groups = hours.map((cards, place) => {
    const members = cards.map((left, index) => {
      const studentId = students[place * 10 + index].id;
      const card = giveCard(school, { id: `card-${place}-${index}`, studentId, hours: left, name, consumeUnit });
      return { studentId, cardId: card.id };
    });
    const group = timetable.groups[place];
    return Object.assign(group, {
      ...{ members, subject: '英语', orgId: 't1-o-2', teachers: [teacherId, colleagueId] },
      ...{ scheduleDateStart: undefined, scheduleDateEnd: undefined },
    });
  });
  const [group, other] = groups;
  const schedule = (id = group.id, weeks = 0, sequence = 3, teacher = teacherId) =>
    school.ask(HEAD, 'POST api/timetable/schedule', { studentGroupId: id, teacherId: teacher, date: at(weeks), sequence });
  const repeat = (weekTotal: number, weekStatus = 0) =>
    school.ask(HEAD, 'POST api/timetable/schedule/batch', {
      id: timetable.lessons[0].id,
      weekTotal: String(weekTotal),
      weekStatus: String(weekStatus),
    });
  const left = () => hoursLeft(school.world.school).ofGroup(group);
  const days = () => timetable.lessons.map(({ day }) => day).sort();
  return { ...school, group, other, schedule, repeat, left, days };
}

test('a class group has what its poorest card has left after all planned lessons, and a repetition is booked whole or not at all', () => {
  const { schedule, repeat, left, days } = open();
  schedule();
  schedule(undefined, 0, 5);
  expect(left()).toBe(5);
  expect(() => repeat(4)).toThrow('剩余可排课时不足');
  expect(days()).toHaveLength(2);
  repeat(3);
  expect(left()).toBe(1);
  repeat(3);
  expect(days()).toEqual([dayOf(0), dayOf(0), dayOf(1), dayOf(2)]);
});

test.each([
  [10, 1, [2, 4, 6, 8]],
  [2, 1, []],
  [3, 0, [1, 2]],
])('%i weeks, every other one: %i', (total, status, weeks) => {
  const { schedule, repeat, days } = open({ hours: [[100]] });
  schedule();
  repeat(total, status);
  expect(days()).toEqual([0, ...weeks].map(dayOf));
});

test('lessons are deleted between two moments, but none that has begun', () => {
  const { ask, schedule, repeat, days, timetable } = open({ hours: [[100]] });
  schedule();
  repeat(4);
  const [{ id }] = timetable.lessons;
  const remove = (startDate: string, endDate: string) => ask(HEAD, 'DELETE api/timetable/schedule/batch', { id, startDate, endDate });
  expect(() => remove(at(2), at(1))).toThrow('结束时间不能早于开始时间');
  remove(at(1), endOfDay(at(2))!);
  expect(days()).toEqual([0, 3].map(dayOf));
  Object.assign(timetable.lessons[0], { day: dayjs().subtract(3, 'day').format('YYYY-MM-DD') });
  expect(() => ask(HEAD, 'DELETE api/timetable/schedule', { id })).toThrow('只能删除已排课或待上课的课程');
});

test('a slot is refused with the reason; for a lesson on leave somebody can stand in', () => {
  const { group, other, schedule, timetable, students } = open();
  schedule();
  expect(() => schedule(other.id)).toThrow('教师陈思雨该时段已有课程');
  other.members[0].studentId = group.members[1].studentId;
  const name = students.find(({ id }) => id === other.members[0].studentId)!.name;
  const standIn = () => schedule(other.id, 0, 3, colleagueId);
  expect(standIn).toThrow(`学员${name}该时段已有课程`);
  timetable.lessons[0].outcome = CourseStatus.LeaveClass;
  expect(standIn).not.toThrow();
  expect(() => schedule(group.id, -5)).toThrow('该时段已过');
  Object.assign(group, { scheduleDateEnd: dayOf(1) });
  expect(() => schedule(group.id, 2)).toThrow('有效期');
  schedule(group.id, 1);

  const rule = { id: 'r', tenantId: 't1', teacherId, day: dayOf(0), sequence: 6, setBy: teacherId };
  const free = { status: LockStatus.unLock, grades: [], subjects: [], ranges: [] };
  const ruled = (kind: object) => {
    timetable.rules = [{ ...rule, ...free, ...kind }];
    return () => schedule(group.id, 0, 6);
  };
  expect(ruled({ status: LockStatus.lock })).toThrow('已锁定');
  expect(ruled({ subjects: ['数学'] })).toThrow('数学');
  expect(ruled({ ranges: [{ personMin: 4, personMax: 9 }] })).toThrow('人数范围');
  // A rule about grades only concerns groups with one child.
  expect(ruled({ grades: ['高三'] })).not.toThrow();
});

test('a lesson takes as many slots in a row as its card says, and nobody goes to lunch or supper in between', () => {
  const { schedule, timetable } = open({ name: '物理竞赛班' });
  for (const sequence of [3, 7, 9]) expect(() => schedule(undefined, 0, sequence)).toThrow('连续3个时段');
  schedule(undefined, 0, 6);
  expect(timetable.lessons[0].sequences).toEqual([6, 7, 8]);
});

test('what teachers have set for themselves is theirs', () => {
  const { ask, timetable } = open();
  const lock = { status: LockStatus.lock, sequence: 3 };
  const cell = (person: number, weeks: number) => ask(person, 'GET api/timetable/teacher', { date: at(weeks), teacherId })[2].info[2];
  ask(HEAD, 'POST api/timetable/rule', { ...lock, date: at(0), teacherId });
  expect(() => ask(TEACHER, 'POST api/timetable/my/rule', { ...lock, date: at(0) })).toThrow('已有预排设置');
  ask(TEACHER, 'POST api/timetable/my/rule', { grades: ['三年级'], subjects: [], date: at(2), sequence: 3 });
  const [{ id }, { id: own }] = timetable.rules;
  ask(HEAD, 'POST api/timetable/rule/batch', { id, teacherId, weekTotal: 5, weekStatus: 1 });
  expect(timetable.rules.map(({ day }) => day).sort()).toEqual([0, 2, 4].map(dayOf));
  expect(cell(HEAD, 2)).toMatchObject({ rule: { grades: ['三年级'] }, visibleBtn: false });
  expect(cell(HEAD, 2).rule.subjects).toBeUndefined();
  expect(cell(TEACHER, 2).visibleBtn).toBe(true);
  expect(() => ask(HEAD, 'DELETE api/timetable/rule', { id: own })).toThrow('课表所属人');

  const range = { id, startDate: at(0), endDate: endOfDay(at(4)) };
  expect(ask(HEAD, 'GET api/timetable/rule/skip', { ...range, endDate: at(1) })).toBe(false);
  expect(ask(HEAD, 'GET api/timetable/rule/skip', range)).toBe(true);
  ask(HEAD, 'DELETE api/timetable/rule/batch', range);
  expect(timetable.rules.map((rule) => rule.id)).toEqual([own]);
  expect(() => ask(COLLEAGUE, 'POST api/timetable/rule', { ...lock, date: at(0), teacherId })).toThrow('没有权限');
});

test('whoever looks a lesson up reads who was away', () => {
  const { schedule, timetable, sessions, ask } = open();
  schedule();
  const [lesson] = timetable.lessons;
  const [truant, away] = lesson.children.map(({ studentId }) => studentId);
  const attendance = new Map([
    [truant, { status: SignInStatus.truancy, type: SignInType.none }],
    [away, { status: SignInStatus.leave, type: SignInType.none }],
  ]);
  sessions.set(lesson.id, { attendance, handouts: [] });
  const { data } = ask(HEAD, 'POST api/course/student-group/students', { scheduleId: lesson.id });
  expect(data.map(({ attendStatus }: { attendStatus: string }) => attendStatus)).toEqual(['旷课', '请假', '正常']);
});

test('a child whose card has lost hours leaves the furthest lessons, and the others keep theirs', () => {
  const { group, schedule, repeat, periodCards, timetable, ask } = open({ hours: [[12, 100]] });
  schedule();
  repeat(5);
  const card = periodCards.find(({ id }) => id === group.members[0].cardId)!;
  expect(card.planned).toBe(10);
  transfer(periodCards, {
    ...{ id: 'moved', createdBy: teacherId, present: 0 },
    from: [{ stock: card.stock[0], period: 6 }],
    to: { ...card.plan, id: 'other' },
  });
  ask(HEAD, 'GET api/student-group', { id: group.id });
  expect(timetable.lessons.map(({ children }) => children.length)).toEqual([2, 2, 2, 1, 1]);
  expect(card.planned).toBe(6);
});

test('in the timetable that a school begins with nobody is in two places, and every lesson ahead is paid for', () => {
  const { timetable, periodCards } = createSchool();
  const taken = new Set<string>();
  for (const { day, sequences, teacherId, children } of timetable.lessons)
    for (const person of [teacherId, ...children.map(({ studentId }) => studentId)])
      for (const sequence of person ? sequences : []) {
        const place = `${person} ${day} ${sequence}`;
        expect(taken).not.toContain(place);
        taken.add(place);
      }
  const planned = plannedHours(timetable.lessons);
  const unpaid = periodCards.map(toLessonCard).filter(({ id, left }) => (planned.get(id) ?? 0) > left);
  expect(unpaid).toEqual([]);
});

test('the office puts a student who has bought hours into a class group, which can be planned at once', () => {
  const { world, students, periodCards, timetable, schedule } = open();
  const student = students.find(({ orgId }) => orgId === 't1-o-2')!;
  const card = giveCard({ periodCards }, { id: 'new-card', studentId: student.id, hours: 10, name: '物理一对一' });
  timetablesActions[0].run(world, { card: card.id, teacher: teacherId });
  const group = timetable.groups.at(-1)!;
  schedule(group.id);
  expect(timetable.lessons[0].children).toEqual([{ studentId: student.id, cardId: card.id }]);
  expect(() => timetablesActions[0].run(world, { card: card.id, teacher: teacherId })).toThrow('Whose hours');
});
