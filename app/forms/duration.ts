import dayjs from 'dayjs';

/** Every day that has begun counts as a whole one, so the shortest range is one day. */
export function daysText(start: Date, end: Date) {
  const days = dayjs(end).diff(start, 'day');
  return days >= 0 ? `${days + 1}天` : '';
}

export function minutesText(start: Date, end: Date) {
  if (end < start) return '';
  const minutes = dayjs(end).diff(start, 'minute');
  if (minutes < 60) return `${minutes}分`;
  const hours = `${Math.floor(minutes / 60)}小时`;
  return minutes % 60 ? `${hours} ${minutes % 60}分` : hours;
}
