import { Toast } from '@ant-design/react-native';
import { setTopLevelNavigator } from '../navigation/NavigationService';
import { LazyRequest } from './loading';
import { ScreenHelpers } from './ScreenHelpers';

jest.mock('@ant-design/react-native', () => ({ Toast: { show: jest.fn(), remove: jest.fn() } }));

const show = jest.mocked(Toast.show);
const remove = jest.mocked(Toast.remove);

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
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ content: '提交中...' }));
  expect(remove).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  await done;
  expect(remove).toHaveBeenCalledWith(1);
  expect(onError).toHaveBeenCalledWith(new Error('offline'));
});

test('two calls at a time leave no toast behind', async () => {
  const calls = [ScreenHelpers.fetchDataWrap(work(100)), ScreenHelpers.fetchDataWrap(work(50, true))];
  await jest.advanceTimersByTimeAsync(100);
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
