import type { ShiftPlan } from '../../../app/screens/attendance/records';
import { at, type Day, MINUTE } from './days';

/** What somebody did at one end of their day. A missing punch can have a remark too. */
export interface Punch {
  time?: number;
  poi?: string;
  isField?: boolean;
  remark?: string;
  photo?: string[];
}

/** The one record of a person's day, from which every figure is worked out. */
export interface DayRecord {
  go?: Punch;
  off?: Punch;
}

/** The door of the school, as people take a picture of it. */
export const DOOR = 'attendance/door.jpg';

/** The example data reaches this far back. */
const REACH = 366 * 24 * 60 * MINUTE;

/** The same number for the same person and day, spread over all of them. */
function chance(userId: string, day: Day, salt: number) {
  let mixed = Number(userId.slice(1)) * 2654435761 + Math.round(day.start / 86_400_000) * 40503 + salt * 97;
  mixed = Math.imul(mixed ^ (mixed >>> 15), 2246822519);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 3266489917);
  return (mixed ^ (mixed >>> 16)) >>> 0;
}

const away = { poi: '北京市东城区王府井大街88号', isField: true };

/** What went wrong on a day. The number is one of eighty, and most of them stand for a day without a mishap. */
function mishap(number: number, go: Punch, off: Punch, plan: ShiftPlan): DayRecord {
  const told = { remark: '陪学员参加竞赛', photo: [DOOR] };
  if (number === 0) return {};
  if (number <= 3) return { go: { ...go, time: go.time! + (30 + number * 11) * MINUTE }, off };
  if (number <= 5) return { go, off: { ...off, time: off.time! - (30 + number * 7) * MINUTE } };
  if (number === 6) return { off };
  if (number === 7) return { go };
  if (!plan.enableFieldPunch) return { go, off };
  if (number === 8) return { go: { ...go, ...away, ...told }, off };
  if (number === 9) return { go, off: { ...off, ...away, ...told } };
  if (number === 10) return { go: { ...go, ...away, ...told }, off: { ...off, ...away } };
  if (number === 11) return { go: { ...go, ...away, time: go.time! + 45 * MINUTE }, off };
  return { go, off };
}

/** Somebody's day before the school began to use this sandbox. */
export function earlierDay(userId: string, day: Day, plan: ShiftPlan | undefined, now: number): DayRecord {
  if (day.start < now - REACH) return {};
  const number = chance(userId, day, 1) % 80;
  const isFree = !plan || plan.planType !== 0;
  if (isFree && number) return {};
  const poi = plan?.placeDto?.[0].poi ?? '北京市朝阳区朝阳北路118号';
  const go = { poi, time: at(day, plan?.officeTime ?? '09:00') - (chance(userId, day, 2) % 25) * MINUTE };
  const off = { poi, time: at(day, plan?.closingTime ?? '17:00') + (chance(userId, day, 3) % 40) * MINUTE };
  return isFree ? { go, off } : mishap(number, go, off, plan);
}
