import dayjs from 'dayjs';
import { PeriodType } from '../../../app/services/orders/PeriodCardRecord';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { AbnormalCourseType } from '../../../app/services/timetables/ExceptionRecord';
import { SignInStatus } from '../../../app/services/timetables/RollCall';
import { storage } from '../../objectStorage';
import { drawFaces } from '../../school/lessons/portraits';
import type { Attendance } from '../../school/lessons/sessions';
import { hoursOfAll, presentLeft } from '../../school/orders/hours';
import { close } from '../../school/orders/moves';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { hoursLeft } from '../../school/timetables/planning';
import { workNotices } from '../../workNotices';
import { openSchool } from '../openSchool';
import { giveCard } from '../timetables/giveCard';
import { lessons } from '.';
import { checkFaceReader } from './faces';

const [HEAD, TEACHER, COLLEAGUE] = [1, 5, 4];
const { notSign, signed, leave, truancy } = SignInStatus;
const TODAY = dayjs().format('YYYY-MM-DD');

/** A lesson of today that has ended, for 2 hours of each child. */
function open(attendance: SignInStatus[] = [signed], { hours = 24, hasEnded = true } = {}) {
  const school = openSchool(Object.assign({}, ...lessons));
  const { timetable, students, sessions } = school;
  const [group] = timetable.groups;
  const cards = attendance.map((_, index) => {
    const card = giveCard(school, { id: `paid-${index}`, studentId: students[index].id, hours, consumeUnit: 2 });
    card.planned = 2;
    card.plan.periodType = PeriodType.PeriodType1VN;
    card.stock[0].order.terms.presentPeriods = [{ id: 'bonus', version: 1, period: 10, present: 1 }];
    return card;
  });
  const members = cards.map(({ id: cardId, studentId }) => ({ studentId, cardId }));
  Object.assign(group, { members, orgId: 't1-o-2' });
  const lesson: Lesson = {
    ...{ id: 'lesson', groupId: group.id, tenantId: 't1', teacherId: 'u0005', day: TODAY, sequences: [3, 4], hours: 2 },
    outcome: hasEnded ? CourseStatus.WaitEndClass : undefined,
    ...{ children: members, scheduledBy: 'u0001' },
  };
  timetable.lessons = [lesson];
  const called = new Map<string, Attendance>();
  attendance.forEach((status, index) => status && called.set(students[index].id, { status, type: 0 }));
  sessions.set(lesson.id, { attendance: called, handouts: [] });
  const on = (path: string, more: object = {}, person = TEACHER) => school.ask(person, path, { scheduleId: lesson.id, ...more });
  const left = () => cards.map(({ stock }) => hoursOfAll(stock).left);
  const stateOf = () => lessonStates()(lesson);
  return { ...school, lesson, cards, on, left, stateOf };
}

const consume = 'PUT api/course/consume';

test('a lesson is charged to all who pay for it, or to nobody', () => {
  const { on, left, stateOf, students, cards } = open([signed, signed, signed, truancy, leave, notSign]);
  expect(on('GET api/course/student/sign-in-status/statistics')).toMatchObject({ signIn: 3, truant: 1, leave: 1, unSignIn: 1 });
  expect(() => on(consume)).toThrow(`${students[5].name}还未点名`);
  expect(left()).toEqual([24, 24, 24, 24, 24, 24]);

  on('PUT api/course/students/sign-in-manually/batch', { studentIds: [students[5].id] });
  cards[2].stock[0].consumed = 24;
  expect(() => on(consume)).toThrow(`${students[2].name}的剩余课时不足`);
  expect(left()).toEqual([24, 24, 0, 24, 24, 24]);

  cards[2].stock[0].consumed = 0;
  on(consume);
  expect(left()).toEqual([22, 22, 22, 22, 24, 22]);
  expect(on('GET api/course/details').consumeInfo.consumePeriod).toBe(10);
  expect(() => on(consume, {}, HEAD)).toThrow('已消课');
  expect(left()).toEqual([22, 22, 22, 22, 24, 22]);
  expect(stateOf()).toBe(CourseStatus.EndedClass);
});

