import { StorageHelper } from '../session/StorageHelper';
import { runUpdateCheck, saveVersionHistory, scheduleNextCheck } from './updateCheck';
import { compareVersion, updater } from './updater';

jest.mock('./hotUpdates', () => ({ syncImmediate: jest.fn() }));

const { syncImmediate } = jest.requireMock<{ syncImmediate: jest.Mock }>('./hotUpdates');

afterEach(() => jest.useRealTimers());

test.each([
  ['1.9.5', '1.10.0', true],
  ['2.0.0', '1.5.0', false],
  ['1.3.1', '1.3.0', false],
  ['1.3.0', '1.3.0', false],
  ['1.2', '1.2.1', false],
  ['1.2.3', '1.2.3.4', false],
  ['1.x.3', '1.2.4', true],
])('installed %s, offered %s: newer is %s', (installed, remote, isNewer) => expect(compareVersion(installed, remote)).toBe(isNewer));

test.each([
  ['09:59:59', new Date(2026, 5, 30, 9, 59, 59), new Date(2026, 5, 30, 10)],
  ['10:00 exactly', new Date(2026, 5, 30, 10), new Date(2026, 5, 30, 14)],
  ['13:59', new Date(2026, 5, 30, 13, 59), new Date(2026, 5, 30, 14)],
  ['14:00 exactly', new Date(2026, 5, 30, 14), new Date(2026, 6, 1, 10)],
])('after a check at %s the next one has its slot', async (_time, now, slot) => {
  jest.useFakeTimers({ now });
  const check = jest.spyOn(updater, 'checkVersion').mockResolvedValue(false);
  scheduleNextCheck();
  scheduleNextCheck();
  jest.advanceTimersByTime(slot.getTime() - now.getTime() - 1);
  expect(check).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(check).toHaveBeenCalledTimes(1);
  check.mockRestore();
});

describe('a check', () => {
  /** What the update server answers, and everything that is sent to the platform. */
  function serve(record: unknown) {
    const sent: { version: string; updateDetail: string[] }[] = [];
    globalThis.answerRequest = async (config) => {
      if (config.method === 'post') sent.push(JSON.parse(config.data));
      return { config, data: config.url!.includes('/velku/') ? record : '{}', status: 200, statusText: '', headers: {} };
    };
    return sent;
  }

  beforeEach(async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    syncImmediate.mockClear();
    await StorageHelper.clear();
  });

  test.each([
    ['a newer package is offered before any new script', '{"versionName":"1.1.0"}', 0, 0],
    ['without one the script is renewed, and the timer armed', '{"versionName":"1.0.0"}', 1, 1],
    ['a record without a version renews the script alone', '{}', 1, 0],
    ['so does an answer that is no JSON', '<html>', 1, 0],
  ])('%s', async (_title, record, syncs, timers) => {
    scheduleNextCheck();
    jest.clearAllTimers();
    serve(record);
    await runUpdateCheck();
    expect(syncImmediate).toHaveBeenCalledTimes(syncs);
    expect(jest.getTimerCount()).toBe(timers);
  });

  test('every version that ran gets one entry, once somebody is logged in and it could be saved', async () => {
    const sent = serve('{"versionName":"1.0.0","releaseInfo":"later"}');
    await StorageHelper.setMany({ version: '0.9.0', versionInfo: 'a##b#' });
    await runUpdateCheck();
    await new Promise(setImmediate);
    expect(sent).toEqual([]);

    await StorageHelper.set('loginInfo', { token: 'T' });
    const { answerRequest } = globalThis;
    globalThis.answerRequest = () => Promise.reject(new Error('no network'));
    await saveVersionHistory().catch(() => {});
    globalThis.answerRequest = answerRequest;
    await Promise.all([saveVersionHistory(), saveVersionHistory(), StorageHelper.set('versionInfo', 'later')]);
    await saveVersionHistory();
    expect(sent).toMatchObject([{ version: '1.0.0', updateDetail: ['a', 'b'] }]);
  });
});
