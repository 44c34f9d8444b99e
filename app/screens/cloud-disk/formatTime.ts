import dayjs from 'dayjs';

/** A folder that nobody has opened has no time, which the date library would read as now. */
export const formatTime = (time?: string) => (time ? dayjs(time).format('YYYY/MM/DD HH:mm') : '');
