import dayjs from 'dayjs';
import type { PanelFigures } from '../../../app/screens/workbench/reports/api';
import { SignInStatus } from '../../../app/services/timetables/RollCall';
import type { School } from '..';
import { grades } from '../grades';
import { payableOf } from '../orders/moves';
import { infoSources, parentTagGroups } from '../parents/families';

/** What a chart counts: the records of an organisation with all below it, or those of the person who reads it. */
export interface Scope {
  school: School;
  orgIds: ReadonlySet<string>;
  userId: string;
}

export type Figures = Pick<PanelFigures, 'names' | 'series'>;
export type Count = (scope: Scope) => Figures;

/** When something happened, and how much of it; one where nothing is said. */
type Event = [time: string | undefined, amount?: number];

const MOST = 5;
const FEN_IN_TEN_THOUSAND_YUAN = 1_000_000;

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const round = (amount: number) => Math.round(amount * 100) / 100;
const percent = (part: number, whole: number) => (whole ? Math.round((part / whole) * 100) : null);

/** The last half year, with this month. */
const lastMonths = () => [5, 4, 3, 2, 1, 0].map((ago) => dayjs().startOf('month').subtract(ago, 'month'));

const monthOf = (time: dayjs.ConfigType) => dayjs(time).format('YYYY-MM');

function monthly(series: Record<string, Event[]>): Figures {
  const months = lastMonths();
  const valuesOf = (events: Event[]) => {
    const sums = new Map<string, number>();
    for (const [time, amount = 1] of events) if (time) sums.set(monthOf(time), (sums.get(monthOf(time)) ?? 0) + amount);
    return months.map((month) => round(sums.get(monthOf(month)) ?? 0));
  };
  return {
    names: months.map((month) => month.format('M月')),
    series: Object.entries(series).map(([name, events]) => ({ name, values: valuesOf(events) })),
  };
}

/** The share of a month's events that went well. */
function rate(name: string, events: { time: string; isGood: boolean }[]): Figures {
  const { names, series } = monthly({
    good: events.flatMap(({ time, isGood }) => (isGood ? [[time]] : [])),
    all: events.map(({ time }) => [time]),
  });
  const [good, all] = series;
  return { names, series: [{ name, values: good.values.map((value, index) => percent(value!, all.values[index]!)) }] };
}

/** How often each label comes: in the order given, or the most frequent first. */
function counted(name: string, labels: (string | undefined)[], order?: string[]): Figures {
  const counts = new Map<string, number>();
  for (const label of labels) if (label) counts.set(label, (counts.get(label) ?? 0) + 1);
  const names =
    order?.filter((label) => counts.has(label)) ?? [...counts.keys()].sort((one, other) => counts.get(other)! - counts.get(one)!);
  return { names, series: [{ name, values: names.map((label) => counts.get(label)!) }] };
}

const top = ({ names, series }: Figures): Figures => ({
  names: names.slice(0, MOST),
  series: series.map(({ name, values }) => ({ name, values: values.slice(0, MOST) })),
});

const nameOf = ({ school }: Scope, id?: string) => school.people.find(({ userId }) => userId === id)?.name;

const familiesIn = ({ school, orgIds }: Scope) => school.families.filter(({ orgId }) => orgIds.has(orgId));
const studentsIn = ({ school, orgIds }: Scope) => school.students.filter(({ orgId }) => orgIds.has(orgId));

function ordersIn(scope: Scope) {
  const students = new Set(studentsIn(scope).map(({ id }) => id));
  return scope.school.orders.filter(({ studentId, paidAt }) => paidAt && students.has(studentId));
}

function visitsIn(scope: Scope) {
  const families = new Set(familiesIn(scope).map(({ id }) => id));
  return scope.school.visits.filter(({ familyId }) => families.has(familyId));
}

const groupsIn = ({ school, orgIds }: Scope) => school.timetable.groups.filter(({ orgId }) => orgIds.has(orgId));

function lessonsIn(scope: Scope) {
  const groups = new Map(groupsIn(scope).map((group) => [group.id, group]));
  return scope.school.timetable.lessons.flatMap((lesson) => {
    const group = groups.get(lesson.groupId);
    return group ? [{ ...lesson, subject: group.subject, session: scope.school.sessions.get(lesson.id) }] : [];
  });
}

