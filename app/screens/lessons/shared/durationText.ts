import dayjs, { type ConfigType } from 'dayjs';

/** When a lesson began or ended, to the second. */
export const timeText = (time?: string) => (time ? dayjs(time).format('YYYY/MM/DD HH:mm:ss') : '--');

const HOUR = 3600;
const DAY = 24 * HOUR;

/** How long a lesson took, as in "1小时2分5秒". Times that were chosen by the minute have no odd seconds. */
export function durationText(start?: ConfigType, end?: ConfigType, toTheMinute = false) {
  if (!start || !end) return '--';
  const seconds = dayjs(end).unix() - dayjs(start).unix();
  if (seconds >= DAY) return '--';
  return `${Math.floor(seconds / HOUR)}小时${Math.floor((seconds % HOUR) / 60)}分${toTheMinute ? 0 : seconds % 60}秒`;
}
