import { Portal } from '@ant-design/react-native';
import { setTopLevelNavigator } from '../../navigation/NavigationService';
import { takeBackKey } from '../dialogs/backKey';
import { isCovered } from '../dialogs/cover';
import { ScreenHelpers } from '../window/ScreenHelpers';
import { attempt, LazyRequest } from './attempt';

jest.mock('@ant-design/react-native', () => ({ Portal: { add: jest.fn(), remove: jest.fn() } }));
jest.mock('./loading', () => jest.requireActual('./loading'));

const show = jest.mocked(Portal.add);
const remove = jest.mocked(Portal.remove);

/** A request that takes so many milliseconds. */
const work =
  (duration: number, fails = false) =>
  () =>
    new Promise<void>((resolve, reject) => setTimeout(fails ? () => reject(new Error('offline')) : resolve, duration));

beforeEach(() => {
  jest.useFakeTimers();
  show.mockReset().mockReturnValueOnce(1).mockReturnValueOnce(2);
  remove.mockReset();
});

test('quick work shows no toast', async () => {
  const done = LazyRequest(work(200));
  await jest.advanceTimersByTimeAsync(1000);
  await done;
  expect(show).not.toHaveBeenCalled();
});

test('slow work that fails takes its toast away and tells its caller', async () => {
  const onError = jest.fn();
  const done = LazyRequest(work(500, true), '提交中...', onError);
  await jest.advanceTimersByTimeAsync(400);
  expect(show.mock.calls[0][0]).toMatchObject({ props: { text: '提交中...', patience: 0 } });
  expect(remove).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  await done;
  expect(remove).toHaveBeenCalledWith(1);
  expect(onError).toHaveBeenCalledWith(new Error('offline'));
});

test('what changes something covers the screen from its start, what loads does not', async () => {
  const loading = LazyRequest(work(100));
  expect(isCovered()).toBe(false);
  const changing = attempt('提交中...', work(100));
  expect(isCovered()).toBe(true);
  await jest.advanceTimersByTimeAsync(100);
  expect(await Promise.all([loading, changing])).toEqual([true, true]);
  expect(isCovered()).toBe(false);
});

test('the back key leaves a screen that loads, but not what changes something', async () => {
  const leave = jest.fn();
  const freeBackKey = takeBackKey(leave);
  const pressBackKey = () => window.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  const loading = LazyRequest(work(500));
  await jest.advanceTimersByTimeAsync(400);
  expect(isCovered()).toBe(true);
  pressBackKey();
  expect(leave).toHaveBeenCalledTimes(1);
  const changing = attempt('提交中...', work(500));
  pressBackKey();
  expect(leave).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(500);
  await Promise.all([loading, changing]);
  freeBackKey();
});

test('a second tap on what is under way changes nothing, another thing is done', async () => {
  const send = jest.fn(work(100));
  const sent = [attempt('提交中...', send), attempt('提交中...', send), attempt('请求中', send)];
  await jest.advanceTimersByTimeAsync(100);
  expect(await Promise.all(sent)).toEqual([true, false, true]);
  expect(send).toHaveBeenCalledTimes(2);
  const again = attempt('提交中...', send);
  await jest.advanceTimersByTimeAsync(100);
  expect(await again).toBe(true);
});

test('two calls at a time leave no toast behind', async () => {
  const calls = [ScreenHelpers.fetchDataWrap(work(600)), ScreenHelpers.fetchDataWrap(work(500, true))];
  await jest.advanceTimersByTimeAsync(600);
  await Promise.all(calls);
  expect(remove.mock.calls.flat().sort()).toEqual([1, 2]);
});

test('whoever goes on to another screen is not kept waiting there', async () => {
  let front = 'list';
  const listeners = new Set<() => void>();
  const addListener = (_event: string, listener: () => void) => (listeners.add(listener), () => listeners.delete(listener));
  setTopLevelNavigator({ getRootState: () => ({ index: 0, routes: [{ key: front, name: front }] }), addListener } as any);
  const goOn = (next: string) => {
    front = next;
    for (const listener of listeners) listener();
  };
  void LazyRequest(work(5000));
  await jest.advanceTimersByTimeAsync(200);
  goOn('record');
  await jest.advanceTimersByTimeAsync(1000);
  expect(show).not.toHaveBeenCalled();

  void LazyRequest(work(5000));
  await jest.advanceTimersByTimeAsync(400);
  expect(show).toHaveBeenCalledTimes(1);
  goOn('chat');
  expect(remove).toHaveBeenCalledWith(1);
  setTopLevelNavigator(null);
});
