import { type ClassGroupRecord, TimetableScheduleApi } from './api';
import { ClassGroupTimetableStore } from './ScheduleClassStore';

jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: jest.fn() }));

test('nobody waits for the hours of a group to see its week; a lesson that was booked is not shown as a free slot when the week fails to load', async () => {
  const store = new ClassGroupTimetableStore({ id: 'group', teachers: [{ id: 't', name: '陈思雨' }] } as ClassGroupRecord);
  const slot = { sequence: 1, date: '2027-01-04' } as Parameters<typeof store.onClickSchedule>[0];
  const weeks = jest.spyOn(TimetableScheduleApi, 'getTeacherSchedule').mockResolvedValue([{ date: slot.date, info: [] }]);
  jest.spyOn(TimetableScheduleApi, 'getClassDetail').mockReturnValue(new Promise(() => {}));
  await store.getScheduleData();
  expect(store.week.data).toHaveLength(1);

  jest.spyOn(TimetableScheduleApi, 'scheduleClass').mockResolvedValue(undefined);
  weeks.mockRejectedValue(new Error('offline'));
  store.onClickSchedule(slot);
  await new Promise((resolve) => setTimeout(resolve));
  expect([store.week.data, store.week.hasFailed]).toEqual([undefined, true]);
});
