import dayjs from 'dayjs';
import { today } from './today';

const weekday = (day: dayjs.Dayjs) => ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'][day.day()];

/** The time label in a chat. */
export function formatChatDate(time: number | string) {
  const day = dayjs(Number(time));
  const clock = day.format('HH:mm');
  if (day.isSame(today(), 'day')) return clock;
  if (day.isSame(today().subtract(1, 'day'), 'day')) return `昨天${clock}`;
  if (day.isBefore(today()) && day.isSame(today(), 'week')) return weekday(day) + clock;
  return day.format('YYYY/MM/DD HH:mm');
}

/** The time label in the conversation list. */
export function formatChatListDate(time: number | Date) {
  const day = dayjs(time);
  if (day.isAfter(today(), 'day')) return day.format('MM/DD\u00a0HH:mm');
  if (day.isAfter(today())) return day.format('HH:mm');
  if (day.isAfter(today().subtract(1, 'day'))) return '昨天';
  if (day.isAfter(today().subtract(6, 'day'))) return weekday(day);
  return day.format('YYYY/MM/DD');
}
