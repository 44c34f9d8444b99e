import type { MemberInfo } from '../../../im/messages';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { MessageRow } from '../../../im/store/rows';
import { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { ChatHistoryConTextStore } from './ChatHistoryConTextStore';
import { lineAround } from './messageLine';
import { SearchChatHistoryStore } from './SearchChatHistoryStore';
import { SelectSendPersonStore } from './SelectSendPersonStore';
import { oneByOne, TypedSearch } from './TypedSearch';

jest.mock('../../../navigation/NavigationService', () => ({
  navigate: jest.fn(),
  screenInFront: () => ({ isInFront: () => true, goBack() {} }),
}));

const MINUTE = 60_000;
const DAY = new Date(2026, 8, 1).getTime();

const member = (id: string): MemberInfo => ({ id, name: id });
const message = (id: string, fields: object = {}) =>
  ({ id, cid: 'chat', type: -1, from: 'a', text: id, timestamp: DAY + Number(id) * MINUTE, updatedAt: DAY, ...fields }) as MessageRow;
const ids = (rows: readonly { id: string }[]) => rows.map(({ id }) => id).join(' ');

const session = new ChatSessionStore({
  id: 'chat',
  memberInfo: [...'abcdefg'].map(member),
  members: [...'abcdef'],
  get: () => false,
} as any);

beforeAll(() => {
  globalThis.userInfo = { userId: 'me' } as typeof userInfo;
});

test('what an older text finds never replaces what a newer one found, nor an emptied search', async () => {
  const answers: Record<string, (found: string[]) => void> = {};
  const search = new TypedSearch((text: string) => new Promise<string[]>((resolve) => (answers[text] = resolve)));
  const typed = ['数', '数学', '数学组'].map(search.onChange);
  answers['数学组'](['newest']);
  answers['数'](['oldest']);
  answers['数学'](['older']);
  await Promise.all(typed);
  expect(search.found).toEqual(['newest']);

  const late = search.onChange('语文');
  await search.onChange('');
  answers['语文'](['late']);
  await late;
  expect(search.found).toEqual([]);
});

test('while the phone searches its history, only the newest text waits', async () => {
  const asked: string[] = [];
  const end: (() => void)[] = [];
  const search = new TypedSearch(
    oneByOne((text: string) => {
      asked.push(text);
      return new Promise<string[]>((resolve, reject) => end.push(text === '数' ? reject : () => resolve([text])));
    }),
  );
  const typed = [search.onChange('数')];
  await Promise.resolve();
  typed.push(...['数学', '数学组'].map(search.onChange));
  await Promise.resolve();
  end[0]();
  await typed[1];
  expect(asked).toEqual(['数', '数学组']);
  end[1]();
  await Promise.all(typed);
  expect(search.found).toEqual(['数学组']);
});

test.each([
  ['作业写完了吗', '作业写完了吗'],
  ['请大家\n把作业\n交上来', '请大家 把作业 交上来'],
  ['关于期中复习的安排：请各位老师检查作业，谢谢', '…各位老师检查作业，谢谢'],
  ['👍👍👍👍👍👍👍👍👍👍👍👍👍作业', '…👍👍👍👍👍👍作业'],
  ['没有提到那个词的很长很长很长很长的一句话', '没有提到那个词的很长很长很长很长的一句话'],
])('the line in which a word is shown: %j', (text, line) => {
  expect(lineAround(text, '作业')).toBe(line);
});

describe('the history of a chat', () => {
  beforeAll(async () => {
    for (let id = 10; id < 50; id++) await ChatLocalDb.insertMessage(message(`${id}`, { from: id % 2 ? 'a' : 'b' }));
  });

  test('stands around a message in its order, also when both sides load at once', async () => {
    const store = new ChatHistoryConTextStore(message('30'));
    await Promise.all([store.getLaterMessages(message('30')), store.getPreMessages(message('30')), store.getPreMessages(message('30'))]);
    expect(ids(store.messages)).toBe(Array.from({ length: 31 }, (_, index) => 15 + index).join(' '));
    expect(store.preLoadingStatus).toBe(0);
    for (let page = 0; page < 2; page++) await store.getPreMessages(store.messages[0]);
    expect([store.messages[0].id, store.preLoadingStatus]).toEqual(['10', -1]);
  });

  test.each([
    ['', [], undefined, undefined],
    ['  ', [], undefined, undefined],
    ['', [], DAY, undefined],
    ['nothing', [], undefined, ''],
    ['49', [], undefined, '49'],
    ['4', ['b'], undefined, '48 46 44 42 40 34 24 14'],
    ['', ['b'], DAY + 45 * MINUTE, '48 46'],
  ])('is searched for %j of %j since %s', async (text, people, start, found) => {
    const store = new SearchChatHistoryStore(session);
    store.onChange(text);
    store.selectedPersonCb(people.map(member));
    if (start) store.onChangeStartDate(new Date(start));
    await store.getMessages();
    expect(store.messages && ids(store.messages)).toBe(found);
  });
});

test('a search that finds nothing knows whether the phone has the whole history', async () => {
  for (const [lastMessageAt, isWhole] of [
    [0, true],
    [DAY, false],
  ]) {
    const store = new SearchChatHistoryStore(new ChatSessionStore({ ...session.conversation, id: 'new phone', lastMessageAt } as any));
    store.onChange('作业');
    await store.getMessages();
    expect(store).toMatchObject({ messages: [], isWhole });
  }
});

test.each([
  ['138-0013-8000', '电话 138-0013-8000'],
  ['138-0013-8000', '电话 13800138000'],
  ['👌', '没问题/{ok}'],
  ['👌🏽', '没问题👌🏽'],
])('%j finds %j', async (typed, text) => {
  await ChatLocalDb.insertMessage(message('1', { cid: text, text }));
  expect(await ChatLocalDb.getChatHistory(typed, { id: text })).toHaveLength(1);
  expect(await ChatLocalDb.getSingleChatHistory({ conversation: { id: text }, keywords: typed })).toHaveLength(1);
});

test('at most five senders are chosen, of those who are still there', () => {
  const selectedPersonCb = jest.fn();
  const store = new SelectSendPersonStore({ session, selectedPerson: ['b', 'g'], selectedPersonCb });
  for (const id of 'acdef') store.onPressItem(id);
  expect(ids(store.checked)).toBe('a b c d e');
  store.onPressItem('a');
  store.onPressItem('f');
  store.onChange('f');
  expect(ids(store.shown)).toBe('f');
  store.onConfirm();
  expect(ids(selectedPersonCb.mock.calls[0][0])).toBe('b c d e f');
});

test('the conditions are told in one line', () => {
  const store = new SearchChatHistoryStore(session);
  expect(store.summary).toBe('');
  store.onChangeStartDate(new Date(DAY));
  expect(store.summary).toBe('/从2026-09-01起');
  store.selectedPersonCb([member('a'), member('b')]);
  expect(store.summary).toBe('2人/从2026-09-01起');
});
