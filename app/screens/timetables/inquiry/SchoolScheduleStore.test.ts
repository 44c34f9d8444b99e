import { GradeApi } from '../../../services/students/gradesAndRights';
import { CourseSearchApi, type SchoolScheduleRow } from '../../../services/timetables/CourseSearchApi';
import { ScheduleInquireHomeStore, ScheduleType } from './ScheduleInquireHomeStore';
import { SchoolScheduleStore } from './SchoolScheduleStore';

const slots = (teacherId: string, scheduleId: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ teacherId, scheduleId, startTime: `${index}`, endTime: '' }) as SchoolScheduleRow);

const answerWith = (rows: SchoolScheduleRow[], courseTotal: number) =>
  jest.spyOn(CourseSearchApi, 'getSchoolSchedule').mockImplementation(async (_, page, size) => ({
    total: rows.length,
    data: rows.slice((page - 1) * size, page * size),
    courseTotal,
  }));

test('a day is complete when all of its slots are there, not when each lesson has been seen', async () => {
  answerWith(
    ['a', 'b', 'c', 'd'].flatMap((id) => slots('t', id, 3)),
    4,
  );
  const store = new SchoolScheduleStore(new Date());
  await store.initIterator();
  const heights = () => store.scheduleData[0].scheduleArr.map(({ timeArr }) => timeArr.length);
  expect([heights(), store.allLoaded, store.totalCourse]).toEqual([[3, 3, 3, 1], false, 4]);
  await store.onLoading();
  expect([heights(), store.allLoaded]).toEqual([[3, 3, 3, 3], true]);
});

test('a lesson that a colleague plans meanwhile doubles no slot of the others', async () => {
  const planned = ['a', 'b', 'c', 'd'].flatMap((id) => slots('t', id, 3));
  answerWith(planned, 4);
  const store = new SchoolScheduleStore(new Date());
  await store.initIterator();
  answerWith([...slots('s', 'new', 2), ...planned], 5);
  await store.onLoading();
  const heights = store.scheduleData.flatMap(({ scheduleArr }) =>
    scheduleArr.map(({ scheduleId, timeArr }) => [scheduleId, timeArr.length]),
  );
  expect(Object.fromEntries(heights)).toEqual({ new: 2, a: 3, b: 3, c: 3, d: 3 });
});

test('a lesson of two teachers stands with both, and only chosen teachers are asked for', async () => {
  const ask = answerWith([...slots('s', 'a', 2), ...slots('t', 'a', 2)], 1);
  const store = new SchoolScheduleStore(new Date());
  store.setFilterParams({ teachers: [], subjects: [] });
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.scheduleData.map(({ teacherId, timeCount }) => [teacherId, timeCount])).toEqual([
    ['s', 2],
    ['t', 2],
  ]);
  expect(ask.mock.lastCall![0]).not.toHaveProperty('teachers');
});

test('the date changes together with the lessons below it', async () => {
  answerWith(slots('t', 'a', 1), 1);
  const store = new SchoolScheduleStore(new Date('2024-03-05T10:00:00+08:00'));
  await store.initIterator();
  jest.spyOn(CourseSearchApi, 'getSchoolSchedule').mockRejectedValue(new Error('lost'));
  store.onNextDay();
  await new Promise((resolve) => setTimeout(resolve));
  expect([store.dateDisplay, store.pageData.length]).toEqual(['2024/03/05 周二', 1]);
  answerWith([], 0);
  store.onNextDay();
  await new Promise((resolve) => setTimeout(resolve));
  expect([store.dateDisplay, store.pageData.length]).toEqual(['2024/03/06 周三', 0]);
  store.onNextDay();
  store.onNextDay();
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.dateDisplay).toBe('2024/03/08 周五');
});

test('a late answer belongs to what was tapped: a lesson keeps its day, and another kind of timetable stays chosen', async () => {
  answerWith(slots('t', 'a', 1), 1);
  const store = new SchoolScheduleStore(new Date('2024-03-05T10:00:00+08:00'));
  await store.initIterator();
  store.onNextDay();
  const detail = new Promise<never>((resolve) => setTimeout(() => resolve({} as never), 50));
  jest.spyOn(CourseSearchApi, 'getTeacherCourseDetail').mockReturnValue(detail);
  await store.onClickColorGrid(store.scheduleData[0].scheduleArr[0]);
  expect([store.dateDisplay, store.courseDetail?.day]).toEqual(['2024/03/06 周三', '周二']);

  jest.spyOn(GradeApi, 'getGradeList').mockResolvedValue([]);
  const home = new ScheduleInquireHomeStore({});
  const loading = home.onScheduleTypeChange(ScheduleType.student);
  void home.onScheduleTypeChange(ScheduleType.teacher);
  await loading;
  expect(home.scheduleType).toBe(ScheduleType.teacher);
});

test('rows of one teacher are put together wherever they stand', () => {
  const merged = CourseSearchApi.mergeSchoolSchedule([...slots('a', '1', 1), ...slots('b', '2', 1), ...slots('a', '1', 1)]);
  expect(merged.map(({ teacherId, timeCount, scheduleArr }) => [teacherId, timeCount, scheduleArr.length])).toEqual([
    ['a', 2, 1],
    ['b', 1, 1],
  ]);
});
