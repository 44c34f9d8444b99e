import dayjs from 'dayjs';

const weekday = (day: dayjs.Dayjs) => ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'][day.day()];

/** The time label in a chat. */
export function formatChatDate(time: number | string) {
  const day = dayjs(Number(time));
  const clock = day.format('HH:mm');
  if (day.isSame(dayjs(), 'day')) return clock;
  if (day.isSame(dayjs().subtract(1, 'day'), 'day')) return `昨天${clock}`;
  if (day.isBefore(dayjs()) && day.isSame(dayjs(), 'week')) return weekday(day) + clock;
  return day.format('YYYY/MM/DD HH:mm');
}

/** The time label in the conversation list. */
export function formatChatListDate(time: number | Date) {
  const day = dayjs(time);
  const today = dayjs().startOf('day');
  if (day.isAfter(dayjs())) return day.format('MM/DD\u00a0HH:mm');
  if (day.isAfter(today)) return day.format('HH:mm');
  if (day.isAfter(today.subtract(1, 'day'))) return '昨天';
  if (day.isAfter(today.subtract(6, 'day'))) return weekday(day);
  return day.format('YYYY/MM/DD');
}
