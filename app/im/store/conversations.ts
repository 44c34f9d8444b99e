import { AppStore } from '../../services/AppStore';
import type { Conversation } from '../Conversation';
import { ask } from '../IMConnectionMonitor';
import { withoutDissolved } from '../storedConversation';
import { selectRows } from './Collection';
import type { LocalDatabase } from './LocalDatabase';
import { type AnyConversation, forgetHistory } from './messages';
import { type ConversationRow, conversationRow, formatMessage, getSubsetsFromObj } from './rows';
import { conversationsOf, userDatabase } from './userDatabase';

let lastQuestion = 0;
/**
 * The number of the request that each stored conversation came from. Answers can arrive out of order, and an older one must not replace a
 * newer one.
 */
const answered = new Map<string, number>();

function isLatest(id: string, question: number) {
  if (question < (answered.get(id) ?? 0)) return false;
  answered.set(id, question);
  return true;
}

/** The fields that change with each message. */
const NEWS = ['lastMessage', 'lastMessageAt', 'sortBy', 'unreadMessagesCount', 'unreadMessagesMentioned'] as const;
/** The same number for each conversation whose news were noted. An answer to an earlier question doesn't have them. */
const noted = new Map<string, number>();

function newsOf({ id, lastMessage, lastMessageAt, unreadMessagesCount, unreadMessagesMentioned }: Conversation) {
  const at = Number(lastMessageAt ?? 0);
  return {
    id,
    lastMessage: lastMessage && formatMessage({ ...lastMessage }),
    lastMessageAt: at,
    sortBy: at,
    unreadMessagesCount,
    unreadMessagesMentioned: Boolean(unreadMessagesMentioned),
  };
}

export async function getConversations(conversations?: AnyConversation[]): Promise<Conversation[]> {
  const client = velkuIM.IMClient;
  const found = conversations ? client?.getConversations(conversations.map(({ id }) => id)) : client?.getConversationList();
  return (await found) ?? [];
}

/** Asks the service for conversations and stores them. Returns those that the user belongs to. */
export async function store(question: () => Promise<Conversation[]>, forceShow?: boolean) {
  const database = userDatabase();
  const { userId } = userInfo!;
  let number = 0;
  const found = await ask(() => {
    number = ++lastQuestion;
    return question();
  });
  const fetched = found.filter(({ hasLeft }) => !hasLeft);
  for (const { id, hasLeft } of found) if (hasLeft) await removeUnlessNewer(database, id, number);
  const present = await withoutDissolved(fetched);
  await database.transaction(async (sql) => {
    const collection = conversationsOf(sql);
    const news = fetched.filter(({ id }) => isLatest(id, number));
    const stored = new Map((await collection.selectDataWithIds(news.map(({ id }) => id))).map((row) => [row.id, row]));
    // Whoever has seen that a group was dissolved doesn't get it back.
    const rows = news
      .filter((item) => stored.has(item.id) || present.includes(item))
      .map((item) => {
        const known = stored.get(item.id);
        const row = conversationRow(item, { userId, stored: known, forceShow });
        return known && (noted.get(item.id) ?? 0) > number ? { ...row, ...getSubsetsFromObj(known, NEWS) } : row;
      });
    await collection.bulkPutData(rows);
    const late = fetched.filter((item) => !news.includes(item));
    if (forceShow) for (const { id } of late) await collection.updateData(id, { isShow: true });
  });
  await countUnread(database);
  return fetched;
}

/** Stores a conversation that was just fetched. */
export const keepConversation = (found: Conversation) => store(async () => [found]);

/** Starts a question. What is removed because of its answer stays if a later one has brought it again. */
export function beginRemoval() {
  const database = userDatabase();
  const number = ++lastQuestion;
  return (id: string) => removeUnlessNewer(database, id, number);
}

async function removeUnlessNewer(database: LocalDatabase, id: string, question: number) {
  if (isLatest(id, question)) await remove(database, id);
}

