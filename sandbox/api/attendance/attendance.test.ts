import dayjs from 'dayjs';
import type { PersonRange, RangeField } from '../../../app/screens/attendance/AttendanceStatisticsApi';
import { fileOf } from '../../school/personnel';
import { leave } from '../../school/personnel/departure';
import { openSchool } from '../openSchool';
import { attendance } from '.';
import { setAttendanceClock } from './testActions';

const [HEAD, TEACHING_LEAD, TEACHER, LATE_TEACHER, CONSULTANT, FRONT_DESK] = [1, 3, 4, 5, 11, 14];
const CARD = 'attendanceCard';
const SCHOOL = { longitude: 116.4462, latitude: 39.9213, poi: '学校' };
const FAR = { longitude: 116.3, latitude: 39.95, poi: '路上' };
/** A Tuesday. */
const day = dayjs('2027-03-09');

function open() {
  const { ask, ...school } = openSchool(Object.assign({}, ...attendance));
  const call = (person: number, path: string, sent?: object) => ask(person, `POST api-hz/${path}`, sent);
  const today = (person: number, query?: object) => ask(person, `GET api-hz/${CARD}/getCard`, query);
  const punch = (person: number, clock: string, entry: object) => {
    setAttendanceClock(school.world, day.format(`YYYY-MM-DD ${clock}`));
    call(person, `${CARD}/saveOrUpdate`, entry);
  };
  setAttendanceClock(school.world, day.hour(7));
  return { ...school, ask, call, today, punch };
}

test('the last punch of each kind counts; a remark moves neither', () => {
  const { today, punch } = open();
  for (const clock of ['07:40', '07:50']) punch(TEACHER, clock, { ...SCHOOL, cardType: 0 });
  punch(TEACHER, '17:30', { ...SCHOOL, cardType: 1 });
  expect(today(TEACHER)).toMatchObject({ startStatus: 'normal', endStatus: 'leaveEarly', leaveEarlyTime: 30 });
  punch(TEACHER, '18:10', { ...SCHOOL, cardType: 1 });
  punch(TEACHER, '18:30', { cardType: 1, remark: '带晚自习', photo: [] });
  const { punchInTime, punchOutTime, ...data } = today(TEACHER);
  expect([punchInTime, punchOutTime].map((time) => dayjs(time).format('HH:mm'))).toEqual(['07:50', '18:10']);
  expect(data).toMatchObject({ endStatus: 'normal', workTime: 500, beOut: 0, afterWorkAttrDto: { remark: '带晚自习', poi: '学校' } });
});

test('until four in the morning it is still yesterday', () => {
  const { world, call, today, punch } = open();
  punch(TEACHER, '07:50', { ...SCHOOL, cardType: 0 });
  const night = day.add(1, 'day').hour(3);
  setAttendanceClock(world, night);
  call(TEACHER, `${CARD}/saveOrUpdate`, { ...SCHOOL, cardType: 1 });
  expect(dayjs(today(TEACHER, { dateTime: day.toISOString() }).punchOutTime).isSame(night, 'minute')).toBe(true);
  setAttendanceClock(world, night.hour(4));
  expect(today(TEACHER).punchInTime).toBeUndefined();
});

test.each([
  ['far from a place without field punches', FRONT_DESK, FAR, '请到考勤地点打卡'],
  ['far away without a remark', CONSULTANT, FAR, '需要填写备注'],
  ['far away without a photo', TEACHER, { ...FAR, remark: '家访' }, '需要上传照片'],
])('a punch is refused %s, and not stored', (_, person, entry, message) => {
  const { today, punch } = open();
  expect(() => punch(person, '07:50', { ...entry, cardType: 0 })).toThrow(
    expect.objectContaining({ code: 4, message: expect.stringContaining(message) }),
  );
  expect(today(person).punchInTime).toBeUndefined();
});

