import dayjs from 'dayjs';
import { navigate } from '../../../navigation/NavigationService';
import { type AppEvents, onAppEvent } from '../../../services/notices/appEvents';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { StudentLibraryApi } from '../../../services/students/StudentLibraryApi';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { StuLibListStore } from './StuLibListStore';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));
jest.mock('../../../navigation/NavigationService');

const rows = ['李子涵', '王一诺', '张欣怡'].map((name, index) => ({
  id: `s${index + 1}`,
  name,
  createdAt: '2024-05-01T01:00:00.000Z',
  studentOwner: { name: '徐丽娜' },
}));
const text = jest.fn();

async function open(isAllocated: boolean, ...ticked: number[]) {
  const store = new StuLibListStore(isAllocated);
  await store.initIterator();
  for (const index of ticked) store.selection.toggle(store.pageData[index]);
  return store;
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  jest.clearAllMocks();
  setNotice({ text } as Partial<Notice> as Notice);
  jest.spyOn(StudentLibraryApi, 'getStuListByOffset').mockResolvedValue({ total: 3, data: rows as StudentRecord[] });
});

async function pick(person?: { userId: string; name: string }) {
  const { callback } = jest.mocked(navigate).mock.lastCall![1] as { callback: (chosen?: object[]) => void };
  callback(person && [person]);
  await settle();
}

const heard = (...names: (keyof AppEvents)[]) => {
  const events: string[] = [];
  for (const name of names) onAppEvent(name, () => events.push(name));
  return events;
};

test('without a ticked student nothing is asked', async () => {
  const store = await open(true);
  for (const act of [store.addOwner, store.changeOwner, store.cancelOwner]) act();
  expect(text.mock.calls).toEqual([['请先选择学员'], ['请先选择学员'], ['请先选择学员']]);
  expect(navigate).not.toHaveBeenCalled();
  expect(ModalAlert).not.toHaveBeenCalled();
});

test('whoever a colleague has taken meanwhile is gone after the refusal, and the others stay ticked', async () => {
  const store = await open(false, 0, 1);
  jest.spyOn(StudentLibraryApi, 'allotOwner').mockRejectedValue(new Error('李子涵已被同事分配'));
  jest.spyOn(StudentLibraryApi, 'getStuListByOffset').mockResolvedValue({ total: 2, data: rows.slice(1) as StudentRecord[] });
  store.addOwner();
  await pick({ userId: 'u0008', name: '黄志强' });
  expect(store.selection.rows.map(({ id }) => id)).toEqual(['s2']);
});

test('who gets an owner or loses theirs goes to the other tab, who changes theirs stays', async () => {
  const events = heard('StuLibAllotScreenRefresh', 'StuLibUnAllotScreenRefresh');
  const person = { userId: 'u0008', name: '黄志强' };
  const [allot, change, cancel] = (['allotOwner', 'changeOwner', 'cancelOwner'] as const).map((name) =>
    jest.spyOn(StudentLibraryApi, name).mockResolvedValue(null),
  );

  const unallotted = await open(false, 2, 0);
  unallotted.addOwner();
  await pick();
  expect(allot).not.toHaveBeenCalled();
  await pick(person);
  expect(allot).toHaveBeenCalledWith(['s3', 's1'], 'u0008');
  expect([unallotted.total, unallotted.pageData.map(({ id }) => id)]).toEqual([1, ['s2']]);

  const allotted = await open(true, 1);
  allotted.changeOwner();
  await pick(person);
  expect(change).toHaveBeenCalledWith(['s2'], 'u0008');
  expect(allotted.pageData.map(({ studentOwner }) => studentOwner!.name)).toEqual(['徐丽娜', '黄志强', '徐丽娜']);
  expect(dayjs().diff(allotted.pageData[1].createdAt, 'minute')).toBe(0);
  expect(allotted.selection.rows).toEqual([]);

  allotted.selection.toggle(allotted.pageData[0]);
  allotted.cancelOwner();
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await settle();
  expect(cancel).toHaveBeenCalledWith(['s1']);
  expect(allotted.total).toBe(2);
  expect(events).toEqual(['StuLibAllotScreenRefresh', 'StuLibUnAllotScreenRefresh', 'StuLibUnAllotScreenRefresh']);
});

test('a refresh that was under way does not bring back whoever was given away meanwhile', async () => {
  jest.spyOn(StudentLibraryApi, 'allotOwner').mockResolvedValue(null);
  const store = await open(false, 0);
  let answer!: () => void;
  jest
    .spyOn(StudentLibraryApi, 'getStuListByOffset')
    .mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve({ total: 3, data: rows as StudentRecord[] }))))
    .mockResolvedValue({ total: 2, data: rows.slice(1) as StudentRecord[] });
  void store.onRefresh();
  await settle();
  store.addOwner();
  await pick({ userId: 'u0008', name: '黄志强' });
  answer();
  await settle();
  expect([store.total, store.pageData.map(({ id }) => id)]).toEqual([2, ['s2', 's3']]);
});

test('a refused change leaves rows and ticks', async () => {
  jest.spyOn(StudentLibraryApi, 'allotOwner').mockRejectedValue(new Error('refused'));
  const store = await open(false, 1);
  store.addOwner();
  await pick({ userId: 'u0008', name: '黄志强' });
  expect([store.total, store.selection.rows.length]).toEqual([3, 1]);
});

test('only what was chosen is asked for', async () => {
  const store = await open(false);
  const asked = () => jest.mocked(StudentLibraryApi.getStuListByOffset).mock.lastCall;
  expect(asked()).toEqual([{ isAllocated: false }, 0, 50]);
  const tag = { id: 't1', name: '主动', parentTagId: 'g1', style: '', color: '', backgroundColor: '' };
  store.onSearchChange('李');
  store.setFilter({ tags: { g1: [tag] }, grades: ['grade5'], noTags: [], noAll: false, signedStatus: 1 });
  await settle();
  expect(asked()![0]).toEqual({ isAllocated: false, name: '李', signedStatus: 1, grades: ['grade5'], tags: { g1: ['t1'] } });
});
