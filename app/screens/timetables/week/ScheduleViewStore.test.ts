import type { ScheduleDay, ScheduleSlot } from '../../../services/timetables/WeekRecord';
import { weekStart } from '../../../services/timetables/weeks';
import { groupColors, ScheduleColors } from './colors';
import { ScheduleViewStore } from './ScheduleViewStore';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-01-10T10:00:00+08:00') });
  groupColors.reset();
});

const slot = (sequence: number, rest: Partial<ScheduleSlot> = {}): ScheduleSlot => ({
  ...{ id: String(sequence), sequence, startTime: `0${sequence}:00`, endTime: `0${sequence}:45` },
  ...rest,
});
const lesson = (scheduleId: string, id: string, length = 1) => ({ group: { id, scheduleId, name: id, status: 0, length } });
const week = (date: string, info: ScheduleSlot[] = [slot(1)]): ScheduleDay[] => [{ date, info }];

test('a day belongs to the week of the Monday before it, also a Sunday', () => {
  expect(weekStart(new Date('2027-01-10T08:00:00+08:00')).toISOString()).toBe('2027-01-03T16:00:00.000Z');
});

test('the slots of a lesson are one cell, and a class group keeps its colour when the week is computed again', async () => {
  const days = week('2027-01-06', [
    slot(1, lesson('a', 'x', 3)),
    slot(2, lesson('a', 'x', 3)),
    slot(3, lesson('a', 'x', 3)),
    slot(4, lesson('b', 'y')),
    slot(5, lesson('c', 'x')),
    slot(6),
  ]);
  const store = new ScheduleViewStore(async () => days);
  await store.load();
  for (let time = 0; time < 2; time++) {
    const [cells] = store.scheduleData;
    expect(cells.map(({ sequence, extraInfo }) => [sequence, extraInfo.length])).toEqual([
      [1, 3],
      [4, 1],
      [5, 1],
      [6, 0],
    ]);
    expect(cells.map(({ bgColor }) => bgColor)).toEqual([ScheduleColors[0], ScheduleColors[1], ScheduleColors[0], '#ffffff']);
  }
  expect(store.date).toEqual(weekStart('2027-01-06'));
});

test('after the last colour the first one comes again', () => {
  expect(Array.from({ length: 32 }, (_, index) => groupColors.of(String(index))).at(-1)).toBe('#FF8D84');
});

test('a week that did not come back after a change is not shown any more: a slot that was taken would look free', async () => {
  let isLost = false;
  const store = new ScheduleViewStore(async () => {
    if (isLost) throw new Error('lost');
    return week('2027-01-04');
  });
  await store.load();
  isLost = true;
  expect([await store.load(), store.data, store.hasFailed]).toEqual([false, undefined, true]);
});

test('a week that did not come leaves date and lessons as they were; without any, the same week is asked for again', async () => {
  const asked: (Date | undefined)[] = [];
  let isLost = true;
  const store = new ScheduleViewStore(async (date) => {
    asked.push(date);
    if (isLost) throw new Error('lost');
    return week('2027-02-01');
  });
  await store.load(new Date('2027-02-03'));
  expect(store.hasFailed).toBe(true);
  isLost = false;
  await store.load(store.wanted);
  expect(asked).toEqual([weekStart('2027-02-01'), weekStart('2027-02-01')]);
  isLost = true;
  await store.load(new Date('2027-03-03'));
  expect([store.date, store.data, store.hasFailed]).toEqual([weekStart('2027-02-01'), week('2027-02-01'), false]);
  isLost = false;
  await store.load();
  expect(asked.at(-1)).toEqual(weekStart('2027-02-01'));
});

test('a reply for whoever was shown before is dropped', async () => {
  let answer = (_: ScheduleDay[]) => {};
  const store = new ScheduleViewStore(() => new Promise((resolve) => (answer = resolve)));
  const loading = store.load();
  store.clear();
  answer(week('2027-01-04'));
  await loading;
  expect(store.data).toBeUndefined();
});
