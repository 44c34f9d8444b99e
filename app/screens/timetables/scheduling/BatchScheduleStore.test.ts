import { AxiosError } from 'axios';
import dayjs from 'dayjs';
import { giveCard } from '../../../../sandbox/api/timetables/giveCard';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { weekStart } from '../../../services/timetables/weeks';
import { TimetableScheduleApi } from './api';
import { BatchScheduleStore } from './BatchScheduleClassScreen';

const mockClose = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ goBack: mockClose }) }));

test('lessons whose repetition lost its reply are not planned twice', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(1);
  const { timetable, students } = world.school;
  Object.assign(timetable, { lessons: [], rules: [] });
  const group = timetable.groups.find(({ orgId, teachers }) => orgId === 't1-o-2' && teachers.length)!;
  const card = giveCard(world.school, { id: 'card', studentId: students[0].id, hours: 20 });
  const members = [{ studentId: students[0].id, cardId: card.id }];
  Object.assign(group, { members, scheduleDateStart: undefined, scheduleDateEnd: undefined });
  const day = dayjs(weekStart()).add(1, 'week');
  const [teacherId] = group.teachers;
  await TimetableScheduleApi.scheduleClass(group.id, teacherId, day.toDate(), 5);

  const send = TimetableScheduleApi.batchSchedule;
  const sent = jest.spyOn(TimetableScheduleApi, 'batchSchedule').mockImplementationOnce(async (...args) => {
    await send(...args);
    jest.spyOn(TimetableScheduleApi, 'getTeacherSchedule').mockRejectedValueOnce(new AxiosError('offline'));
    throw new AxiosError('timeout');
  });
  const slot = { teacherId, groupId: group.id, date: day.format('YYYY-MM-DD'), sequence: 5 };
  const store = new BatchScheduleStore({ scheduleId: timetable.lessons[0].id, slot });
  store.form.bindField('week', { initialValue: '4', rules: [] });
  store.form.bindField('frequency', { initialValue: ['0'], rules: [] });
  await store.submit();
  expect([timetable.lessons.length, mockClose.mock.calls.length]).toEqual([4, 0]);
  await store.submit();
  expect([sent.mock.calls.length, mockClose.mock.calls.length]).toEqual([1, 1]);
});
