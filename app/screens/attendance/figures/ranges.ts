import dayjs, { type ConfigType } from 'dayjs';
import type { RangeType } from '../records';

/** Its days are written YYYY-MM-DD; the last one belongs to it. */
export interface AttendanceRange {
  dateType: RangeType;
  startTime: string;
  endTime: string;
}

const DAY = 'YYYY-MM-DD';

/** The whole week or month around a day. */
export const getTimeInterval = (dateType: RangeType, time?: ConfigType): AttendanceRange => ({
  dateType,
  startTime: dayjs(time).startOf(dateType).format(DAY),
  endTime: dayjs(time).endOf(dateType).format(DAY),
});

export const getTimeInterValString = (dateType: RangeType, startTime: string, endTime: string) =>
  dateType === 'month' ? dayjs(startTime).format('YYYY/MM') : `${dayjs(startTime).format('MM/DD')}-${dayjs(endTime).format('MM/DD')}`;

/** The range before or after this one; none that begins after today. */
export function stepFrom({ dateType, startTime }: AttendanceRange, operation: 'subtract' | 'add') {
  const start = dayjs(startTime)[operation](1, dateType);
  return start.isAfter(dayjs()) ? undefined : getTimeInterval(dateType, start);
}

/** A range as the platform is asked for it: from its first to its last moment. */
export const toRequest = ({ dateType, startTime, endTime }: AttendanceRange) => ({
  dateType,
  startTime: dayjs(startTime).startOf('day').toISOString(),
  endTime: dayjs(endTime).endOf('day').toISOString(),
});

/** Minutes as a number of hours. */
export const toHours = (minutes = 0) => Number((minutes / 60).toFixed(2));
