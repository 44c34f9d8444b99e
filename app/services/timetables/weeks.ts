import 'dayjs/locale/zh-cn';
import dayjs, { type ConfigType } from 'dayjs';

const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

export const weekdayOf = (day: ConfigType) => WEEKDAYS[dayjs(day).day()];

/** The Monday with which the week of a day begins. */
export const weekStart = (day?: ConfigType) => dayjs(day).locale('zh-cn').startOf('week').toDate();

/** How far calendars reach. */
export const calendarRange = () => ({
  minDate: dayjs().subtract(1, 'year').startOf('year').toDate(),
  maxDate: dayjs().add(1, 'year').endOf('year').toDate(),
});

export interface TimeRange {
  startTime: string;
  endTime: string;
}

/** As in "周三 09:00-09:45 10:00-10:45". */
export const slotText = (day: string, times: TimeRange[] = []) =>
  [day, ...times.map(({ startTime, endTime }) => `${startTime}-${endTime}`)].join(' ');
