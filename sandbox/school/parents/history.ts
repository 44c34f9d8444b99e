import type { Family } from './families';

const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;

/** A parent who has signed and with whom everything has happened. */
export const BUSY_FAMILY = 'f136';
const BUSY = 25;

/** How many records of each kind the seeded parents have: one has 25, the others up to four, one in five has none. */
export const countFor = ({ id }: Pick<Family, 'id'>) => (id === BUSY_FAMILY ? BUSY : (Number(id.slice(1)) - 1) % 5);

/** Calls `create` for each record that a parent is to have. Index 0 is the newest one. */
export const eachRecord = <Row>(families: Family[], create: (family: Family, index: number) => Row[]) =>
  families.flatMap((family) => Array.from({ length: countFor(family) }, (_, index) => create(family, index)).flat());

const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);

/** Moves a moment of the past into the hours of work of its day. Moments keep their order. */
export function atWork(time: number, now: number) {
  const day = startOfDay(time);
  const isToday = day === startOfDay(now);
  const [begin, end] = [day + 9 * HOUR, isToday ? now : day + 19 * HOUR];
  if (end < begin) return new Date(time).toISOString();
  return new Date(begin + ((time - day) / (isToday ? now - day : DAY)) * (end - begin)).toISOString();
}

/** The full hour on the day that lies so many days from today. */
export function dayAt(days: number, hour: number) {
  const date = new Date(Date.now() + days * DAY);
  date.setHours(hour, 0, 0, 0);
  return date.toISOString();
}
