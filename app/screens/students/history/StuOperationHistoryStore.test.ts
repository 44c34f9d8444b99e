import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuOperationHistoryStore } from './StuOperationHistoryStore';

const settle = () => new Promise((resolve) => setTimeout(resolve));
const entry = { id: '1', title: '修改学员信息', createdAt: '2026-12-01T08:00:00Z', createdBy: '徐丽娜' };

function open() {
  const fetch = jest.spyOn(MyStudentApi, 'getHistoryList').mockImplementation(async () => [{ ...entry }]);
  fetch.mockClear();
  const store = new StuOperationHistoryStore('s1');
  return { fetch, store };
}

test('a search loads once, however the field is left, and an empty field loads nothing', async () => {
  const { fetch, store } = open();
  await store.initIterator();
  store.onBlur();
  await settle();
  expect(fetch).toHaveBeenCalledTimes(1);

  store.onSearchChange('徐');
  store.onSubmit('徐');
  await settle();
  store.onBlur();
  await settle();
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(fetch.mock.lastCall![0].operator).toBe('徐');

  store.onCancel();
  store.onBlur();
  await settle();
  expect(fetch).toHaveBeenCalledTimes(3);
  expect(fetch.mock.lastCall![0].operator).toBe('');
});

test('what did not load is asked for again when the field is left or the search cancelled', async () => {
  const { fetch, store } = open();
  jest.spyOn(console, 'log').mockImplementation();
  store.onSubmit('徐');
  await settle();
  fetch.mockRejectedValueOnce(new Error('offline'));
  store.onCancel();
  store.onBlur();
  await settle();
  store.onBlur();
  await settle();
  expect(fetch).toHaveBeenCalledTimes(3);
  expect(fetch.mock.lastCall![0].operator).toBe('');
  store.onBlur();
  await settle();
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('an entry unfolds alone, stays so when a load fails, and is folded by the next reply', async () => {
  const { fetch, store } = open();
  await store.initIterator();
  const isUnfolded = () => store.unfolded.has(store.pageData[0]);
  store.setDescriptionAction(store.pageData[0]);
  expect(isUnfolded()).toBe(true);
  fetch.mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(console, 'log').mockImplementationOnce(() => {});
  await store.initIterator();
  expect(isUnfolded()).toBe(true);
  await store.initIterator();
  expect(isUnfolded()).toBe(false);
});
