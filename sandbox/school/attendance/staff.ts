import type { School } from '..';
import { membersOf } from '../membership';
import { type Day, dayOf } from './days';

type Spell = [first: number, last: number];

/** Tells whether somebody was on the staff of an institution on a day. Otherwise nobody misses them. */
export function staffDaysIn({ personnel: { files, former } }: School, tenantId: string) {
  const spells = new Map<string, Spell[]>();
  const add = (userId: string, ...spell: Spell) => spells.set(userId, [...(spells.get(userId) ?? []), spell]);
  for (const { userId, entryDate, ...file } of files.values())
    if (file.tenantId === tenantId && entryDate) add(userId, dayOf(entryDate).start, Infinity);
  for (const { userId, entryDate, leavingDate, ...file } of former)
    if (file.tenantId === tenantId) add(userId, entryDate ? dayOf(entryDate).start : 0, dayOf(leavingDate).start);
  return (userId: string, { start }: Pick<Day, 'start'>) =>
    spells.get(userId)?.some(([first, last]) => first <= start && start <= last) ?? true;
}

/** The positions of those who are on the staff, and of those who were at some time since a day. */
export const positionsSince = ({ positions, personnel }: School, { start }: Pick<Day, 'start'>) => [
  ...positions,
  ...personnel.former.flatMap((file) => (dayOf(file.leavingDate).start >= start ? file.positions : [])),
];

/** Everybody who has worked in these organisations since a day, including those who have left in between. */
export const staffSince = (school: School, tenantId: string, orgIds: ReadonlySet<string>, day: Pick<Day, 'start'>) =>
  membersOf({ ...school, positions: positionsSince(school, day) }, tenantId, orgIds);
