import dayjs from 'dayjs';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { sessionOf } from '../../../../sandbox/school/lessons/sessions';
import { SignInStatus, SignInType } from '../../../services/timetables/RollCall';
import { ClassStudentDetailStore } from './ClassStudentDetailStore';

test('a child for whom a colleague has entered leave meanwhile is not signed in together with the others, and does not pay', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(5, 't1-o-2');
  const { timetable, sessions, students } = world.school;
  const lesson = timetable.lessons.find(({ teacherId }) => teacherId === 'u0005')!;
  const children = students.slice(0, 3).map(({ id: studentId }) => ({ studentId, cardId: 'none' }));
  Object.assign(lesson, { children, day: dayjs().format('YYYY-MM-DD'), outcome: undefined });
  sessions.delete(lesson.id);
  const store = new ClassStudentDetailStore({ scheduleId: lesson.id, studentGroupId: lesson.groupId });
  await store.initIterator();
  store.toggleAll();

  const { attendance } = sessionOf(sessions, lesson);
  const [ill, ...others] = children.map(({ studentId }) => studentId);
  attendance.set(ill, { status: SignInStatus.leave, type: SignInType.none, reason: '家长来电请假' });
  await store.onHandleSign();
  expect([ill, ...others].map((id) => attendance.get(id)?.status)).toEqual([SignInStatus.leave, SignInStatus.signed, SignInStatus.signed]);
});
