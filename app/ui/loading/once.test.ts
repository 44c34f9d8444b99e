import { Modal } from '@ant-design/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import dayjs from 'dayjs';
import { isOffline } from '../../native/isOffline';
import { apiClient } from '../../services/http/HttpClient';
import { endLogin } from '../../services/session/login';
import { TenantEnv } from '../../services/session/TenantEnv';
import { attempt } from './attempt';
import { followed, isInDoubt, recallDoubts } from './once';

jest.mock('../../native/isOffline', () => ({ isOffline: jest.fn(async () => false) }));

type Button = { text: string; onPress: () => void };
const asked = jest.spyOn(Modal, 'alert').mockReturnValue(1);
const answer = (text: string) => (asked.mock.lastCall![2] as Button[]).find((button) => button.text === text)!.onPress();

/** How the next request ends; without it the platform takes it. */
let failure: { code?: string; status?: number } | undefined;
globalThis.answerRequest = async (config) => {
  if (!failure) return { data: 1, status: 200, statusText: '', headers: {}, config };
  const { code, status } = failure;
  failure = undefined;
  throw new AxiosError('failed', code, config, undefined, status ? ({ status, data: { code: 4 }, config } as AxiosResponse) : undefined);
};

const submit = jest.fn(() => apiClient.post('orders', {}));
const look = jest.fn();
const send = (subject: string) => attempt('提交中...', submit, { subject, look });

async function loseReply(subject: string) {
  failure = { code: AxiosError.ERR_NETWORK };
  expect(await send(subject)).toBe(false);
}

beforeEach(() => {
  jest.clearAllMocks();
  asked.mockReturnValue(1);
});

test('after a lost reply the user looks and decides, also about a form that was opened anew', async () => {
  await loseReply('order s1');
  for (const way of ['取消', '去查看', '再次提交']) {
    const sending = send('order s1');
    answer(way);
    expect(await sending).toBe(way === '再次提交');
  }
  expect([submit.mock.calls.length, look.mock.calls.length]).toEqual([2, 1]);
  expect(await send('order s1')).toBe(true);
  expect(asked).toHaveBeenCalledTimes(3);
});

test.each<[string, () => unknown]>([
  ['without a network', () => jest.mocked(isOffline).mockResolvedValueOnce(true) && (failure = { code: AxiosError.ERR_NETWORK })],
  ['that is refused', () => (failure = { status: 400 })],
])('a second try %s says nothing about the first one: the next one asks, too', async (_, fail) => {
  await loseReply('transfer');
  for (const isLast of [false, true]) {
    if (!isLast) fail();
    const sending = send('transfer');
    answer('再次提交');
    expect(await sending).toBe(isLast);
  }
  expect(await send('transfer')).toBe(true);
  expect(asked).toHaveBeenCalledTimes(2);
});

test('whoever has looked, maybe without seeing anything, is asked until a try has succeeded', async () => {
  await loseReply('leave');
  for (const way of ['去查看', '取消', '再次提交']) {
    const sending = send('leave');
    answer(way);
    expect(await sending).toBe(way === '再次提交');
    endLogin();
    await recallDoubts();
  }
  expect(await send('leave')).toBe(true);
  expect(asked).toHaveBeenCalledTimes(3);
});

test('whoever starts the app or logs in anew is asked, too, also if it ended before the answer came; nobody else is', async () => {
  await loseReply('order s4');
  void followed({ subject: 'order s5' }, () => new Promise(() => {}));
  const own = userInfo;
  for (const person of [{ userId: 'u2' }, own]) {
    // Nothing is left in memory.
    endLogin();
    await TenantEnv.clearLocalStorage();
    globalThis.userInfo = person as typeof own;
    await recallDoubts();
    if (person !== own) expect(isInDoubt()).toBe(false);
  }
  for (const subject of ['order s4', 'order s5']) {
    const sending = send(subject);
    answer('取消');
    expect(await sending).toBe(false);
  }
  expect(asked).toHaveBeenCalledTimes(2);
});

test.each<[string, () => Promise<unknown>]>([
  ['the platform has refused it', async () => ((failure = { status: 400 }), send('order s2'))],
  [
    'the phone had no network',
    async () => {
      jest.mocked(isOffline).mockResolvedValueOnce(true);
      await loseReply('order s2');
    },
  ],
  ['it was another thing', () => loseReply('order s3')],
  ['the session began anew before the answer came', () => followed({ subject: 'order s2' }, recallDoubts)],
  [
    'it was days ago',
    async () => {
      const clock = jest.spyOn(Date, 'now').mockReturnValue(dayjs().subtract(4, 'day').valueOf());
      await loseReply('order s2');
      clock.mockRestore();
    },
  ],
  ['somebody else has logged in since', async () => (await loseReply('order s2'), endLogin())],
])('nobody is asked when %s', async (_, before) => {
  await before();
  expect(await send('order s2')).toBe(true);
  expect(asked).not.toHaveBeenCalled();
});