test('given hours fall due as the bought ones are taught, and go first', () => {
  const { on, lesson, cards, sessions, students } = open();
  const after: number[][] = [];
  for (let place = 1; place <= 6; place += 1) {
    lesson.outcome = CourseStatus.WaitEndClass;
    sessions.set(lesson.id, { attendance: new Map([[students[0].id, { status: signed, type: 1 }]]), handouts: [] });
    on(consume);
    after.push([hoursOfAll(cards[0].stock).left, presentLeft(cards[0].stock[0])]);
  }
  expect(after.slice(-2)).toEqual([
    [14, 1],
    [13, 0],
  ]);
});

test('an hour that the last bought one has brought can still be planned', () => {
  const { on, world, cards } = open([signed], { hours: 10 });
  cards[0].stock[0].consumed = 8;
  on(consume);
  expect(hoursOfAll(cards[0].stock).left).toBe(0);
  expect(hoursLeft(world.school).ofCard('paid-0')).toBe(1);
});

test.each([
  ['2027-01-04 23:59', CourseStatus.WaitClass],
  ['2027-01-05 00:00', CourseStatus.Abnormal],
  ['2027-01-05 23:59', CourseStatus.Abnormal],
  ['2027-01-06 00:00', CourseStatus.AbnormalWaitEndClassLongTime],
])('Monday’s lesson, left alone, at %s', (now, status) => {
  expect(lessonStates(dayjs(now))({ day: '2027-01-04' } as Lesson)).toBe(status);
});

test('the day of a moment is the one on the school’s clock, and teachers get their own lessons', () => {
  const { ask, lesson } = open();
  lesson.day = '2027-01-06';
  const list = (person: number, date: string) => ask(person, 'GET api/course/list', { date }).total;
  expect(list(TEACHER, '2027-01-05T23:30:00.000Z')).toBe(1);
  expect(list(TEACHER, '2027-01-05T15:30:00.000Z')).toBe(0);
  expect(list(HEAD, '2027-01-05T23:30:00.000Z')).toBe(1);
  expect(list(COLLEAGUE, '2027-01-05T23:30:00.000Z')).toBe(0);
});

test('leave frees the hours, needs a reason that says something, and has a record by both ids', () => {
  const { on, ask, stateOf, world, lesson } = open([notSign], { hasEnded: false, hours: 2 });
  const free = () => hoursLeft(world.school).ofCard('paid-0');
  expect(free()).toBe(0);
  expect(() => on('PUT api/course/leave', { reasonType: 2 })).toThrow('请输入请假原因');
  on('PUT api/course/leave', { reasonType: 2, reason: '发烧' });
  expect([stateOf(), free()]).toEqual([CourseStatus.LeaveClass, 2]);
  const [record] = ask(TEACHER, 'POST api/course/exception-records', { type: AbnormalCourseType.leave }).data;
  for (const id of [record.id, lesson.id])
    expect(ask(TEACHER, 'GET api/course/exception-record-details', { id })).toMatchObject({ reason: '发烧', reasonType: 2 });
  expect(() => on('PUT api/course/start')).toThrow('请假');
});

test.each([
  [1, [22, 22, 24], CourseStatus.AbnormalEndedClass],
  [0, [24, 24, 24], CourseStatus.AbnormalWaitEndClass],
])('an abnormal lesson is explained, charged: %i', (isCharged, hours, status) => {
  const { on, left, stateOf, lesson } = open([signed, notSign, leave], { hasEnded: false });
  lesson.day = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
  const at = (time: string) => dayjs(`${lesson.day} ${time}`).toISOString();
  const explain = (more: object) =>
    on('PUT api/course/exception-consume', { reasonType: 1, reason: '忘了', work: 1, consume: isCharged, ...more });
  expect(() => explain({ actualStartTime: at('10:00'), actualEndTime: dayjs().toISOString() })).toThrow('实际上课时间有误');
  explain({ actualStartTime: at('10:00'), actualEndTime: at('11:30') });
  expect([left(), stateOf()]).toEqual([hours, status]);
  expect(() => explain({ work: 0 })).toThrow('无法操作');
});

