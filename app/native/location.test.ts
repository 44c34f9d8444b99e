import { locate, type Place } from './location';
import type { Position } from './watchPosition';

const mockWatch = { found: (_: Position) => {}, failed: (_: boolean) => {}, stop: jest.fn() };
jest.mock('./watchPosition', () => ({
  watchPosition: (found: typeof mockWatch.found, failed: typeof mockWatch.failed) => {
    Object.assign(mockWatch, { found, failed });
    return mockWatch.stop;
  },
}));

const addresses = ['', '北京市朝阳区'];
const position = { latitude: 39.9, longitude: 116.4 };

beforeEach(() => {
  jest.useFakeTimers();
  mockWatch.stop.mockClear();
  let asked = 0;
  globalThis.fetch = jest.fn(
    async () => ({ json: async (): Promise<Place> => ({ ...position, address: addresses[asked++] }) }) as Response,
  );
});

test('the first position with an address ends the search', async () => {
  const place = locate({ android: 'key' });
  mockWatch.found(position);
  await jest.advanceTimersByTimeAsync(1);
  expect(mockWatch.stop).not.toHaveBeenCalled();
  mockWatch.found(position);
  expect(await place).toEqual({ ...position, address: '北京市朝阳区' });
  expect(mockWatch.stop).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});

test.each<[string, string, (leaving: AbortController) => void]>([
  ['no address comes', '定位失败', () => void jest.advanceTimersByTimeAsync(10_000)],
  ['the phone knows no position', '定位失败', () => mockWatch.failed(false)],
  ['the user forbids it', '没有定位权限', () => mockWatch.failed(true)],
  ['its screen closes', '定位失败', (leaving) => leaving.abort()],
])('the search fails when %s', async (_, message, happen) => {
  const leaving = new AbortController();
  const place = locate({}, leaving.signal);
  happen(leaving);
  await expect(place).rejects.toThrow(message);
  expect(mockWatch.stop).toHaveBeenCalledTimes(1);
});
