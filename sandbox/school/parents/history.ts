import type { Family } from './families';

export const DAY = 24 * 60 * 60 * 1000;

/** A parent who has signed and with whom everything has happened. */
export const BUSY_FAMILY = 'f136';
const BUSY = 25;

/** How many records of each kind the seeded parents have: one has 25, the others up to four, one in five has none. */
export const countFor = ({ id }: Pick<Family, 'id'>) => (id === BUSY_FAMILY ? BUSY : (Number(id.slice(1)) - 1) % 5);

/** For every record of every parent, the newest first. */
export const eachRecord = <Row>(families: Family[], create: (family: Family, index: number) => Row[]) =>
  families.flatMap((family) => Array.from({ length: countFor(family) }, (_, index) => create(family, index)).flat());

/** On the hour, so many days from today. */
export function dayAt(days: number, hour: number) {
  const date = new Date(Date.now() + days * DAY);
  date.setHours(hour, 0, 0, 0);
  return date.toISOString();
}
