import { EventEmitter } from 'node:events';
import IMConnectionMonitor, { ask, awaitConnection, endFirstTry, expectClient, onSessionMissing, testLink } from './IMConnectionMonitor';

const { addListenerIMCstatus, checkConnection, setNetStatus } = IMConnectionMonitor;

const link = { pause: jest.fn(), resume: jest.fn(), retry: jest.fn() };
let client: EventEmitter;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  client = new EventEmitter();
  globalThis.velkuIM = { IM: link, IMClient: { Client: client } } as unknown as typeof velkuIM;
  addListenerIMCstatus();
});

afterEach(() => {
  client.emit('reconnect');
  jest.useRealTimers();
});

test.each([
  [['disconnect'], true],
  [['disconnect', 'schedule', 'retry'], true],
  [['disconnect', 'online'], true],
  [['disconnect', 'online', 'reconnect'], false],
  [['offline'], false],
  [['disconnect', 'retry', 'reconnecterror'], true],
  // An earlier try may report its failure after a later one has succeeded.
  [['disconnect', 'retry', 'reconnect', 'reconnecterror'], false],
])('after %j the link counts as down: %s', (events, down) => {
  for (const event of events) client.emit(event);
  expect(checkConnection()).toBe(down);
});

test.each([
  ['there is', addListenerIMCstatus, 'done'],
  ['cannot be made', endFirstTry, '网络开小差了，请稍后再试'],
])('a tap right after the start waits until the client %s', async (_, settle, outcome) => {
  globalThis.IMCurrentStatus = undefined;
  expectClient();
  const seen = jest.fn();
  const tapped = awaitConnection().then(
    () => seen('done'),
    ({ message }) => seen(message),
  );
  await Promise.resolve();
  expect(seen).not.toHaveBeenCalled();
  settle();
  await tapped;
  expect(seen).toHaveBeenCalledWith(outcome);
});

describe('somebody who comes back to the app and taps at once', () => {
  beforeEach(() => {
    globalThis.userInfo = { userId: 'u0001', name: '王静', phone: '', status: 2 };
  });
  const back = (wait: number) => setTimeout(() => client.emit('reconnect'), wait);

  test.each([
    ['is served when the link is back', 2000, 'a chat'],
    ['is refused when it stays away', 60_000, '网络开小差了，请稍后再试'],
  ])('%s', async (_, wait, outcome) => {
    client.emit('disconnect');
    back(wait);
    const answer = ask(async () => 'a chat').catch(({ message }) => message);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await answer).toBe(outcome);
    expect(link.retry).toHaveBeenCalledTimes(1);
  });

  test('is served also when the phone notices only then that the link is dead', async () => {
    const question = jest
      .fn(async () => 'a chat')
      .mockImplementationOnce(async () => {
        client.emit('disconnect');
        throw new Error('Connection lost');
      });
    back(2000);
    const answer = ask(question);
    await jest.advanceTimersByTimeAsync(2000);
    expect(await answer).toBe('a chat');
  });

  test('is refused at once without a network', async () => {
    client.emit('disconnect');
    setNetStatus({ isConnected: false });
    await expect(ask(async () => 'a chat')).rejects.toThrow('网络开小差了');
    setNetStatus({ isConnected: true });
  });
});

test('a session that does not open again is tried again, ever later, and by nobody else', () => {
  client.emit('disconnect');
  for (const wait of [1000, 2000, 4000]) {
    client.emit('reconnecterror');
    expect(link.pause).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(wait - 1);
    expect(link.resume).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(link.resume).toHaveBeenCalledTimes(1);
    jest.clearAllMocks();
  }
});

test('nobody waits minutes for the next try', () => {
  client.emit('disconnect');
  client.emit('schedule', 8, 256_000);
  jest.advanceTimersByTime(15_000);
  expect(link.retry).toHaveBeenCalledTimes(1);
});

test.each([
  ['answers', Promise.resolve([]), 0],
  ['is silent', new Promise(() => {}), 1],
])('a link that %s after the phone slept', async (_, answer, restarts) => {
  Object.assign(client, { ping: () => answer });
  const tested = testLink();
  if (!restarts) await tested;
  jest.advanceTimersByTime(10_000);
  expect(link.resume).toHaveBeenCalledTimes(restarts);
});

test('a returning network resumes the link, and brings up a session that has no client', () => {
  const start = jest.fn(async () => {});
  onSessionMissing(start);
  globalThis.userInfo = { userId: 'u0001', name: '王静', phone: '', status: 2 };
  setNetStatus({ isConnected: false });
  expect(link.pause).toHaveBeenCalled();
  setNetStatus({ isConnected: true });
  expect([link.resume.mock.calls.length, start.mock.calls.length]).toEqual([1, 0]);
  velkuIM.IMClient = null;
  setNetStatus({ isConnected: true });
  expect(start).toHaveBeenCalledTimes(1);
});
