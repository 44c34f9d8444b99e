import { AddressBookApi } from '../../../../services/contacts/AddressBookApi';
import { type ChartedScore, MyStudentScoreApi } from './api';
import { chartOption } from './chartOption';
import { StuScoreChartStore } from './StuScoreChartStore';

const tests = (...scores: number[]) =>
  scores.map((score, index): ChartedScore => ({ examName: `期末📝模拟考试${index}`, examDate: '2026/12/30', score, totalScore: 1000 }));

test('a chart begins with the last three tests; whoever was absent reached nothing', () => {
  const { dataZoom, series, xAxis } = chartOption(tests(955, -1, 0, 1000, 333)) as any;
  expect(dataZoom[0].start).toBe(40);
  expect(series.map(({ data }: { data: number[] }) => data)).toEqual([
    [95.5, 0, 0, 100, 33.3],
    [100, 100, 100, 100, 100],
    [95.5, 0, 0, 100, 33.3],
  ]);
  expect(xAxis[0].data[0]).toBe('期末📝模...\n2026/12/30');
  expect((chartOption(tests(1, 2)) as any).dataZoom[0].start).toBe(0);
});

test('the chosen subject is the one that is shown: a failure returns to it, a late reply changes nothing', async () => {
  const answers: Record<string, () => Promise<ChartedScore[]>> = {
    数学: async () => tests(1),
    英语: () => Promise.reject(new Error()),
    语文: () => new Promise((resolve) => setTimeout(() => resolve(tests(1, 2)), 10)),
  };
  jest.spyOn(MyStudentScoreApi, 'getScoreChart').mockImplementation(({ subject }) => answers[subject]());
  const store = new StuScoreChartStore('s1');
  await store.choose('数学');
  await store.choose('英语');
  expect(store.subject).toBe('数学');
  const late = store.choose('语文');
  await store.choose('数学');
  await late;
  expect([store.subject, store.chartData?.length]).toEqual(['数学', 1]);
});

test('a student is not said to have no scores when the subjects did not load; the next visit asks for them again', async () => {
  jest.spyOn(MyStudentScoreApi, 'getScoreChart').mockImplementation(async ({ subject }) => (subject ? tests(1) : []));
  jest
    .spyOn(AddressBookApi, 'getParentConst')
    .mockRejectedValueOnce(new Error())
    .mockResolvedValue([{ label: '数学', value: '数学' }]);
  const store = new StuScoreChartStore('s1');
  await store.open();
  expect(store.chartData).toBeUndefined();
  await store.open();
  expect([store.subject, store.chartData?.length]).toEqual(['数学', 1]);
});
