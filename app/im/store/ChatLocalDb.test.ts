import { AppStore } from '../../services/AppStore';
import { setNotice } from '../../services/notices/notice';
import { MsgType } from '../constants';
import type { Conversation } from '../Conversation';
import { IMCStatus } from '../IMConnectionMonitor';
import type { NormalisedMessage } from '../normaliseMessage';
import { ChatLocalDb } from './ChatLocalDb';
import { closeDatabases } from './userDatabase';

let people = 0;
const told: string[] = [];

beforeEach(() => {
  globalThis.userInfo = { userId: `person${++people}` } as typeof userInfo;
  globalThis.IMCurrentStatus = IMCStatus.SUCCESS;
  setNotice({ fail: (text: string) => told.push(text) } as any);
});

const at = (time: number) => new Date(Date.UTC(2024, 0, 1) + time * 60_000);

const message = (id: string, time: number, fields: object = {}) =>
  ({
    ...{ id, cid: 'chat', type: MsgType.TEXT, from: 'she', status: 'sent', text: id },
    ...{ timestamp: at(time), updatedAt: at(time), ...fields },
  }) as NormalisedMessage;

const conversation = (id: string, fields: object = {}) =>
  ({ id, name: id, createdAt: at(0), unreadMessagesCount: 0, ...fields }) as Conversation;

/** What the service answers, in the order of the questions. */
function answers(...lists: (Conversation[] | Promise<Conversation[]>)[]) {
  const answer = async () => lists.shift()!;
  const none = async () => [];
  const service = { getConversations: answer, getPage: answer, getSysConversations: none, getLeft: none, unreadOf: () => 1 };
  globalThis.velkuIM = { IMClient: service } as any;
}

async function store(...conversations: Conversation[]) {
  answers(conversations);
  await ChatLocalDb.insertConversations(conversations);
}

const shownTexts = async () => (await ChatLocalDb.selectMessages({ conversation: { id: 'chat' } })).map(({ text }) => text ?? '(recalled)');

const recalled = (id: string, time: number) => message(id, time, { type: MsgType.RECALL, text: undefined, updatedAt: at(time + 1) });
const { insertMessage, deleteMessage, deleteAllMessages, insertConversationClearAt } = ChatLocalDb;

test.each<[string, (() => unknown)[], string[]]>([
  [
    'a batch that comes twice, and out of order',
    [() => insertMessage(message('b', 2)), () => insertMessage(message('a', 1)), () => insertMessage(message('b', 2))],
    ['a', 'b'],
  ],
  ['a recall after its message', [() => insertMessage(message('a', 1)), () => insertMessage(recalled('a', 1))], ['(recalled)']],
  ['a recall before its message', [() => insertMessage(recalled('a', 1)), () => insertMessage(message('a', 1))], ['(recalled)']],
  [
    'a recall by a phone whose clock is behind',
    [() => insertMessage(message('a', 10)), () => insertMessage({ ...recalled('a', 10), updatedAt: at(1) })],
    ['(recalled)'],
  ],
  [
    'an old copy after the rewritten one',
    [() => insertMessage(message('a', 1, { text: 'new', updatedAt: at(5) })), () => insertMessage(message('a', 1))],
    ['new'],
  ],
  [
    'a deleted message that the service tells again',
    [() => insertMessage(message('a', 1)), () => deleteMessage('a'), () => insertMessage(message('a', 1))],
    [],
  ],
  [
    'a failed message that had arrived after all',
    [
      () => insertMessage(message('mine', 1, { status: 'failed' })),
      () => insertMessage(message('a', 1, { localId: 'mine' })),
      () => insertMessage(message('mine', 3, { status: 'failed' })),
    ],
    ['a'],
  ],
  [
    'a cleared history; the phone believes it is earlier',
    [
      () => insertMessage(message('a', 100)),
      () => deleteAllMessages({ id: 'chat' }),
      () => insertConversationClearAt({ id: 'chat' }),
      () => insertMessage(message('a', 100)),
      () => insertMessage(recalled('a', 100)),
      () => insertMessage(message('b', 101)),
      () => insertMessage(message('mine', 7, { status: 'failed' })),
    ],
    ['mine', 'b'],
  ],
])('what is known stays known: %s', async (_, steps, shown) => {
  await store(conversation('chat'));
  await Promise.all(steps.map((step) => step()));
  expect(await shownTexts()).toEqual(shown);
});

