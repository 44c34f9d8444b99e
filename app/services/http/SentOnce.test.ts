import { AxiosError, type AxiosResponse } from 'axios';
import { notice } from '../notices/notice';
import { ResponseErrorCode, ToldAlready } from './refusal';
import { says } from './says';
import { SentOnce } from './SentOnce';

const refusal = new AxiosError('refused', undefined, undefined, undefined, { status: 400 } as AxiosResponse);
const timeout = new AxiosError('timeout');

const said = jest.mocked(notice.text);

interface Order {
  name: string;
  hours: number;
}
type MadeOrder = Order & { id?: number; by: string };

/** A platform that can keep its replies, and its lists, to itself. */
function open({ canChange = false } = {}) {
  const made: MadeOrder[] = [{ id: 1, name: '数学', hours: 24, by: '王静' }];
  const next: { reply?: Error; list?: Error; colleague?: MadeOrder; isLost?: boolean; goesOffline?: boolean } = {};
  const change = async (order: MadeOrder, changed: Order) => {
    Object.assign(order, changed);
    const { reply } = next;
    next.reply = undefined;
    if (reply) throw reply;
  };
  const sending = new SentOnce({
    submit: async ({ name, hours }: Order) => {
      const { reply, colleague, isLost, goesOffline } = next;
      next.reply = undefined;
      if (goesOffline) next.list = timeout;
      if (colleague) made.push(colleague);
      if (reply === refusal || isLost) throw reply ?? timeout;
      made.push({ id: made.length + 1, name: name.trim(), hours, by: '王静' });
      if (reply) throw reply;
      return made.length;
    },
    list: async ({ name }) => {
      if (next.list) throw next.list;
      return made.filter((order) => order.name.includes(name.trim()));
    },
    isSame: (order, { name, hours }) => says(order, { name, hours, by: '王静' }),
    change: canChange ? change : undefined,
    restore: ([{ id }]) => id!,
  });
  return { made, next, sending };
}

const order = { name: ' 数学 ', hours: 24 };

beforeEach(() => said.mockClear());

test('what arrived without a reply is found at once, beside an earlier one like it', async () => {
  const { made, next, sending } = open();
  next.reply = timeout;
  expect(await sending.send(order)).toBe(2);
  expect(made).toHaveLength(2);
});

test('as long as nobody can tell whether it arrived, nothing is sent again', async () => {
  const { made, next, sending } = open();
  await sending.send(order);
  Object.assign(next, { reply: timeout, goesOffline: true });
  for (const _ of [1, 2]) await expect(sending.send(order)).rejects.toBe(timeout);
  next.list = undefined;
  expect(await sending.send(order)).toBe(3);
  expect(made).toHaveLength(3);
});

test.each([
  ['a colleague’s of the same minute', { name: '数学', hours: 24, by: '李伟' }],
  ['another one of one’s own', { name: '数学', hours: 30, by: '王静' }],
])('%s does not count as what was sent', async (_, colleague) => {
  const { made, next, sending } = open();
  Object.assign(next, { colleague, isLost: true });
  await expect(sending.send(order)).rejects.toBe(timeout);
  Object.assign(next, { colleague: undefined, isLost: false });
  await sending.send(order);
  expect(made.filter(({ by, hours }) => by === '王静' && hours === 24)).toHaveLength(2);
});

describe('what was corrected after a lost reply', () => {
  const corrected = { name: '语文', hours: 30 };

  async function loseReply(canChange: boolean) {
    const platform = open({ canChange });
    Object.assign(platform.next, { reply: timeout, goesOffline: true });
    await expect(platform.sending.send(order)).rejects.toBe(timeout);
    platform.next.list = undefined;
    return platform;
  }

  test('is changed in the record, also when that reply gets lost', async () => {
    const { made, next, sending } = await loseReply(true);
    next.reply = timeout;
    await expect(sending.send(corrected)).rejects.toBe(timeout);
    expect(await sending.send(corrected)).toBe(2);
    expect(made).toMatchObject([{}, corrected]);
  });

  test('is not sent beside it where the first version has to stand, which is shown', async () => {
    const { made, sending } = await loseReply(false);
    const openFirst = jest.fn();
    await expect(sending.send(corrected, openFirst)).rejects.toThrow(ToldAlready);
    expect(said).toHaveBeenCalledTimes(1);
    expect(openFirst).toHaveBeenCalledWith(made[1], order);
    expect(made).toHaveLength(2);
  });
});

test('what was refused, or never arrived, can be sent again', async () => {
  const { made, next, sending } = open();
  next.reply = refusal;
  await expect(sending.send(order)).rejects.toBe(refusal);
  next.isLost = true;
  await expect(sending.send(order)).rejects.toBe(timeout);
  next.isLost = false;
  await sending.send(order);
  expect(made).toHaveLength(2);
});

test('whoever may not look at what there is can still send', async () => {
  const { next, sending } = open();
  next.list = refusal;
  expect(await sending.send(order)).toBe(2);
});

test('whoever may not look is told, after a lost reply, that it may have arrived, before it is sent again', async () => {
  const { made, next, sending } = open();
  const data = { code: ResponseErrorCode.SUB_ADMIN_AUTH };
  next.list = new AxiosError('', undefined, undefined, undefined, { status: 400, data } as AxiosResponse);
  next.reply = timeout;
  await expect(sending.send(order)).rejects.toBe(timeout);
  said.mockClear();
  await expect(sending.send(order)).rejects.toThrow(ToldAlready);
  expect([made.length, said.mock.calls.length]).toEqual([2, 1]);
  await sending.send(order);
  expect(made).toHaveLength(3);
});

test.each([
  ['trimmed texts, ids as numbers and missing fields', { name: '数学', id: 7, note: null }, { name: '数学 ', id: '7', note: '' }, true],
  ['lists in another order', { cards: [{ id: 1 }, { id: 2, name: '语文' }] }, { cards: [{ id: 2 }, { id: 1 }] }, true],
  ['more in a list', { cards: [{ id: 1 }, { id: 2 }] }, { cards: [{ id: 1 }] }, false],
  ['another amount', { amount: 95 }, { amount: 59 }, false],
  ['something instead of nothing', { amount: 0 }, { amount: undefined }, false],
])('a record with %s', (_, record: unknown, facts: any, expected) => expect(says(record, facts)).toBe(expected));