/**
 * Notes the newest message of conversations and how many are unread, without fetching them: a group can have hundreds of members. Returns
 * the conversations that the list doesn't show.
 */
export async function noteNews(conversations: Conversation[]) {
  const database = userDatabase();
  const news = new Map(conversations.map((conversation) => [conversation.id, newsOf(conversation)]));
  for (const id of news.keys()) noted.set(id, ++lastQuestion);
  const known = await database.sql<{ id: string; isShow: number }>(
    `UPDATE conversation SET row = json_set(
       iif(news.value ->> 'sortBy' < conversation.sortBy OR news.value ->> 'lastMessage' IS NULL, row, json_set(row,
         '$.lastMessage', json(news.value -> 'lastMessage'),
         '$.lastMessageAt', news.value -> 'lastMessageAt',
         '$.sortBy', news.value -> 'sortBy')),
       '$.unreadMessagesCount', news.value -> 'unreadMessagesCount',
       '$.unreadMessagesMentioned', json(news.value -> 'unreadMessagesMentioned'))
     FROM json_each(?) news WHERE conversation.id = news.value ->> 'id' RETURNING conversation.id, isShow`,
    JSON.stringify([...news.values()]),
  );
  await countUnread(database);
  const shown = new Set(known.filter(({ isShow }) => isShow).map(({ id }) => id));
  return conversations.filter(({ id }) => !shown.has(id));
}

export const selectConversationById = (id: string) => conversationsOf(userDatabase().sql).selectDataWithId(id);

export const selectConversations = async () =>
  selectRows<ConversationRow>(userDatabase().sql, 'SELECT row FROM conversation WHERE isShow = 1 ORDER BY sortBy DESC');

/** The groups whose names contain a word. They lack their `memberInfo`, which is long. */
export const selectGroups = async (keyword: string) =>
  selectRows<ConversationRow>(
    userDatabase().sql,
    `SELECT json_remove(row, '$.memberInfo') row FROM conversation WHERE isGroup = 1 AND instr(name, ?) ORDER BY sortBy DESC`,
    keyword,
  );

/** Returns the conversations that changed since the last call. Hidden or deleted ones have only their id. */
export async function selectChangedConversations() {
  const rows = await userDatabase().sql<{ id: string; row: string | null }>(
    'DELETE FROM changed RETURNING id, (SELECT row FROM conversation WHERE id = changed.id AND isShow = 1) row',
  );
  return rows.map(({ id, row }) => ({ id, row: row ? (JSON.parse(row) as ConversationRow) : undefined }));
}

export async function updateConversationFields({ id }: AnyConversation, fields: Partial<ConversationRow>) {
  const database = userDatabase();
  await conversationsOf(database.sql).updateData(id, fields);
  await countUnread(database);
}

export async function deleteConversation({ id }: AnyConversation) {
  const database = userDatabase();
  isLatest(id, ++lastQuestion);
  await remove(database, id);
}

async function remove(database: LocalDatabase, id: string) {
  await database.transaction(async (sql) => {
    await sql('DELETE FROM conversation WHERE id = ?', id);
    await forgetHistory(sql, id);
  });
  await countUnread(database);
}

export async function countUnread(database: LocalDatabase) {
  const sum = (which: string) => `coalesce(sum(unread) FILTER (WHERE ${which}), 0)`;
  const [{ requests, messages }] = await database.sql<{ requests: number; messages: number }>(
    `SELECT ${sum('isSys = 1')} requests, ${sum('isSys IS NOT 1 AND muted IS NOT 1')} messages
     FROM conversation WHERE isShow = 1 AND unread > 0`,
  );
  if (!userInfo || database !== userDatabase()) return;
  AppStore.setUnreadFriendApplyNum(requests);
  AppStore.setUnreadMsgNum(messages);
}

export const initUnreadMsg = () => countUnread(userDatabase());
