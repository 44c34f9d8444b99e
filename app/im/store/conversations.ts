import { AppStore } from '../../services/AppStore';
import type { Conversation } from '../Conversation';
import type { IMClientWrapper } from '../IMClientWrapper';
import { ask } from '../IMConnectionMonitor';
import { parse } from './Collection';
import type { LocalDatabase } from './LocalDatabase';
import { type AnyConversation, forgetHistory } from './messages';
import { type ConversationRow, conversationRow } from './rows';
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

export async function getConversations(conversations?: AnyConversation[]): Promise<Conversation[]> {
  const client = velkuIM.IMClient;
  const found = conversations ? client?.getConversations(conversations.map(({ id }) => id)) : client?.getConversationList();
  return (await found) ?? [];
}

/** Fetches the given conversations, or all, and stores what changed. Returns those that the user belongs to. */
export async function insertConversations(conversations?: AnyConversation[], forceShow?: boolean) {
  const database = userDatabase();
  const { userId } = userInfo!;
  let question = 0;
  const found = await ask(() => {
    question = ++lastQuestion;
    return getConversations(conversations);
  });
  const client = velkuIM.IMClient;
  const fetched = found.filter(({ hasLeft }) => !hasLeft);
  for (const { id, hasLeft } of found) if (hasLeft && isLatest(id, question)) await remove(database, id);
  await database.transaction(async (sql) => {
    const collection = conversationsOf(sql);
    const news = fetched.filter(({ id }) => isLatest(id, question));
    const stored = new Map((await collection.selectDataWithIds(news.map(({ id }) => id))).map((row) => [row.id, row]));
    await collection.bulkPutData(news.map((item) => conversationRow(item, { userId, stored: stored.get(item.id), forceShow })));
    const late = fetched.filter((item) => !news.includes(item));
    if (forceShow) for (const { id } of late) await collection.updateData(id, { isShow: true });
  });
  await countUnread(database);
  if (client && !conversations) await deleteLeft(database, client, fetched, question);
  return fetched;
}

/** Deletes the conversations that the user was removed from while the phone was off: no event tells of those. */
async function deleteLeft(database: LocalDatabase, client: IMClientWrapper, all: Conversation[], question: number) {
  const unlisted = await database.sql<{ id: string }>(
    `SELECT id FROM conversation
     WHERE (row ->> 'system' IS NOT 1 OR row ->> 'creator' = 'org') AND id NOT IN (SELECT value FROM json_each(?)) LIMIT 999`,
    JSON.stringify(all.map(({ id }) => id)),
  );
  if (!unlisted.length) return;
  const own = await client.getJoined(unlisted.map(({ id }) => id));
  for (const { id } of unlisted) if (!own.has(id) && isLatest(id, question)) await remove(database, id);
}

export const selectConversationById = (id: string) => conversationsOf(userDatabase().sql).selectDataWithId(id);

export async function selectConversations() {
  const rows = await userDatabase().sql<{ row: string }>('SELECT row FROM conversation WHERE isShow = 1 ORDER BY sortBy DESC');
  return rows.map(parse<ConversationRow>);
}

/** Returns the conversations that changed since the last call. Hidden or deleted ones have only their id. */
export async function selectChangedConversations() {
  const rows = await userDatabase().sql<{ id: string; row: string | null }>(
    'DELETE FROM changed RETURNING id, (SELECT row FROM conversation WHERE id = changed.id AND isShow = 1) row',
  );
  return rows.map(({ id, row }) => ({ id, row: row ? parse<ConversationRow>({ row }) : undefined }));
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

async function countUnread(database: LocalDatabase) {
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
