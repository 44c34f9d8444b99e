import { locate, type Place } from './location';
import type { Position } from './watchPosition';

const mockWatch = { found: (_: Position) => {}, failed: () => {}, stop: jest.fn() };
let mockAnswer: (isAllowed: boolean) => void;
jest.mock('./watchPosition', () => ({
  mayLocate: () => new Promise((resolve) => (mockAnswer = resolve)),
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

/** The user takes their time to allow it. */
async function allow() {
  await jest.advanceTimersByTimeAsync(60_000);
  mockAnswer(true);
  await jest.advanceTimersByTimeAsync(0);
}

test('the first position with an address ends the search', async () => {
  const place = locate({ android: 'key' });
  await allow();
  mockWatch.found(position);
  await jest.advanceTimersByTimeAsync(1);
  expect(mockWatch.stop).not.toHaveBeenCalled();
  mockWatch.found(position);
  expect(await place).toEqual({ ...position, address: '北京市朝阳区' });
  // Where the map has this position.
  const { searchParams } = new URL(jest.mocked(fetch).mock.calls[0][0] as string, 'http://map');
  expect(Number(searchParams.get('latitude'))).toBeCloseTo(39.9014, 4);
  expect(Number(searchParams.get('longitude'))).toBeCloseTo(116.4062, 4);
  expect(mockWatch.stop).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});

test.each<[string, (leaving: AbortController) => void]>([
  ['no address comes', () => void jest.advanceTimersByTimeAsync(10_000)],
  ['the phone knows no position', () => mockWatch.failed()],
  ['its screen closes', (leaving) => leaving.abort()],
])('the search fails when %s', async (_, happen) => {
  const leaving = new AbortController();
  const place = locate({}, leaving.signal);
  await allow();
  happen(leaving);
  await expect(place).rejects.toThrow('定位失败');
  expect(mockWatch.stop).toHaveBeenCalledTimes(1);
});

test('whoever forbids it is told so', async () => {
  const place = locate();
  mockAnswer(false);
  await expect(place).rejects.toThrow('没有定位权限');
});
