/** When lessons can be held on every day of the week. */
export interface Slot {
  /** Counts from 1. */
  sequence: number;
  startTime: string;
  endTime: string;
}

const slots = (...times: string[]): Slot[] =>
  times.map((time, index) => {
    const [startTime, endTime] = time.split('-');
    return { sequence: index + 1, startTime, endTime };
  });

/** The slots of each institution, for all of its campuses. Institutions that are not named have no timetable. */
const templates: Record<string, Slot[]> = {
  t1: slots(
    ...['08:00-08:45', '08:55-09:40', '10:00-10:45', '10:55-11:40', '14:00-14:45'],
    ...['14:55-15:40', '16:00-16:45', '16:55-17:40', '18:30-19:15', '19:25-20:10'],
  ),
  t2: slots('09:00-10:00', '10:15-11:15', '14:00-15:00', '15:15-16:15', '18:00-19:00'),
};

export const slotsOf = (tenantId: string) => templates[tenantId] ?? [];

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3));

/** A longer pause is lunch or supper. */
const LONGEST_PAUSE = 30;

/** The slots of a lesson that begins in this one and takes so many; none where lunch, supper or the evening comes before its end. */
export function slotsInARow(tenantId: string, first: number, count: number) {
  const row = slotsOf(tenantId).slice(first - 1, first - 1 + count);
  const isWhole = row.length === count;
  const hasBreak = row.some((slot, index) => index && minutesOf(slot.startTime) - minutesOf(row[index - 1].endTime) > LONGEST_PAUSE);
  return isWhole && !hasBreak ? row.map(({ sequence }) => sequence) : undefined;
}
