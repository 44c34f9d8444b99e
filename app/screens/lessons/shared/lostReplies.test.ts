import { AxiosError } from 'axios';
import dayjs from 'dayjs';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { SignInStatus } from '../../../services/timetables/RollCall';
import { ExceptionSpecificationStore } from '../exceptions/ExceptionSpecificationStore';
import { AttendClassLeaveStore, LeaveReason } from '../leave/AttendClassLeaveStore';
import { ChangeStuStatusStore } from '../roll-call/ChangeStuStatusStore';

const mockClose = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ goBack: mockClose, endAt: mockClose }) }));
const said = jest.fn();
setNotice({ text: said } as Partial<Notice> as Notice);

const TEACHER = 5;

/** A lesson of the teacher on a day from today. */
async function open(days: number) {
  const { world, signIn } = connectSandbox();
  await signIn(TEACHER, 't1-o-2');
  const today = dayjs().format('YYYY-MM-DD');
  const lesson = world.school.timetable.lessons.find(({ teacherId, day }) => teacherId === 'u0005' && day > today)!;
  lesson.day = dayjs().add(days, 'day').format('YYYY-MM-DD');
  world.school.sessions.delete(lesson.id);
  return { scheduleId: lesson.id, studentId: lesson.children[0].studentId };
}

test.each([
  [
    '请假',
    'leaveClass' as const,
    async () => {
      const store = new AttendClassLeaveStore((await open(1)).scheduleId);
      store.choose(LeaveReason.students);
      store.onChangeText('全家出游');
      return store.submit;
    },
  ],
  [
    '异常说明',
    'exceptionConsume' as const,
    async () => {
      const { scheduleId } = await open(-1);
      const store = new ExceptionSpecificationStore({ scheduleId, selectedDate: new Date(), data: {} as never });
      store.onHadClassFlag(0);
      store.onChangeReason(1);
      store.onChangeText('停电');
      return store.requestSubmit;
    },
  ],
  [
    '修改出勤状态',
    'updateSignStatus' as const,
    async () => {
      const store = new ChangeStuStatusStore(await open(0), SignInStatus.notSign);
      store.form.bindField('signInStatus', { initialValue: [SignInStatus.leave], rules: [] });
      store.form.bindField('signInStatusChangeReason', { initialValue: '感冒', rules: [] });
      return store.submit;
    },
  ],
])('%s: after a lost reply the next try closes the screen, instead of telling of a change by somebody else', async (_, call, fill) => {
  const send: (...args: any[]) => Promise<unknown> = CourseApi[call];
  const sent = jest.spyOn(CourseApi, call).mockImplementationOnce(async (...args: unknown[]) => {
    await send(...args);
    jest.spyOn(CourseApi, 'getClassDetail').mockRejectedValueOnce(new AxiosError('offline'));
    throw new AxiosError('timeout');
  });
  const submit = await fill();
  mockClose.mockClear();
  await submit();
  expect(mockClose).not.toHaveBeenCalled();
  await submit();
  expect([mockClose.mock.calls.length, sent.mock.calls.length, said.mock.calls]).toEqual([1, 1, []]);
  jest.restoreAllMocks();
});