test('a clear survives a fetch under way, and the next message shows', async () => {
  const before = conversation('chat', { lastMessage: message('a', 5), lastMessageAt: at(5) });
  await store(before);
  let answer!: (list: Conversation[]) => void;
  answers(new Promise((resolve) => (answer = resolve)));
  const fetching = ChatLocalDb.insertConversations();
  await ChatLocalDb.insertConversationClearAt(before);
  answer([before]);
  await fetching;
  const row = await ChatLocalDb.selectConversationById('chat');
  expect(row).toMatchObject({ lastClearAt: +at(5), lastMessageAt: +at(5) });
});

test('an answer that comes late does not bring back an older state, nor a deleted conversation', async () => {
  let answer!: (list: Conversation[]) => void;
  const [old, gone] = [conversation('chat', { unreadMessagesCount: 1 }), conversation('left')];
  answers(new Promise((resolve) => (answer = resolve)), [conversation('chat', { unreadMessagesCount: 2 })]);
  const all = ChatLocalDb.insertConversations();
  await ChatLocalDb.selectConversations();
  await ChatLocalDb.insertConversations([old]);
  await ChatLocalDb.deleteConversation(gone);
  answer([old, gone, conversation('other')]);
  await all;
  const rows = await ChatLocalDb.selectConversations();
  expect(rows.map(({ id, unreadMessagesCount }) => [id, unreadMessagesCount]).sort()).toEqual([
    ['chat', 2],
    ['other', 0],
  ]);
});

test('a removed conversation comes back when the person opens it, or when it is forced to', async () => {
  const shown = async () => (await ChatLocalDb.selectConversations()).map(({ id }) => id);
  const work = conversation('work', { system: true, creator: 'org' });
  await store(conversation('chat', { rmConversationMembers: [userInfo!.userId] }), work);
  await ChatLocalDb.updateConversationFields(work, { isShow: false });
  expect(await shown()).toEqual([]);
  await store(conversation('chat', { rmConversationMembers: [] }), work);
  expect(await shown()).toEqual(['chat']);
  answers([work]);
  await ChatLocalDb.insertConversations([work], true);
  expect(await shown()).toContain('work');
});

test('a new message shows its conversation, though what it fetched came too late', async () => {
  const work = conversation('work', { system: true });
  await store(work);
  await ChatLocalDb.updateConversationFields(work, { isShow: false });
  let answer!: (list: Conversation[]) => void;
  answers(new Promise((resolve) => (answer = resolve)), [conversation('work', { system: true, name: 'new' })]);
  const showing = ChatLocalDb.insertConversations([work], true);
  await ChatLocalDb.insertConversations([work]);
  answer([work]);
  await showing;
  expect(await ChatLocalDb.selectConversations()).toMatchObject([{ id: 'work', name: 'new' }]);
});

test('the badges count what is shown, without the muted; friend requests have their own', async () => {
  const count = (unreadMessagesCount: number, fields: object = {}) => ({ unreadMessagesCount, ...fields });
  await store(
    conversation('a', count(2)),
    conversation('b', count(3)),
    conversation('muted', count(10, { muted: true })),
    conversation('removed', count(20, { rmConversationMembers: [userInfo!.userId] })),
    conversation('friends', count(4, { isSys: true })),
  );
  expect([AppStore.unreadMsgNum, AppStore.unreadFriendApplyNum]).toEqual([5, 4]);
  await ChatLocalDb.deleteConversation({ id: 'b' });
  expect(AppStore.unreadMsgNum).toBe(2);
});

test('only what changed is read again for the list', async () => {
  await store(conversation('a'), conversation('b'), conversation('c'));
  await ChatLocalDb.selectChangedConversations();
  await store(conversation('a'), conversation('b', { name: 'new' }));
  await ChatLocalDb.deleteConversation({ id: 'c' });
  const changed = await ChatLocalDb.selectChangedConversations();
  expect(changed.map(({ id, row }) => [id, row && row.name])).toEqual([
    ['b', 'new'],
    ['c', undefined],
  ]);
});

test('nothing is fetched while the link is down, and the person is told', async () => {
  globalThis.IMCurrentStatus = IMCStatus.DISCONNECT;
  answers([conversation('chat')]);
  await expect(ChatLocalDb.insertConversations()).rejects.toThrow('网络开小差了，请稍后再试');
  expect(told).toEqual(['网络开小差了，请稍后再试']);
  expect(await ChatLocalDb.selectConversations()).toEqual([]);
});