test('an approved correction replaces the missing punch; a day away is a day off', () => {
  const { approvals, today, punch } = open();
  punch(LATE_TEACHER, '14:00', { remark: '忘记打卡', photo: [] });
  const settle = (componentName: string, value: object) => {
    const approval = approvals.find(({ status, startUserId }) => status === 'pending' && startUserId === 'u0005')!;
    Object.assign(approval, { status: 'approved', body: [{ id: 'x', componentName, value }] });
  };
  settle('Adjustment', { adjustmentTime: day.hour(7).minute(55).toISOString() });
  expect(today(LATE_TEACHER)).toMatchObject({ startStatus: 'normal', toWorkAttrDto: { remark: '忘记打卡', patchCardStatus: 1 } });
  settle('Leave', { startTime: day.add(1, 'day').hour(8).toISOString(), endTime: day.add(1, 'day').hour(18).toISOString() });
  expect(today(LATE_TEACHER, { dateTime: day.add(1, 'day').toISOString() }).planDto).toMatchObject({ planShortName: '请假', planType: 1 });
});

test.each([
  ['leave of whole days', 'Leave', '请假'],
  ['trip', 'Travel', '出差'],
])('a %s is free to its last evening', (_, componentName, name) => {
  const { approvals, today } = open();
  const [first, last] = [day.add(1, 'day'), day.add(2, 'day')].map((time) => time.toISOString());
  const span = { startTime: first, endTime: last, duration: 2 };
  const value = componentName === 'Travel' ? { travelList: [span] } : { ...span, durationUnit: 1 };
  const body = [{ id: 'x', componentName, value }];
  Object.assign(
    approvals.find(({ status }) => status === 'pending')!,
    { startUserId: 'u0004', status: 'approved', body },
  );
  const plans = [day.toISOString(), first, last].map((dateTime) => today(TEACHER, { dateTime }).planDto.planShortName);
  expect(plans).toEqual(['教师班', name, name]);
});

test('every number is the length of its list, and a person has the figures that the list says', () => {
  const { call, punch } = open();
  punch(TEACHER, '08:30', { ...FAR, cardType: 0, remark: '家访', photo: ['1.png'] });
  const dateTime = day.toISOString();
  const counts = call(HEAD, 'attendance/getRecordRealTimeTtatistics', { startToTime: dateTime });
  expect(counts.late).toBeGreaterThan(0);
  expect(counts.shouldHaveAttendanceCount).toBe(counts.haveAttendanceCount + counts.noAttendance);
  for (const [attendanceType, total] of Object.entries(counts))
    expect([attendanceType, call(HEAD, 'attendance/getDetails', { attendanceType, dateTime }).total]).toEqual([attendanceType, total]);

  const range = {
    dateType: 'month',
    startTime: day.subtract(1, 'month').startOf('month'),
    endTime: day.subtract(1, 'month').endOf('month'),
  };
  const totals = call(HEAD, 'attendance/getTypeStatistics', range);
  for (const cardType of ['late', 'leaveEarly', 'lackCard', 'absenteeism', 'field'] as RangeField[]) {
    const { total, data } = call(HEAD, 'attendance/getRangeDetails', { ...range, cardType, size: 100 });
    expect([cardType, total]).toEqual([cardType, totals[cardType]]);
    for (const person of data as PersonRange[]) {
      const { cardRecordDetailsDtos } = call(HEAD, 'attendance/getUserRecord', { ...range, userId: person.userId });
      expect(cardRecordDetailsDtos[cardType].cardRecordDataDetailsDto).toHaveLength(person[cardType]!);
    }
  }
});

test('somebody with two posts has the same days whoever asks', () => {
  const { world, ask, call } = open();
  const [first] = world.school.positions.filter(({ userId }) => userId === 'u0004');
  world.school.positions.push({ ...first, orgId: 't1-o-2-2', title: '前台' });
  const range = { dateType: 'month', startTime: day.subtract(11, 'month').toISOString(), endTime: day.toISOString() };
  const own = call(TEACHER, 'attendance/getUserRecord', range).cardRecordDetailsDtos.field.cardRecordDataDetailsDto;
  expect(own.length).toBeGreaterThan(0);
  const { data } = call(HEAD, 'attendance/getRangeDetails', { ...range, cardType: 'aveWorkTime', orgId: 't1-o-2-2', size: 100 });
  expect(data.find(({ userId }: PersonRange) => userId === 'u0004').field).toBe(own.length);
  expect(ask(TEACHER, `GET api-hz/${CARD}/getCard`).planDto.planShortName).toBe('教师班');
});

