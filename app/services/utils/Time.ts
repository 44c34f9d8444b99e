import dayjs, { type ConfigType } from 'dayjs';

const WEEKDAYS = ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'];

const twoDigits = (value: string) => value.padStart(2, '0');

function getHMS(seconds: number, padded = false) {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => String(Math.floor(part)));
  const [hours, minutes, rest] = padded ? parts.map(twoDigits) : parts;
  return { hours, minutes, seconds: rest };
}

/** Times as a person reads them; durations are in seconds. */
export const Time = {
  getRelativeTime(value: ConfigType) {
    const [time, now] = [dayjs(value), dayjs()];
    if (time.isAfter(now, 'day')) return time.format('YYYY-MM-DD HH:mm');
    if (time.isSame(now, 'day')) return time.format('HH:mm');
    if (time.isSame(now, 'week')) return WEEKDAYS[time.day()];
    return time.format(time.isSame(now, 'year') ? 'MM/DD HH:mm' : 'YYYY/MM/DD HH:mm');
  },

  getRelativeZHTime(value: ConfigType) {
    const [time, now] = [dayjs(value), dayjs()];
    if (time.isSame(now, 'day')) return '今天';
    if (time.isSame(now.subtract(1, 'day'), 'day')) return '昨天';
    return time.format(time.isSame(now, 'year') ? 'M月D日' : 'YY年M月D日');
  },

  getHMS,

  getTimeStr(duration = 0) {
    const { hours, minutes, seconds } = getHMS(duration);
    if (duration < 60) return `${duration}秒`;
    return duration < 3600 ? `${minutes}分${seconds}秒` : `${hours}小时${minutes}分${seconds}秒`;
  },

  formatMediaTime: (duration: number) => [duration / 60, duration % 60].map((part) => twoDigits(String(Math.floor(part)))).join(':'),
};
