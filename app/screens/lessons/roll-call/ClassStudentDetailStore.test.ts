import { Modal } from '@ant-design/react-native';
import { waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { sessionOf } from '../../../../sandbox/school/lessons/sessions';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { SignInStatus, SignInType } from '../../../services/timetables/RollCall';
import { attempt } from '../../../ui/loading/attempt';
import { ClassStudentDetailStore } from './ClassStudentDetailStore';

const { notSign, signed, leave, truancy } = SignInStatus;

test('whoever is on leave and comes after all is signed in; a child for whom a colleague has just entered leave is not, and does not pay', async () => {
  const said = jest.fn();
  setNotice({ text: said } as Partial<Notice> as Notice);
  const asked = jest.spyOn(Modal, 'alert').mockReturnValue(1);
  const { world, signIn } = connectSandbox();
  await signIn(5, 't1-o-2');
  const { timetable, sessions, students } = world.school;
  const lesson = timetable.lessons.find(({ teacherId }) => teacherId === 'u0005')!;
  const children = students.slice(0, 3).map(({ id: studentId }) => ({ studentId, cardId: 'none' }));
  Object.assign(lesson, { children, day: dayjs().format('YYYY-MM-DD'), outcome: undefined });
  sessions.delete(lesson.id);
  const { attendance } = sessionOf(sessions, lesson);
  const [ill, late, other] = children.map(({ studentId }) => studentId);
  const enter = (id: string, status: SignInStatus) => attendance.set(id, { status, type: SignInType.none });
  const statuses = () => [ill, late, other].map((id) => attendance.get(id)?.status ?? notSign);

  enter(late, truancy);
  const store = new ClassStudentDetailStore({ scheduleId: lesson.id, studentGroupId: lesson.groupId });
  await store.initIterator();
  expect(store.pageData.map(({ signInStatus }) => signInStatus)).toEqual([notSign, truancy, notSign]);
  store.selection.toggle(store.pageData[0]);
  store.selection.toggle(store.pageData[2]);
  enter(ill, leave);
  await store.onHandleSign();
  expect(statuses()).toEqual([leave, truancy, signed]);
  expect(said).toHaveBeenCalledWith(`${students[0].name}的出勤状态刚被修改，没有签到`);

  store.toggleAll();
  void store.onHandleSign();
  expect(statuses()).toEqual([leave, truancy, signed]);
  const buttons = asked.mock.lastCall![2] as { text: string; onPress: () => void }[];
  buttons.find(({ text }) => text === '确定')!.onPress();
  await waitFor(() => expect(statuses()).toEqual([signed, signed, signed]));

  enter(other, notSign);
  await store.renew();
  store.selection.toggle(store.pageData[2]);
  lesson.outcome = CourseStatus.EndedClass;
  await store.onHandleSign();
  expect(said).toHaveBeenLastCalledWith('课程状态已变为“已消课”，无法操作');
});

test('whoever comes back from a child whose status they have changed is told that the list loads', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(5, 't1-o-2');
  const { id: scheduleId, groupId: studentGroupId } = world.school.timetable.lessons.find(({ teacherId }) => teacherId === 'u0005')!;
  const store = new ClassStudentDetailStore({ scheduleId, studentGroupId });
  await store.initIterator();
  expect(store.pageData).not.toHaveLength(0);
  const loading = jest.requireMock<typeof import('../../../ui/loading/loading')>('../../../ui/loading/loading');
  const cover = jest.spyOn(loading, 'showLoadingLate');
  await attempt('提交中...', async () => {});
  await store.renewOnReturn();
  expect(cover).toHaveBeenCalledTimes(1);
});
