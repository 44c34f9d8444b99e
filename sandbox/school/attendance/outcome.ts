import { BeOut, PlanType, PunchStatus, type ShiftPlan } from '../../../app/screens/attendance/records';
import { AttendanceStatusKey as Key } from '../../../app/screens/attendance/statuses';
import { at, clockOf, type Day, MINUTE, NIGHT } from './days';
import type { DayRecord, Punch } from './punches';
import { rest } from './shifts';

const { normal, late, leaveEarly, lackCard } = PunchStatus;

export interface Leave {
  from: number;
  to: number;
  /** What the calendar calls a whole day of it, where it is no ordinary leave. */
  name?: string;
}

/** What approvals have settled for one person. */
export interface Settled {
  leaves: Leave[];
  /** Moments of punches that were missed. */
  corrections: number[];
}

export interface EvaluatedPunch extends Punch {
  isCorrected?: boolean;
}

export interface Outcome {
  plan?: ShiftPlan;
  go: EvaluatedPunch;
  off: EvaluatedPunch;
  startStatus?: PunchStatus;
  endStatus?: PunchStatus;
  lateTime: number;
  leaveEarlyTime: number;
  /** In minutes. */
  workTime: number;
  /** The attendance day has ended. */
  isOver: boolean;
  isExpected: boolean;
  hasCome: boolean;
  /** Everything that the person counts as on this day; the main state first. */
  states: Key[];
}

/** Somebody who is away for a part of the day works for the rest of it. A whole day away is a day off. */
function withoutLeave(plan: ShiftPlan | undefined, day: Day, leaves: Leave[]): ShiftPlan | undefined {
  if (plan?.planType !== PlanType.work) return plan;
  const { officeTime = '09:00', closingTime = '18:00', breakTime, endBreakTime } = plan;
  let [start, end] = [at(day, officeTime), at(day, closingTime)];
  const [pause, resume] = breakTime && endBreakTime ? [at(day, breakTime), at(day, endBreakTime)] : [0, 0];
  const isPause = (time: number) => time >= pause && time <= resume;
  // One leave can follow another.
  for (const { from, to } of [...leaves].sort((one, other) => one.from - other.from))
    if (from <= start && to > start) start = isPause(to) ? resume : to;
  for (const { from, to } of [...leaves].sort((one, other) => other.to - one.to))
    if (to >= end && from < end) end = isPause(from) ? pause : from;
  const isOfDay = ({ from, to }: Leave) => from < at(day, closingTime) && to > at(day, officeTime);
  if (start >= end) return { ...rest, planShortName: leaves.find(isOfDay)?.name ?? '请假' };
  if (!plan.officeTime) return plan;
  return { ...plan, officeTime: clockOf(start), closingTime: clockOf(end) };
}

function withCorrections({ go = {}, off = {} }: DayRecord, day: Day, middle: number, corrections: number[]) {
  const punches: { go: EvaluatedPunch; off: EvaluatedPunch } = { go, off };
  for (const time of corrections) {
    if (time < day.start + NIGHT || time >= day.start + NIGHT + 24 * 60 * MINUTE) continue;
    const side = time < middle ? 'go' : 'off';
    punches[side] = { ...punches[side], time, poi: undefined, isField: false, isCorrected: true };
  }
  return punches;
}

function minutesWorked({ go, off }: { go: Punch; off: Punch }, day: Day, plan?: ShiftPlan) {
  if (!go.time || !off.time || off.time <= go.time) return 0;
  const { breakTime, endBreakTime } = plan ?? {};
  const pause = breakTime && endBreakTime ? Math.min(off.time, at(day, endBreakTime)) - Math.max(go.time, at(day, breakTime)) : 0;
  return Math.round((off.time - go.time - Math.max(0, pause)) / MINUTE);
}

const aMinute = (time: number) => Math.max(1, Math.floor(time / MINUTE));

/** What a day's record comes to at this moment. */
export function outcomeOf(record: DayRecord, planned: ShiftPlan | undefined, day: Day, now: number, settled?: Settled): Outcome {
  const plan = settled?.leaves.length ? withoutLeave(planned, day, settled.leaves) : planned;
  const isExpected = plan?.planType === PlanType.work;
  const office = isExpected && plan.officeTime ? at(day, plan.officeTime) : 0;
  const closing = isExpected && plan.closingTime ? at(day, plan.closingTime) : 0;
  const middle = office && closing ? (office + closing) / 2 : at(day, '12:30');
  const { go, off } = withCorrections(record, day, middle, settled?.corrections ?? []);
  const isOver = now >= day.start + NIGHT + 24 * 60 * MINUTE;
  const hasCome = !!(go.time || off.time);

  const isLate = !!office && !!go.time && !go.isCorrected && go.time >= office + MINUTE;
  const isEarly = !!closing && !!off.time && !off.isCorrected && off.time < closing;
  const lacksGo = hasCome && !go.time;
  const lacksOff = hasCome && !off.time && isOver;
  const isMissing = isOver || (office > 0 && now > middle);

  const states: Key[] = [];
  if (!plan) states.push(Key.noPlanCount);
  else if (!isExpected) states.push(Key.rest);
  else if (!hasCome) states.push(isOver ? Key.absenteeism : Key.noAttendance);
  if (isLate) states.push(Key.late);
  if (isEarly) states.push(Key.leaveEarly);
  if (lacksGo || lacksOff) states.push(Key.lackCard);
  if (hasCome && isExpected && !states.length) states.push(Key.normal);
  if (go.isField || off.isField) states.push(Key.field);

  return {
    plan,
    go,
    off,
    startStatus: go.time ? (isLate ? late : normal) : isMissing && (isExpected || hasCome) ? lackCard : undefined,
    endStatus: off.time ? (isEarly ? leaveEarly : normal) : isOver && (isExpected || hasCome) ? lackCard : undefined,
    lateTime: isLate ? aMinute(go.time! - office) : 0,
    leaveEarlyTime: isEarly ? aMinute(closing - off.time! + MINUTE - 1) : 0,
    workTime: minutesWorked({ go, off }, day, plan),
    isOver,
    isExpected,
    hasCome,
    states,
  };
}

export const fieldWorkOf = ({ go, off }: Outcome): BeOut =>
  (go.isField ? BeOut.morningField : BeOut.NotField) + (off.isField ? BeOut.afternoonField : BeOut.NotField);
