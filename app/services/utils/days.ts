import dayjs, { type ConfigType } from 'dayjs';

/** The first moment of a day, as services take it; nothing where no day was chosen. */
export const startOfDay = (day?: ConfigType) => (day ? dayjs(day).startOf('day').toISOString() : undefined);

export const endOfDay = (day?: ConfigType) => (day ? dayjs(day).endOf('day').toISOString() : undefined);

/** Whether a moment lies in a range whose ends belong to it; an end that is missing is open. */
export const isBetween = (time: ConfigType, start?: ConfigType, end?: ConfigType) =>
  !(start && dayjs(time).isBefore(start)) && !(end && dayjs(time).isAfter(end));
