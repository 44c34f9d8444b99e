import dayjs from 'dayjs';
import { callStatusAt } from './callStatus';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** 4 January 2027 is a Monday. */
test.each([
  ['2027-01-06 12:00', '2027-01-06 09:00', true, '今日呼出'],
  ['2027-01-06 12:00', '2027-01-05 23:00', false, '昨日呼出未接通'],
  ['2027-01-06 12:00', '2027-01-04 08:00', true, '本周呼出'],
  ['2027-01-06 12:00', '2027-01-03 20:00', false, '本周未呼出'],
  ['2027-01-06 12:00', undefined, undefined, '本周未呼出'],
  ['2027-01-06 12:00', '2027-01-06 12:03', true, '今日呼出'],
  ['2027-01-06 12:00', '2027-01-07 09:00', true, '本周未呼出'],
  ['2027-01-04 12:00', '2027-01-03 20:00', true, '昨日呼出'],
  ['2027-01-04 12:00', '2027-01-02 20:00', true, '本周未呼出'],
  ['2027-01-10 12:00', '2027-01-04 08:00', true, '本周呼出'],
])('at %s a call of %s (answered: %s) shows as %s', (now, lastContactTime, lastContactSuccess, title) => {
  jest.setSystemTime(dayjs(now).toDate());
  expect(callStatusAt()({ lastContactTime, lastContactSuccess }).title).toBe(title);
});
