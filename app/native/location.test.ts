import { locate, type MapReply } from './location';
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

const answers: Partial<MapReply>[] = [
  { status: '0', infocode: '10003', info: 'DAILY_QUERY_OVER_LIMIT' },
  { status: '1', regeocode: { formatted_address: [] } },
  { status: '1', regeocode: { formatted_address: '北京市朝阳区' } },
];
const measured = { latitude: 39.9, longitude: 116.4 };

beforeEach(() => {
  jest.useFakeTimers();
  mockWatch.stop.mockClear();
  let asked = 0;
  globalThis.fetch = jest.fn(async () => ({ json: async () => answers[asked++] }) as Response);
});

/** The user takes their time to allow it. */
async function allow() {
  await jest.advanceTimersByTimeAsync(60_000);
  mockAnswer(true);
  await jest.advanceTimersByTimeAsync(0);
}

test('the first position with an address ends the search; the log says why the service refused the one before', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const place = locate({ android: 'KEY' });
  await allow();
  for (let position = 0; position < 2; position++) {
    mockWatch.found(measured);
    await jest.advanceTimersByTimeAsync(1);
    expect(mockWatch.stop).not.toHaveBeenCalled();
  }
  mockWatch.found(measured);
  // Where the map has this position.
  expect(await place).toEqual({ latitude: expect.closeTo(39.9014, 4), longitude: expect.closeTo(116.4062, 4), address: '北京市朝阳区' });
  const { pathname, searchParams } = new URL(jest.mocked(fetch).mock.calls[0][0] as string);
  expect(pathname).toMatch(/\/v3\/geocode\/regeo$/);
  expect(searchParams.get('key')).toBe('KEY');
  expect(searchParams.get('location')).toMatch(/^116\.406\d{3},39\.901\d{3}$/);
  expect(log.mock.calls).toEqual([['[Location]', '10003 DAILY_QUERY_OVER_LIMIT']]);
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
