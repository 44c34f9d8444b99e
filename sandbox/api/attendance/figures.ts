import dayjs from 'dayjs';
import type { PersonRange, RangeField, RangeTotals } from '../../../app/screens/attendance/AttendanceStatisticsApi';
import type { PersonStatistics, StatisticType } from '../../../app/screens/attendance/records';
import { AttendanceStatusKey as Key } from '../../../app/screens/attendance/statuses';
import type { Book } from '../../school/attendance/book';
import { at, type Day } from '../../school/attendance/days';
import type { Outcome } from '../../school/attendance/outcome';
import type { Member } from '../../school/membership';

export interface DayResult {
  day: Day;
  outcome: Outcome;
}

/** Leaves out days to come, and days before somebody's first or after their last one. */
export const resultsOf = (book: Book, member: Member, days: Day[]): DayResult[] =>
  days.filter((day) => day.start <= book.now && book.isStaff(member, day)).map((day) => ({ day, outcome: book.outcome(member, day) }));

interface Entry {
  time: number;
  text: string;
}

export const inHours = (minutes: number) => Number((minutes / 60).toFixed(2));

/** What a day adds to one figure. Every figure is the number of its entries. */
const entries: Record<StatisticType, (result: DayResult) => Entry[]> = {
  aveWorkTime: ({ day, outcome }) => (outcome.hasCome ? [{ time: day.start, text: `${inHours(outcome.workTime)}小时` }] : []),
  haveAttendance: ({ day, outcome }) => (outcome.hasCome ? [{ time: day.start, text: '1天' }] : []),
  rest: ({ day, outcome }) => (outcome.states[0] === Key.rest && !outcome.hasCome ? [{ time: day.start, text: '1天' }] : []),
  late: ({ outcome }) => (outcome.lateTime ? [{ time: outcome.go.time!, text: `${outcome.lateTime}分钟` }] : []),
  leaveEarly: ({ outcome }) => (outcome.leaveEarlyTime ? [{ time: outcome.off.time!, text: `${outcome.leaveEarlyTime}分钟` }] : []),
  lackCard({ day, outcome: { states, go, plan } }) {
    if (!states.includes(Key.lackCard)) return [];
    const [clock, text] = go.time ? [plan?.closingTime, '下班缺卡'] : [plan?.officeTime, '上班缺卡'];
    return [{ time: clock ? at(day, clock) : day.start, text }];
  },
  absenteeism: ({ day, outcome }) => (outcome.states[0] === Key.absenteeism ? [{ time: day.start, text: '1天' }] : []),
  field: ({ outcome: { go, off } }) => [
    ...(go.isField ? [{ time: go.time!, text: '上班外勤' }] : []),
    ...(off.isField ? [{ time: off.time!, text: '下班外勤' }] : []),
  ],
};

export const countOf = (type: StatisticType, results: DayResult[]) =>
  results.reduce((count, result) => count + entries[type](result).length, 0);

const sumOf = (results: DayResult[], minutesOf: (outcome: Outcome) => number) =>
  results.reduce((sum, { outcome }) => sum + minutesOf(outcome), 0);

const average = (minutes: number, days: number) => (days ? minutes / days : 0);

const workTime = ({ workTime: minutes }: Outcome) => minutes;

export function statisticsOf({ name, person }: Member, results: DayResult[]): PersonStatistics {
  const figure = (type: StatisticType) => {
    const count = countOf(type, results);
    if (type === 'aveWorkTime') return `${inHours(average(sumOf(results, workTime), count))}小时`;
    return `${count}${type === 'haveAttendance' || type === 'rest' ? '天' : '次'}`;
  };
  const sections = (Object.keys(entries) as StatisticType[]).map((type) => [
    type,
    {
      statisticalInformation: figure(type),
      cardRecordDataDetailsDto: results
        .flatMap(entries[type])
        .map(({ time, text }) => ({ dateTime: dayjs(time).toISOString(), timeDay: text })),
    },
  ]);
  return { userName: name, url: person.avatar, cardRecordDetailsDtos: Object.fromEntries(sections) };
}

export interface PersonResults {
  member: Member;
  results: DayResult[];
}

/** Whether somebody appears in the list of persons behind a figure. */
export const isBehind = (field: RangeField | 'haveAttendance', { results }: PersonResults) => countOf(field, results) > 0;

export function totalsOf(people: PersonResults[]): RangeTotals {
  const persons = (field: RangeField | 'haveAttendance') => people.filter((one) => isBehind(field, one)).length;
  const all = people.flatMap(({ results }) => results);
  return {
    haveAttendance: persons('haveAttendance'),
    aveWorkTime: average(sumOf(all, workTime), countOf('haveAttendance', all)),
    late: persons('late'),
    leaveEarly: persons('leaveEarly'),
    lackCard: persons('lackCard'),
    absenteeism: persons('absenteeism'),
    field: persons('field'),
  };
}

export function rangeOf({ member: { person, name }, results }: PersonResults): PersonRange {
  const haveAttendance = countOf('haveAttendance', results);
  return {
    userId: person.userId,
    userName: name,
    url: person.avatar,
    haveAttendance,
    aveWorkTime: average(sumOf(results, workTime), haveAttendance),
    late: countOf('late', results),
    lateTime: sumOf(results, ({ lateTime }) => lateTime),
    leaveEarly: countOf('leaveEarly', results),
    leaveEarlyTime: sumOf(results, ({ leaveEarlyTime }) => leaveEarlyTime),
    lackCard: countOf('lackCard', results),
    absenteeism: countOf('absenteeism', results),
    field: countOf('field', results),
  };
}
