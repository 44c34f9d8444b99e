import { PlanType, type ShiftPlan } from '../../../app/screens/attendance/records';
import { at, type Day, daysBetween, MINUTE } from './days';
import { shiftOf } from './shifts';

const HOUR = 60 * MINUTE;
const HOURS_OF_DAY = 8;

type PlanOn = (weekday: number) => ShiftPlan | undefined;

const officeHours: PlanOn = (weekday) => shiftOf('', '', '', weekday);

/** The working hours of a day, without the break. For people with free hours those of the office count. */
function spansOf(day: Day, planOn: PlanOn): [from: number, to: number][] {
  const own = planOn(day.weekday);
  const plan = own?.planType === PlanType.work && !own.officeTime ? officeHours(day.weekday) : own;
  if (!plan?.officeTime) return [];
  const [start, end] = [at(day, plan.officeTime), at(day, plan.closingTime!)];
  if (!plan.breakTime) return [[start, end]];
  return [
    [start, at(day, plan.breakTime)],
    [at(day, plan.endBreakTime!), end],
  ];
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Hours are counted between the two moments, to half an hour; days from the first to the last, both included. */
export function workingTime(startDate: string, endDate: string, inDays: boolean, planOn = officeHours) {
  const [start, end] = [Date.parse(startDate), Date.parse(endDate)];
  const spans = daysBetween(start, end).flatMap((day) => spansOf(day, planOn));
  if (inDays) return sum(spans.map(([from, to]) => to - from)) / HOUR / HOURS_OF_DAY;
  return Math.round((sum(spans.map(([from, to]) => Math.max(0, Math.min(end, to) - Math.max(start, from)))) / HOUR) * 2) / 2;
}
