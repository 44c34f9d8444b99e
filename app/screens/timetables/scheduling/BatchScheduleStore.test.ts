import { Modal } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { giveCard } from '../../../../sandbox/api/timetables/giveCard';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { fillForm } from '../../../forms/fillForm';
import { weekStart } from '../../../services/timetables/weeks';
import { type ScheduleDetailRecord, TimetableScheduleApi } from './api';
import { BatchDeleteStore } from './BatchDeleteClassScreen';
import { BatchScheduleStore } from './BatchScheduleClassScreen';

const mockClose = jest.fn();
const mockOpen = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({
  navigate: (...opening: unknown[]) => mockOpen(...opening),
  screenInFront: () => ({ goBack: mockClose }),
}));

const asked = jest.spyOn(Modal, 'alert').mockReturnValue(1);
const answer = (text: string) => {
  const buttons = asked.mock.lastCall![2] as { text: string; onPress: () => void }[];
  buttons.find((button) => button.text === text)!.onPress();
};

test('after a lost reply the planner looks at the teacher’s week and decides; lessons that a lost deletion has taken are said to be gone', async () => {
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
  const lesson = { scheduleId: timetable.lessons[0].id, teacherId, date: day.format() };

  const store = new BatchScheduleStore(lesson);
  fillForm(store.form, { week: '4', frequency: ['0'] });
  breakLink('/timetable/schedule/batch', 'after');
  await store.submit();
  expect([timetable.lessons.length, mockClose.mock.calls.length]).toEqual([4, 0]);
  const looking = store.submit();
  await new Promise((resolve) => setTimeout(resolve));
  answer('去查看');
  await looking;
  expect(mockOpen).toHaveBeenCalledWith('TeacherScheduleScreen', { teacherId, day: day.add(1, 'week').format() });

  const deletion = new BatchDeleteStore(lesson as ScheduleDetailRecord);
  deletion.setStartDate(day.toDate());
  deletion.setEndDate(day.add(4, 'week').toDate());
  breakLink('/timetable/schedule/batch', 'after');
  for (let time = 0; time < 2; time += 1) {
    deletion.submit();
    answer('确定');
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  expect(timetable.lessons).toEqual([]);
  expect(mockClose).not.toHaveBeenCalled();
  answer('知道了');
  expect(mockClose).toHaveBeenCalledTimes(1);
});
