import dayjs, { type ConfigType } from 'dayjs';

export const MINUTE = 60_000;

/** A local day. Its start is a moment in milliseconds: thousands of people are counted over whole months. */
export interface Day {
  /** YYYY-MM-DD */
  text: string;
  start: number;
  /** 0 is Sunday. */
  weekday: number;
}

/** The attendance day begins and ends at four in the morning. */
export const NIGHT = 4 * 60 * MINUTE;

export function dayOf(time?: ConfigType): Day {
  const start = dayjs(time).startOf('day');
  return { text: start.format('YYYY-MM-DD'), start: start.valueOf(), weekday: start.day() };
}

export const attendanceDayOf = (time: number) => dayOf(time - NIGHT);

/** Every day that the range touches; its ends may come with any time of day. */
export function daysBetween(from: ConfigType, to: ConfigType) {
  const days: Day[] = [];
  const last = dayjs(to);
  for (let day = dayjs(from).startOf('day'); !day.isAfter(last); day = day.add(1, 'day')) days.push(dayOf(day));
  return days;
}

const clocks = new Map<string, number>();

/** An HH:mm text as milliseconds from midnight. Shifts have few different ones, and are asked for them all the time. */
function sinceMidnight(clock: string) {
  let time = clocks.get(clock);
  if (time === undefined) {
    const [hours, minutes] = clock.split(':').map(Number);
    time = (hours * 60 + minutes) * MINUTE;
    clocks.set(clock, time);
  }
  return time;
}

export const at = ({ start }: Day, clock: string) => start + sinceMidnight(clock);

export const clockOf = (time: number) => dayjs(time).format('HH:mm');
