import dayjs from 'dayjs';
import type { School } from '..';
import type { Approval } from '../approvals';
import type { Member } from '../membership';
import { attendanceDayOf, type Day, dayOf } from './days';
import { type Leave, outcomeOf, type Settled } from './outcome';
import { type DayRecord, earlierDay, type Punch } from './punches';
import { shiftOf } from './shifts';
import { positionsSince, staffDaysIn } from './staff';

export interface AttendanceState {
  /** The attendance clock. */
  now: number;
  /** From this day on, only people who have punched count as having come. */
  opened: Day;
  records: Map<string, DayRecord>;
}

/** These people use the sandbox: today they punch for themselves. */
const USERS = 15;

export const keyOf = (tenantId: string, userId: string, day: Day) => `${tenantId} ${userId} ${day.text}`;

/** The state before anybody has punched in this sandbox: the example days reach up to now. */
export const untouched = (now = Date.now()): AttendanceState => ({ now, opened: attendanceDayOf(now), records: new Map() });

/** A leave that is counted in days lasts to the end of its last one. */
function leaveOf({ startTime, endTime, durationUnit }: { startTime: string; endTime: string; durationUnit?: number }): Leave {
  if (durationUnit !== 1) return { from: Date.parse(startTime), to: Date.parse(endTime) };
  return { from: dayOf(startTime).start, to: dayjs(endTime).endOf('day').valueOf() };
}

/** The template counts trips in days. */
const tripOf = (trip: { startTime: string; endTime: string }) => leaveOf({ ...trip, durationUnit: 1 });

function settle({ body, startUserId }: Approval, settledOf: (userId: string) => Settled) {
  for (const { componentName, value } of body) {
    const own = settledOf(startUserId);
    if (componentName === 'Leave' && value?.startTime) own.leaves.push(leaveOf(value));
    if (componentName === 'Adjustment' && value?.adjustmentTime) own.corrections.push(Date.parse(value.adjustmentTime));
    if (componentName !== 'Travel') continue;
    const trips = (value?.travelList ?? []).map((trip: Parameters<typeof tripOf>[0]) => ({ ...tripOf(trip), name: '出差' }));
    const travellers = new Set([startUserId, ...(value?.partners ?? []).map(({ userId }: { userId: string }) => userId)]);
    for (const userId of travellers) settledOf(userId).leaves.push(...trips);
  }
}

/** Leaves and corrections that were approved, by person. */
function settledIn({ approvals }: School, tenantId: string) {
  const byPerson = new Map<string, Settled>();
  const settledOf = (userId: string) => {
    const settled = byPerson.get(userId) ?? { leaves: [], corrections: [] };
    byPerson.set(userId, settled);
    return settled;
  };
  for (const approval of approvals) if (approval.status === 'approved' && approval.tenantId === tenantId) settle(approval, settledOf);
  return byPerson;
}

/** The first post of everybody in an institution. Their shift goes by it, whichever department somebody looks at. */
function postsIn(school: School, tenantId: string) {
  const own = new Set(school.organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  const titles = new Map<string, string>();
  for (const { orgId, userId, title } of positionsSince(school, { start: 0 }))
    if (own.has(orgId) && !titles.has(userId)) titles.set(userId, title);
  return titles;
}

/** Everybody's attendance in an institution, as it stands now. */
export function openBook(school: School, tenantId: string, { now, opened, records }: AttendanceState) {
  const settled = settledIn(school, tenantId);
  const posts = postsIn(school, tenantId);
  const wasStaffOn = staffDaysIn(school, tenantId);

  const isStaff = ({ person }: Member, day: Day) => wasStaffOn(person.userId, day);

  const planOf = (member: Member, day: Day) => {
    const { userId } = member.person;
    return isStaff(member, day) ? shiftOf(tenantId, userId, posts.get(userId) ?? '', day.weekday) : undefined;
  };

  function recordOf(member: Member, day: Day): DayRecord {
    const { userId } = member.person;
    const own = records.get(keyOf(tenantId, userId, day));
    if (own || day.start > opened.start || !isStaff(member, day)) return own ?? {};
    const isToday = day.start === opened.start;
    const hasJoinedToday = !wasStaffOn(userId, { start: day.start - 1 });
    if (isToday && (hasJoinedToday || Number(userId.slice(1)) <= USERS)) return {};
    const { go, off } = earlierDay(userId, day, planOf(member, day), now);
    const untilNow = (punch?: Punch) => (punch?.time && punch.time <= now ? punch : undefined);
    return { go: untilNow(go), off: untilNow(off) };
  }

  return {
    now,
    isStaff,
    planOf,
    recordOf,
    outcome: (member: Member, day: Day) =>
      outcomeOf(recordOf(member, day), planOf(member, day), day, now, settled.get(member.person.userId)),
  };
}

export type Book = ReturnType<typeof openBook>;
