import dayjs from 'dayjs';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseDetail, CourseRecord, SignStatistics } from '../../../services/timetables/CourseRecord';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { ClassDetailStore } from '../detail/ClassDetailStore';
import { SignType, Util } from '../shared/lessonDialogs';
import { DailyScheduleListStore } from './DailyScheduleListStore';

const mockOpen = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({
  navigate: jest.fn(),
  screenInFront: () => ({ isInFront: () => true, navigate: mockOpen }),
}));

const row = { scheduleId: 'lesson', status: CourseStatus.WaitClass } as CourseRecord;
const nobody = { signIn: 0, unSignIn: 3, leave: 0, truant: 0 } as SignStatistics;

let store: DailyScheduleListStore;
const started = jest.spyOn(CourseApi, 'attendClass').mockResolvedValue(undefined as never);
const charged = jest.spyOn(CourseApi, 'consumeClass').mockResolvedValue(undefined as never);
const detail = jest.spyOn(CourseApi, 'getClassDetail');
const list = jest.spyOn(CourseApi, 'getAttendClassList');
const statistics = jest.spyOn(CourseApi, 'getSignStatusStatic');
const asked = jest.spyOn(Util, 'alertSign');

beforeEach(async () => {
  jest.clearAllMocks();
  list.mockResolvedValue({ total: 1, data: [row] });
  statistics.mockResolvedValue(nobody);
  detail.mockResolvedValue({ scheduleInfo: { status: CourseStatus.WaitEndClass } } as CourseDetail);
  store = new DailyScheduleListStore('2027-01-06');
  await store.initIterator();
});

test('the lessons of a day go with it, also when those of the next one do not load', async () => {
  list.mockRejectedValue(new Error('offline'));
  const load = store.turn(1);
  expect([store.showDateString, store.pageData]).toEqual(['01月07日 周四', []]);
  await load;
  expect([store.isMissing, store.isTotalKnown]).toEqual([true, false]);
});

test.each([
  ['2027-01-06', dayjs().format('MM月DD日')],
  ['2027-01-05', '01月06日'],
])('on the day after %s the list shows %s', (lastDay, shown) => {
  const warned = jest.spyOn(CourseApi, 'getExceptionValid').mockResolvedValue(false);
  store.followDay(lastDay);
  expect([store.showDateString.split(' ')[0], warned.mock.calls.length]).toEqual([shown, 1]);
});

test('before anybody was called a lesson begins only when the teacher insists', async () => {
  asked.mockRejectedValueOnce(new Error('closed'));
  await store.beginClass(row);
  asked.mockResolvedValueOnce(SignType.GO_TO_SIGN);
  await store.beginClass(row);
  expect(mockOpen).toHaveBeenCalledWith('ClassStudentDetailScreen', { classData: row });
  expect(started).not.toHaveBeenCalled();
  asked.mockResolvedValueOnce(SignType.ADHERE_BEGIN_CLASS);
  detail.mockResolvedValue({ scheduleInfo: { status: CourseStatus.WaitClass } } as CourseDetail);
  await store.beginClass(row);
  expect(started).toHaveBeenCalledTimes(1);
});

test('nothing is charged while somebody was not called; a charge that failed shows what has become of the lesson', async () => {
  const confirmed = jest.spyOn(Util, 'alertConsume').mockResolvedValue('confirm' as never);
  await store.beginConsume(row);
  expect([charged.mock.calls.length, mockOpen.mock.calls.length]).toEqual([0, 1]);
  statistics.mockResolvedValue({ ...nobody, unSignIn: 0 });
  charged.mockRejectedValueOnce(Object.assign(new Error(), { isAxiosError: true }));
  list.mockResolvedValue({ total: 1, data: [{ ...row, status: CourseStatus.EndedClass }] });
  await store.beginConsume(row);
  expect(store.pageData[0].status).toBe(CourseStatus.EndedClass);
  expect(confirmed).toHaveBeenCalledTimes(2);
});

test.each([
  ['charged', () => store.beginConsume(row), charged],
  ['begun, and could then be charged again', () => store.beginClass(row), started],
])('a lesson that a colleague has charged meanwhile is not %s', async (_, act, sent) => {
  jest.spyOn(Util, 'alertConsume').mockResolvedValue('confirm' as never);
  statistics.mockResolvedValue({ ...nobody, signIn: 3, unSignIn: 0 });
  detail.mockResolvedValue({ scheduleInfo: { status: CourseStatus.EndedClass } } as CourseDetail);
  list.mockResolvedValue({ total: 1, data: [{ ...row, status: CourseStatus.EndedClass }] });
  await act();
  expect([sent.mock.calls.length, store.pageData[0].status]).toEqual([0, CourseStatus.EndedClass]);
});

test('whoever may charge lessons, but not see their details, can charge', async () => {
  jest.spyOn(Util, 'alertConsume').mockResolvedValue('confirm' as never);
  statistics.mockResolvedValue({ ...nobody, unSignIn: 0 });
  detail.mockRejectedValue(Object.assign(new Error(), { isAxiosError: true, response: { status: 400, data: { code: 5 } } }));
  await store.beginConsume(row);
  expect(charged).toHaveBeenCalledTimes(1);
});

test('the detail of a lesson that has begun, although the reply got lost, offers no leave any more', async () => {
  statistics.mockResolvedValue({ ...nobody, signIn: 1 });
  started.mockRejectedValueOnce(Object.assign(new Error(), { isAxiosError: true }));
  detail.mockResolvedValue({ scheduleInfo: { status: CourseStatus.AttendingClass } } as CourseDetail);
  const lesson = new ClassDetailStore(row, new Date());
  expect(lesson.status).toBe(CourseStatus.WaitClass);
  await lesson.onAttendClass();
  expect(lesson.status).toBe(CourseStatus.AttendingClass);
});

test('a lesson that a colleague has deleted goes when somebody wants to begin it', async () => {
  statistics.mockRejectedValueOnce(Object.assign(new Error(), { isAxiosError: true, response: { status: 400, data: {} } }));
  list.mockResolvedValue({ total: 0, data: [] });
  await store.beginClass(row);
  expect(store.pageData).toEqual([]);
});
