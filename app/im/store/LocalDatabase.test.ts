import { openDatabase } from '../../native/openDatabase';
import { ChatLocalDb } from './ChatLocalDb';
import { openConversation, signIn } from './testConversation';

/** The tables of the first release, which had no version yet. */
const first = `
CREATE TABLE conversation (id TEXT PRIMARY KEY, row TEXT NOT NULL, sortBy AS (row ->> 'sortBy'), name AS (row ->> 'name'),
  isShow AS (row ->> 'isShow'), isGroup AS (row ->> 'isGroup'), isSys AS (row ->> 'isSys'), muted AS (row ->> 'muted'),
  unread AS (row ->> 'unreadMessagesCount'), lastClearAt AS (row ->> 'lastClearAt'));
CREATE INDEX conversation_clear ON conversation (id, lastClearAt);
CREATE INDEX conversation_unread ON conversation (isSys, muted, unread) WHERE isShow = 1 AND unread > 0;
CREATE TABLE message (id TEXT PRIMARY KEY, row TEXT NOT NULL, cid AS (row ->> 'cid'), timestamp AS (row ->> 'timestamp'),
  type AS (row ->> 'type'), functionCategory AS (row ->> 'functionCategory'), sender AS (row ->> 'from'), status AS (row ->> 'status'),
  updatedAt AS (row ->> 'updatedAt'), localId AS (row ->> 'localId'),
  words AS (coalesce(row ->> 'text', '') || char(10) || coalesce(row ->> 'fileName', '')));
CREATE INDEX message_history ON message (cid, timestamp, id, type, functionCategory, words);
CREATE INDEX message_local ON message (localId) WHERE localId IS NOT NULL;
CREATE INDEX message_sending ON message (status) WHERE status = 'sending';
CREATE TABLE person (id TEXT PRIMARY KEY, row TEXT NOT NULL);`;

/** One that lacks columns of this release, and has an index of its own under a name that this one uses. */
const other = `
PRAGMA user_version = 7;
CREATE TABLE conversation (id TEXT PRIMARY KEY, row TEXT NOT NULL, pinnedAt AS (row ->> 'pinnedAt'));
CREATE TABLE message (id TEXT PRIMARY KEY, row TEXT NOT NULL, cid AS (row ->> 'cid'), timestamp AS (row ->> 'timestamp'));
CREATE INDEX message_history ON message (cid, timestamp);
CREATE INDEX message_pinned ON message (timestamp);`;

const common = `
CREATE TABLE deleted_message (id TEXT PRIMARY KEY, cid TEXT NOT NULL) WITHOUT ROWID;
CREATE TABLE listed (at INTEGER NOT NULL, wholeAt INTEGER NOT NULL);
CREATE TABLE missing (cid TEXT NOT NULL, after INTEGER NOT NULL, before INTEGER, beforeId TEXT);`;

test.each([
  ['the first release', first],
  ['another release', other],
])('a file of %s keeps its messages, also the unsent and the deleted ones, and fetches none again', async (name, tables) => {
  signIn();
  globalThis.userInfo!.userId = name;
  const { conversation, say } = openConversation('chat');
  const [one, deleted, two] = ['one', 'deleted', 'two'].map((id, index) => say(id, 1000 + index));
  const file = await openDatabase(`vk${name}`);
  await file.execAsync(tables + common);
  const put = (table: string, row: object) =>
    file.getAllAsync(`INSERT INTO ${table} (id, row) SELECT value ->> 'id', value FROM json_each(?)`, [JSON.stringify([row])]);
  await put('conversation', { id: 'chat', name: '教研组', isShow: true, sortBy: 1002, lastMessageAt: 1002 });
  for (const message of [one, two]) await put('message', { ...message, timestamp: Number(message.timestamp), updatedAt: 1002 });
  await put('message', { ...two, id: 'unsent', text: 'unsent', status: 'failed', timestamp: 1003, updatedAt: 1003 });
  await file.execAsync(`INSERT INTO deleted_message VALUES ('deleted', 'chat'); INSERT INTO missing VALUES ('chat', 1002, NULL, NULL)`);

  const ask = jest.spyOn(conversation, 'queryMessages');
  const shown = async () => (await ChatLocalDb.loadWholePage({ conversation })).map(({ text }) => text);
  expect(await shown()).toEqual(['one', 'two', 'unsent']);
  expect(await ChatLocalDb.selectConversations()).toMatchObject([{ name: '教研组' }]);
  await ChatLocalDb.insertMessage(deleted);
  expect(await shown()).toEqual(['one', 'two', 'unsent']);
  expect(await ChatLocalDb.getChatHistory('two', { id: 'chat' })).toHaveLength(1);
  expect(ask).not.toHaveBeenCalled();
});