const [NEW, RENEWED] = [1, 2];

export const count = {
  newParents: (scope) => monthly({ 新增家长: familiesIn(scope).map(({ createdAt }) => [createdAt]) }),
  sources: (scope) =>
    counted(
      '家长',
      familiesIn(scope).map(({ infoFrom }) => infoSources.find(({ id }) => id === infoFrom)?.name),
    ),
  bestSellers: (scope) =>
    top(
      counted(
        '签约',
        ordersIn(scope).map(({ owner }) => nameOf(scope, owner)),
      ),
    ),
  bestInviters: (scope) =>
    top(
      counted(
        '邀约',
        visitsIn(scope).map(({ inviter }) => nameOf(scope, inviter)),
      ),
    ),
  visits: (scope) =>
    monthly({
      邀约: visitsIn(scope).map(({ promiseDateTime }) => [promiseDateTime]),
      到访: visitsIn(scope).map(({ arrivedDateTime }) => [arrivedDateTime]),
    }),
  income(scope) {
    const paid = (type: number): Event[] =>
      ordersIn(scope).flatMap((order) => (order.signedType === type ? [[order.paidAt, payableOf(order) / FEN_IN_TEN_THOUSAND_YUAN]] : []));
    return monthly({ 新签: paid(NEW), 续费: paid(RENEWED) });
  },
  refunds: (scope) =>
    monthly({
      退费: ordersIn(scope)
        .flatMap(({ refunds }) => refunds.flatMap(({ payouts }) => payouts))
        .map(({ time, amount }) => [time, amount / FEN_IN_TEN_THOUSAND_YUAN]),
    }),
  grades: (scope) =>
    counted(
      '学员',
      studentsIn(scope).map(({ grade }) => grades.find(({ id }) => id === grade)?.value),
      grades.map(({ value }) => value),
    ),
  schools: (scope) =>
    counted(
      '学员',
      studentsIn(scope).map(({ school }) => school),
    ),
  intentions(scope) {
    const [{ tags }] = parentTagGroups;
    const ids = familiesIn(scope).flatMap(({ parentTags }) => parentTags);
    return counted(
      '家长',
      ids.map((id) => tags.find((tag) => tag.id === id)?.name),
      tags.map(({ name }) => name),
    );
  },
  answeredCalls: ({ school, orgIds }) =>
    rate(
      '接通率',
      school.phoneCalls.filter(({ orgId }) => orgIds.has(orgId)).map(({ createdAt: time, seconds }) => ({ time, isGood: seconds > 0 })),
    ),
  lessonHours(scope) {
    const lessons = lessonsIn(scope);
    const names = [...new Set(lessons.map(({ subject }) => subject))];
    const hoursOf = (isHeld: boolean) =>
      names.map((name) =>
        sum(lessons.filter(({ subject, session }) => subject === name && !!session?.endedAt === isHeld).map(({ hours }) => hours)),
      );
    return {
      names,
      series: [
        { name: '已上', values: hoursOf(true) },
        { name: '未上', values: hoursOf(false) },
      ],
    };
  },
  presence: (scope) =>
    rate(
      '出勤率',
      lessonsIn(scope).flatMap(({ day: time, session }) =>
        session?.endedAt ? [...session.attendance.values()].map(({ status }) => ({ time, isGood: status === SignInStatus.signed })) : [],
      ),
    ),
  subjects: (scope) =>
    counted(
      '学员',
      groupsIn(scope).flatMap(({ subject, members }) => members.map(() => subject)),
    ),
  ownOrders: (scope) => monthly({ 签约: ordersIn(scope).flatMap(({ owner, paidAt }) => (owner === scope.userId ? [[paidAt]] : [])) }),
  ownVisits: (scope) =>
    monthly({ 到访: visitsIn(scope).flatMap(({ inviter, arrivedDateTime }) => (inviter === scope.userId ? [[arrivedDateTime]] : [])) }),
} satisfies Record<string, Count>;
