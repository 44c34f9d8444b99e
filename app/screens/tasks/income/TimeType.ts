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

/** What each of them means now; a month ends with this moment. Picked days are nothing to be reckoned. */
export function rangeOf(timeType: TimeType): TimeRange | undefined {
  if (timeType === TimeType.DYNAMICTIME) return undefined;
  const now = dayjs();
  const end = timeType === TimeType.MONTH ? now : now.endOf(timeType);
  return { startTime: now.startOf(timeType).toISOString(), endTime: end.toISOString() };
}