describe('search', () => {
  const member = (name: string) => ({ id: name, name });

  beforeEach(async () => {
    await store(
      conversation('chat', { isGroup: true, name: '初一"数学"', memberInfo: [member('王静'), member('Li')], lastMessageAt: at(9) }),
      conversation('other', { isGroup: true, name: '食堂', memberInfo: [member('数一')] }),
      conversation('one', { name: '数学' }),
    );
    const rows = [
      message('1', 1, { text: '明天的 Math 作业' }),
      message('2', 2, { type: MsgType.FILE, text: undefined, fileName: 'Math.docx', from: 'he' }),
      message('3', 3, { text: 'math', cid: 'other' }),
      message('4', 4, { text: '100%_Math', cid: 'other' }),
      message('5', 5, { type: MsgType.RECALL, text: undefined }),
    ];
    for (const row of rows) await ChatLocalDb.insertMessage(row);
  });

  const ids = (messages: { id: string }[]) => messages.map(({ id }) => id);

  test('of the whole history counts what each conversation has, the newest first; of one it gives the messages', async () => {
    const entries = await ChatLocalDb.getChatHistory('Math');
    expect(entries.map(({ conversation, message, count }) => [conversation.id, message.id, count])).toEqual([
      ['other', '4', 1],
      ['chat', '2', 2],
    ]);
    expect(ids(await ChatLocalDb.getChatHistory('Math', { id: 'chat' }))).toEqual(['2', '1']);
  });

  test.each([
    [{ keywords: 'Math' }, ['1', '2']],
    [{ keywords: '%' }, []],
    [{ from: ['he'] }, ['2']],
    [{ from: [], type: [MsgType.FILE, MsgType.IMAGE] }, ['2']],
    [{ startDate: +at(2), endDate: +at(5) }, ['2', '5']],
  ])('of one conversation by %j', async (filter, found) => {
    expect(ids(await ChatLocalDb.getSingleChatHistory({ conversation: { id: 'chat' }, ...filter }))).toEqual(found);
  });

  test.each([
    [
      '数',
      [
        ['chat', true],
        ['other', undefined],
      ],
    ],
    ['"', [['chat', true]]],
    ['li', []],
    ['Li', [['chat', undefined]]],
  ])('of groups by %s', async (keyword, found) => {
    const groups = await ChatLocalDb.getGroup(keyword);
    expect(groups.map(({ id, isNameMatch }) => [id, isNameMatch])).toEqual(found);
  });
});

test('around a message stand the texts among its fifteen neighbours', async () => {
  for (let time = 0; time < 40; time++)
    await insertMessage(message(`${time}`.padStart(2, '0'), time, time > 20 ? { type: MsgType.AUDIO } : {}));
  const [middle] = await ChatLocalDb.initMessageModel().selectDataWithIds(['18']);
  expect((await ChatLocalDb.getLaterMessages(middle)).map(({ id }) => id)).toEqual(['19', '20']);
  expect((await ChatLocalDb.getPreMessages(middle)).map(({ id }) => id)).toHaveLength(15);
});

test('a row that the database cannot read costs none of the others', async () => {
  const rows = ['a', 'b', 'c', 'd'].map((id, index) => ChatLocalDb.formatMessage(message(id, index)));
  const deep = JSON.parse(`${'['.repeat(2000)}${']'.repeat(2000)}`);
  await ChatLocalDb.initMessageModel().bulkPutData([...rows, { ...rows[2], id: 'deep', text: deep }]);
  expect(await shownTexts()).toEqual(['a', 'b', 'c', 'd']);
});

test('a message under way when the app ended is still sent on by a phone whose clock is fast; one of long ago has failed', async () => {
  const sentAt = (updatedAt: number) => ({
    status: 'sending',
    from: 'me',
    timestamp: new Date(updatedAt - 120_000),
    updatedAt: new Date(updatedAt),
  });
  await ChatLocalDb.insertMessage(message('now', 0, sentAt(Date.now())));
  await ChatLocalDb.insertMessage(message('long ago', 0, sentAt(Date.now() - 120_000)));
  await closeDatabases();
  expect((await ChatLocalDb.selectUnsent()).map(({ id }) => id)).toEqual(['now']);
});
