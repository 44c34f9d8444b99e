import 'dayjs/locale/zh-cn';
import dayjs from 'dayjs';
import { type Notice, setNotice } from '../../services/notices/notice';
import { rateOf } from './detail/WorkEventDetailsStore';
import { clockText } from './exams/ExamCountdown';
import { IncomeFilterStore } from './income/IncomeFilterStore';
import { rangeOf, TimeType } from './income/TimeType';

test('a target is reached at 100 percent, and no hundredth is lost on the way', () => {
  const counts = [
    [0, 5, 0],
    [7, 5, 100],
    [2, 3, 66.67],
    [1, 8, 12.5],
    [201, 20000, 1.01],
    [12345, 50000, 24.69],
    [99995, 100000, 100],
    [0, 0, 100],
  ];
  expect(counts.map(([completeCount, targetCount]) => rateOf({ completeCount, targetCount }))).toEqual(counts.map(([, , rate]) => rate));
});

test('the last minute of an exam is counted in seconds', () => {
  expect([0, 60, 61, 2700, 5400, 7200].map(clockText)).toEqual(['0', '60', '01:01', '45:00', '90:00', '120:00']);
});

test('a month of income ends now, a week on Sunday', () => {
  dayjs.locale('zh-cn');
  jest.useFakeTimers({ now: new Date(2024, 5, 5, 15, 30) });
  const local = (type: TimeType) => Object.values(rangeOf(type) ?? {}).map((time) => dayjs(time).format('MM-DD HH:mm:ss.SSS'));
  expect(local(TimeType.MONTH)).toEqual(['06-01 00:00:00.000', '06-05 15:30:00.000']);
  expect(rangeOf(TimeType.MONTH)!.startTime).toBe('2024-05-31T16:00:00.000Z');
  expect(local(TimeType.WEEK)).toEqual(['06-03 00:00:00.000', '06-09 23:59:59.999']);
  expect(local(TimeType.DAY)).toEqual(['06-05 00:00:00.000', '06-05 23:59:59.999']);
  expect(local(TimeType.DYNAMICTIME)).toEqual([]);
  jest.useRealTimers();
});

test('income between two picked days ends with the last one; a range that ends before it starts is refused', () => {
  const [callBack, text] = [jest.fn(), jest.fn()];
  setNotice({ text } as Partial<Notice> as Notice);
  const store = new IncomeFilterStore({ timeType: TimeType.DYNAMICTIME, callBack });
  const pick = (start: string, end: string) => {
    store.setStartDate(dayjs(start).toDate());
    store.setEndDate(dayjs(end).toDate());
    return store.confirm();
  };
  expect([pick('2024-06-05', '2024-06-04'), pick('2024-06-05', '2024-06-05')]).toEqual([false, true]);
  expect(text).toHaveBeenCalledWith('开始时间必须小于结束时间');
  expect(callBack.mock.calls).toEqual([[[], '2024-06-04T16:00:00.000Z', '2024-06-05T15:59:59.999Z', TimeType.DYNAMICTIME]]);
});
