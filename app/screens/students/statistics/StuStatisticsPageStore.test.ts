import { type Counted, MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { gradeOption } from './chartOptions';
import { StuStatisticsPageStore } from './StuStatisticsPageStore';

const counted = (...counts: number[]): Counted[] => counts.map((count, index) => ({ name: `${index}`, count }));

test.each([
  [[7, 0, 2], 10, [7, '-', 2]],
  [[10], 10, [10]],
  [[1], 5, [1]],
])('grades with %j students are drawn up to %i; one without any has no bar', (counts, max, data) => {
  const option = gradeOption(counted(...counts)) as any;
  expect(option.xAxis.max).toBe(max);
  expect(option.series[0].data).toEqual(data);
  expect(option.yAxis.data).toHaveLength(counts.length);
});

test('the subject with most students is drawn on top, which is last; only signed students have subjects', async () => {
  const subject = { data: counted(2, 9, 1, 2), total: 14, avg: 1.4 };
  jest.spyOn(MyStudentApi, 'getStuStatistics').mockResolvedValue({ grade: counted(4, 6), subject });
  const [signed, ended] = [StuSignedType.contract, StuSignedType.graduate].map((type) => new StuStatisticsPageStore(type));
  await Promise.all([signed.stuStatisticsData.load(), ended.stuStatisticsData.load()]);
  expect(signed.totalCount).toBe(10);
  expect((signed.subOption as any).yAxis.data).toEqual(['2', '0', '3', '1']);
  expect(ended.subOption).toBeUndefined();
});

test('where nobody is counted there is nothing to draw, also without a list of subjects', async () => {
  jest.spyOn(MyStudentApi, 'getStuStatistics').mockResolvedValue({ grade: counted(0, 0), subject: { total: 0 } } as any);
  const store = new StuStatisticsPageStore(StuSignedType.contract);
  await store.stuStatisticsData.load();
  expect([store.option, store.subOption]).toEqual([undefined, undefined]);
});
