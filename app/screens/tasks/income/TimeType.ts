import dayjs from 'dayjs';

export enum TimeType {
  MONTH = 'month',
  WEEK = 'week',
  DAY = 'day',
  /** Between two days that somebody has picked. */
  DYNAMICTIME = 'dynamicTime',
}

export interface TimeRange {
  startTime: string;
  endTime: string;
}

/** The days that a kind of range stands for at present; a month ends now. Undefined for days that the user picks. */
export function rangeOf(timeType: TimeType): TimeRange | undefined {
  if (timeType === TimeType.DYNAMICTIME) return undefined;
  const now = dayjs();
  const end = timeType === TimeType.MONTH ? now : now.endOf(timeType);
  return { startTime: now.startOf(timeType).toISOString(), endTime: end.toISOString() };
}