test('the next day a child who cannot pay keeps nobody else from paying, and the teacher hears the name', () => {
  const { on, left, lesson, cards, students, world } = open([signed, signed], { hasEnded: false });
  lesson.day = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
  const explain = () => on('PUT api/course/exception-consume', { reasonType: 1, reason: '忘了', work: 0, consume: 1 });
  for (const { stock } of cards) stock[0].consumed = 24;
  expect(explain).toThrow(`${students[0].name}、${students[1].name}的剩余课时不足`);
  cards[0].stock[0].consumed = 0;
  const tell = jest.spyOn(workNotices(world), 'tell');
  explain();
  expect([left(), on('GET api/course/details').consumeInfo.consumePeriod]).toEqual([[22, 0], 2]);
  expect(tell.mock.calls[0][0]).toMatchObject({
    to: lesson.teacherId,
    alert: expect.arrayContaining([`课时不足未消课：${students[1].name}`]),
  });
});

test('a child whose card was closed is not called any more', () => {
  const { on, cards, lesson } = open([notSign, notSign], { hasEnded: false });
  const called = () => on('POST api/course/sign-in/sg-students').listData.map(({ studentId }: { studentId: string }) => studentId);
  expect(called()).toHaveLength(2);
  close(cards[0]);
  expect(called()).toEqual([lesson.children.at(-1)!.studentId]);
});

test('a handout is replaced only by whoever has seen the present one', () => {
  const { on, ask } = open([signed]);
  const [item] = ask(TEACHER, 'POST api-hz/database/list', { dataType: 0 }).data;
  const { approvedDetailDto } = ask(TEACHER, 'POST api-hz/database/details', { formId: item.flowFormInstId });
  const [{ id: handoutId }] = JSON.parse(approvedDetailDto.body)[0].value.lecture;
  on('POST api/course/handout', { handoutId });
  expect(() => on('POST api/course/handout', { handoutId })).toThrow('已关联讲义');
  const [{ scheduleHandoutDto: link }] = on('GET api/course/list').data;
  const replace = () => ask(TEACHER, 'PUT api/course/handout', { id: link.id, handoutId, replaceType: 1, replaceStatus: '太难' });
  replace();
  expect(replace).toThrow('已被更换');
  expect(on('GET api/course/handout').data.map(({ first }: { first: number }) => first)).toEqual([0, 1]);
});

test('children’s photos are opened only for whoever may see the child, and a face is known again', () => {
  const { ask, world, people } = open();
  const [child, other] = ask(TEACHER, 'GET api/face-collect/org/students', { signedStatus: 2, size: 20 }).data;
  const upload = (key: string, ...faces: string[]) => {
    storage(world).files.set(key, { content: drawFaces(faces), type: 'image/png', isPrivate: true });
    return `http://sandbox/files/${key}`;
  };
  const url = upload('tavro/face-collect/new', child.id);
  const { faceToken } = ask(TEACHER, 'PUT api/face-collect/student-face/collect-sync', { pubStudentId: child.id, studentFaceUrl: url });
  const check = (face: string) =>
    ask(TEACHER, 'PUT api/face-collect/student-face/confirm-sync', {
      ...{ pubStudentId: child.id, studentFaceToken: faceToken },
      url: upload(`tavro/face-collect/${face}`, face),
    });
  expect(() => check(child.id)).not.toThrow();
  expect(() => check(other.id)).toThrow('人脸不匹配');

  const read = (person: number, orgId: string) => () =>
    checkFaceReader({ world, user: people[person - 1], tenantId: 't1', orgId } as never, 'tavro/face-collect/new');
  expect(read(TEACHER, 't1-o-2')).not.toThrow();
  expect(read(18, 't1-o-3')).toThrow('没有权限');
});