test('nobody is missed before their first day', () => {
  const { world, call } = open();
  const range = { dateType: 'month', startTime: day.subtract(11, 'month').toISOString(), endTime: day.toISOString() };
  const figures = () => call(TEACHER, 'attendance/getUserRecord', range).cardRecordDetailsDtos;
  expect(figures().haveAttendance.cardRecordDataDetailsDto.length).toBeGreaterThan(100);
  fileOf(world.school, 't1', 'u0004').entryDate = day.hour(9).toISOString();
  const { haveAttendance, absenteeism, late } = figures();
  const texts = [haveAttendance, absenteeism, late].map(({ statisticalInformation }) => statisticalInformation);
  expect(texts).toEqual(['0天', '0次', '0次']);
});

test('nobody has punched in before they joined', () => {
  const { world, today } = open();
  setAttendanceClock(world, day.hour(15));
  const newcomer = 'u0017';
  expect(today(HEAD, { userId: newcomer }).punchInTime).toBeDefined();
  fileOf(world.school, 't1', newcomer).entryDate = day.hour(14).toISOString();
  expect(today(HEAD, { userId: newcomer }).punchInTime).toBeUndefined();
});

test('whoever has left stays in the records of their time, and is missed no more', () => {
  const { world, ask, call } = open();
  const leaver = 'u0015';
  const monthOf = (months: number) => {
    const month = day.subtract(months, 'month');
    return { dateType: 'month', startTime: month.startOf('month').toISOString(), endTime: month.endOf('month').toISOString() };
  };
  const figures = (months: number) => [
    call(HEAD, 'attendance/getTypeStatistics', monthOf(months)),
    call(HEAD, 'attendance/getRangeDetails', { ...monthOf(months), cardType: 'aveWorkTime', size: 100 }).data,
  ];
  const isListedOn = (date: dayjs.Dayjs) => {
    const found = call(HEAD, 'attendance/getPersonRecord', { dateTime: date.toISOString(), size: 100 }).data;
    return found.some(({ userId }: PersonRange) => userId === leaver);
  };
  const [earlier, lastMonth] = [figures(2), figures(1)];
  const lastDay = day.subtract(1, 'month').endOf('month').subtract(10, 'day');
  leave(world.school, 't1', leaver, { date: lastDay.toISOString() });
  expect(figures(2)).toEqual(earlier);
  const daysOf = ([, people]: any[]) => people.find(({ userId }: PersonRange) => userId === leaver).haveAttendance;
  expect(daysOf(figures(1))).toBeLessThan(daysOf(lastMonth));
  expect([lastDay, lastDay.add(1, 'day')].map(isListedOn)).toEqual([true, false]);
  expect(ask(HEAD, `GET api-hz/${CARD}/getCard`, { userId: leaver, dateTime: day.toISOString() }).planDto).toBeUndefined();
});

test('managers read of those whom they manage, everybody else of themselves', () => {
  const { ask, call, today } = open();
  const names = (person: number) => ask(person, 'GET api/user/manage-org/list').map(({ name }: { name: string }) => name);
  expect(names(TEACHING_LEAD)).toEqual(expect.arrayContaining(['教学部', '英语组']));
  expect(names(TEACHING_LEAD)).not.toContain('咨询部');
  expect(names(TEACHER)).toEqual([]);

  expect(today(TEACHING_LEAD, { userId: 'u0004' }).userName).toBe('刘洋');
  const noRight = expect.objectContaining({ code: 5 });
  expect(() => today(TEACHING_LEAD, { userId: 'u0011' })).toThrow(noRight);
  expect(() => today(TEACHER, { userId: 'u0005' })).toThrow(noRight);
  expect(() => call(TEACHER, 'attendance/getTypeStatistics', {})).toThrow(noRight);
  expect(() => call(TEACHING_LEAD, 'attendance/getDetails', { attendanceType: 'late', orgId: 't1-o-2-2' })).toThrow(noRight);
});
