import dayjs from 'dayjs';

/** A folder that nobody has opened has no time. Without this check the date library would show the current one. */
export const formatTime = (time?: string) => (time ? dayjs(time).format('YYYY/MM/DD HH:mm') : '');
