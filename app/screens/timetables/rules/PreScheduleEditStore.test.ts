import { LockStatus } from '../../../services/timetables/WeekRecord';
import { PreScheduleEditStore, readWhole } from './PreScheduleEditStore';
import { TimetableType } from './ruleBook';

const open = () =>
  new PreScheduleEditStore({ type: TimetableType.own, date: '2027-01-06', sequence: 3, startTime: '10:00', endTime: '10:45' });

test.each([
  [10, 5, '结束人数不得小于起始人数'],
  [1, 10000, '人数必须介于1~9999之间'],
  [1, undefined, '请输入班组人数范围'],
  [1, 12, undefined],
])('from %s to %s children: %s', (min, max, message) => {
  const store = open();
  store.addClassSize();
  store.setClassMin(min, 0);
  store.setClassMax(max, 0);
  expect(store.classSizes[0].errorText).toBe(message);
  expect(store.hasIllegalClassSize).toBe(!!message);
});

test('a deleted row takes its own numbers with it', () => {
  const store = open();
  for (const [index, min] of [1, 2, 3].entries()) {
    store.addClassSize();
    store.setClassMin(min, index);
  }
  const keys = store.classSizes.map(({ key }) => key);
  store.delClassSizeItem(1);
  expect(store.classSizes.map(({ key, min }) => [key, min])).toEqual([
    [keys[0], 1],
    [keys[2], 3],
  ]);
});

test('a lock empties every other choice', () => {
  const store = open();
  store.addClassSize();
  expect(store.isParamsEmpty()).toBe(true);
  store.setLock(true);
  expect(store.reqParams).toMatchObject({ status: LockStatus.lock, sequence: 3 });
  expect(store.reqParams.studentGroup).toBeUndefined();
});

test('numbers can be pasted', () => {
  expect([' 1,500 ', '12', 'x', ''].map(readWhole)).toEqual([1500, 12, undefined, undefined]);
});
