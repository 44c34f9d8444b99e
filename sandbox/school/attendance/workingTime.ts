const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** The school's clock, whatever zone this machine stands in. */
const ZONE = 8 * HOUR;

const NOON = 12;

/** Working hours by weekday, from Sunday: nobody works at weekends, nor on Friday afternoons. */
const SHIFTS: [from: number, to: number][][] = [
  [],
  ...Array.from({ length: 4 }, (): [number, number][] => [
    [8, NOON],
    [14, 18],
  ]),
  [[8, NOON]],
  [],
];

const HOURS_OF_DAY = 8;

/** Each day that the time touches, as the moment at which it begins, with its shifts. */
function daysBetween(start: number, end: number) {
  const days = [];
  for (let day = Math.floor(start / DAY) * DAY; day <= end; day += DAY) days.push({ day, shifts: SHIFTS[new Date(day).getUTCDay()] });
  return days;
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Hours are counted between the two moments, to half an hour; days from the first to the last, both included. */
export function workingTime(startDate: string, endDate: string, inDays: boolean) {
  const [start, end] = [startDate, endDate].map((date) => Date.parse(date) + ZONE);
  const days = daysBetween(start, end);
  if (inDays) return sum(days.map(({ shifts }) => sum(shifts.map(([from, to]) => to - from)) / HOURS_OF_DAY));
  const hours = days.flatMap(({ day, shifts }) =>
    shifts.map(([from, to]) => Math.max(0, Math.min(end, day + to * HOUR) - Math.max(start, day + from * HOUR)) / HOUR),
  );
  return Math.round(sum(hours) * 2) / 2;
}
