import dayjs from 'dayjs';
import { schoolNow, setSchoolClock } from './schoolTime';

const PHONE = Date.parse('2027-01-04T23:58:00+08:00');

afterEach(() => {
  setSchoolClock(new Date().toUTCString());
  jest.useRealTimers();
});

test.each([
  ['is slow', 5 * 60_000, '2027-01-05 00:03:00'],
  ['is fast', -5 * 60_000, '2027-01-04 23:53:00'],
  ['is right, and the reply took some seconds', -4000, '2027-01-04 23:58:00'],
  ['is asked without an answer', NaN, '2027-01-04 23:58:00'],
])('the school’s time on a phone whose clock %s', (_, difference, time) => {
  jest.useFakeTimers({ now: PHONE });
  setSchoolClock(difference ? new Date(PHONE + difference).toUTCString() : undefined);
  expect(dayjs().format('YYYY-MM-DD HH:mm:ss')).toBe(time);
  expect(dayjs(schoolNow()).isSame(dayjs())).toBe(true);
});

test('a time without a zone is the school’s, and a moment is the same everywhere', () => {
  const moment = '2027-01-04T16:30:00.000Z';
  const told = ['2027-01-05 00:30', '2027/01/05 00:30:00', moment, '2027-01-05T01:30+09:00', Date.parse(moment), new Date(moment)];
  expect(told.map((time) => dayjs(time).toISOString())).toEqual(told.map(() => moment));
  expect(dayjs(moment).startOf('day').toISOString()).toBe('2027-01-04T16:00:00.000Z');
});
