import { AttendanceStatisticsApi } from './AttendanceStatisticsApi';
import { AttendanceCalendarStore } from './calendar/AttendanceCalendarStore';
import { PunchCardApi } from './PunchCardApi';

const week = { dateType: 'week', startTime: '2027-03-08', endTime: '2027-03-14' } as const;

globalThis.answerRequest = async (config) => ({ status: 200, statusText: '', headers: {}, data: null, config });

test.each([
  ['own', () => PunchCardApi.getClassesWeeks('week', week.startTime, week.endTime)],
  ["a colleague's", () => AttendanceStatisticsApi.getPersonStatics({ ...week, userId: 'u' })],
])('%s figures of a week without any are empty, not lost', async (_, ask) => {
  await expect(ask()).resolves.toEqual({});
});

test.each([undefined, 'u'])('a month without records has no dots, and did not fail', async (userId) => {
  const { month } = new AttendanceCalendarStore(userId);
  await month.load();
  expect([month.hasFailed, month.data]).toEqual([false, {}]);
});
