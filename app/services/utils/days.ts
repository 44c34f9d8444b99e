import dayjs, { type ConfigType } from 'dayjs';

/** For wheels that end or begin with the present, which they ask when they open. */
export const now = () => dayjs();

/** The start of a day in the format of the services. Undefined if no day is chosen. */
export const startOfDay = (day?: ConfigType) => (day ? dayjs(day).startOf('day').toISOString() : undefined);

export const endOfDay = (day?: ConfigType) => (day ? dayjs(day).endOf('day').toISOString() : undefined);

/** Whether a time lies within a range, including its ends. A missing end doesn't limit it. */
export const isBetween = (time: ConfigType, start?: ConfigType, end?: ConfigType) =>
  !(start && dayjs(time).isBefore(start)) && !(end && dayjs(time).isAfter(end));
