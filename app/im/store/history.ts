import { MsgType } from '../constants';
import type { Conversation } from '../Conversation';
import IMConnectionMonitor from '../IMConnectionMonitor';
import { inTurn } from '../inTurn';
import { timeForHistory } from '../serviceLimits';
import { selectRows } from './Collection';
import type { LocalDatabase, Sql } from './LocalDatabase';
import type { AnyConversation } from './messages';
import { formatMessage, type MessageRow } from './rows';
import { messagesOf, userDatabase } from './userDatabase';

/*
 * Having the newest message doesn't mean having all earlier ones: the user leaves a chat early, a page fails to load or the link drops. So
 * the phone stores which stretches of each conversation may be missing, at first the whole history. Only an answer of the service for a
 * stretch makes it shorter; a message that arrives live proves nothing about the ones before it.
 */

/** Everything after a time and before a message, or up to now if there is no such message. */
interface Stretch {
  after: number;
  before: number | null;
  beforeId: string | null;
}

type Place = Pick<MessageRow, 'timestamp' | 'id'>;

export type HistorySource = Pick<Conversation, 'id' | 'lastMessageAt' | 'queryMessages'>;

interface Page {
  conversation: AnyConversation;
  /** The oldest message shown so far. Without it the newest page is read. */
  before?: Place;
  /** The page reaches back to this message, however long it gets. */
  from?: Place;
  limit?: number;
  type?: MsgType;
  functionCategory?: string;
}

/** The service gives no more messages for one question. */
const BATCH = 100;
const PAGE = 15;

/** The newest missing stretch within a part of the history. */
async function missingStretch(sql: Sql, { id, lastMessageAt }: AnyConversation, newer?: Place, older?: Place) {
  await sql('INSERT INTO missing (cid, after) SELECT ?1, 0 WHERE NOT EXISTS (SELECT 1 FROM missing WHERE cid = ?1)', id);
  const [stretch] = await sql<Stretch>(
    `SELECT after, before, beforeId FROM missing
     WHERE cid = ?1 AND after <= ?3 AND CASE WHEN before IS NULL THEN after < ?2 ELSE (before, beforeId) > (?4, ?5) END
     ORDER BY after DESC LIMIT 1`,
    id,
    Number(lastMessageAt || 0),
    newer?.timestamp ?? Number.MAX_SAFE_INTEGER,
    older?.timestamp ?? 0,
    older?.id ?? '',
  );
  return stretch as Stretch | undefined;
}

async function fill(database: LocalDatabase, conversation: HistorySource, { after, before, beforeId }: Stretch, limit: number) {
  if (IMConnectionMonitor.checkConnection()) throw new Error('Connection lost');
  const { id, lastMessageAt } = conversation;
  const found = await conversation.queryMessages({
    limit,
    ...(before && { startTime: new Date(before), startMessageId: beforeId! }),
    // Another message can have the same timestamp as the last known one.
    ...(after && { endTime: new Date(after - 1) }),
  });
  const rows = found.map(formatMessage);
  await database.transaction(async (sql) => {
    const still = 'DELETE FROM missing WHERE cid = ? AND after = ? AND before IS ? AND beforeId IS ? RETURNING cid';
    // Meanwhile the history may have been cleared, or another request may have filled the stretch.
    if (!(await sql(still, id, after, before, beforeId)).length) return;
    const remains = 'INSERT INTO missing VALUES (?, ?, ?, ?)';
    // The service may give fewer messages than there are: only what it has nothing before, or what the phone has already, is the end.
    const isEnd = !rows.length || (rows.length < limit && rows[0].timestamp <= after);
    if (!isEnd) await sql(remains, id, after, rows[0].timestamp, rows[0].id);
    if (!before) await sql(remains, id, Math.max(after, Number(lastMessageAt || 0), rows.at(-1)?.timestamp ?? 0), null, null);
    await messagesOf(sql).bulkPutData(rows);
  });
}

/** Whether the phone has all messages of a conversation. */
export const hasWholeHistory = async (conversation: AnyConversation) => !(await missingStretch(userDatabase().sql, conversation));

const oneByOne = inTurn();
const subjects = new Map<string, object>();

/**
 * Fetches and stores one batch of missing messages, the newest first. Returns false if nothing is missing. Batches of one conversation are
 * fetched one after another: of two at once the larger one would come too late and be dropped.
 */
export function fetchMissing(conversation: HistorySource, limit = BATCH) {
  const subject = subjects.get(conversation.id) ?? {};
  subjects.set(conversation.id, subject);
  return oneByOne(subject, async () => {
    const database = userDatabase();
    const stretch = await missingStretch(database.sql, conversation);
    if (stretch) await fill(database, conversation, stretch, limit);
    return Boolean(stretch);
  });
}

/** Finds the oldest of these messages, after fetching everything newer that is missing. Undefined if none exists. */
export async function fetchOldest(conversation: HistorySource, ids: string[]) {
  const { sql } = userDatabase();
  const known = 'SELECT timestamp, id FROM message WHERE cid = ? AND id IN (SELECT value FROM json_each(?)) ORDER BY timestamp, id';
  for (;;) {
    const places = await sql<Place>(known, conversation.id, JSON.stringify(ids));
    if (places.length === ids.length || !(await fetchMissing(conversation))) return places.at(0);
  }
}

/** Fetches new messages even if the conversation object, which may be old, knows of none. */
export async function fetchNews(conversation: HistorySource) {
  const database = userDatabase();
  const stretch = await missingStretch(database.sql, { id: conversation.id, lastMessageAt: Number.MAX_SAFE_INTEGER });
  await fill(database, conversation, stretch!, BATCH);
}

/** Downloads the whole history. Chats that are opened meanwhile come first. */
export async function syncMessages(conversation: HistorySource, goesOn = () => true) {
  while (goesOn() && (await fetchMissing(conversation))) await timeForHistory();
}

/** The time up to which the phone has the complete history. */
export async function syncMessageAt({ id }: AnyConversation) {
  const [{ time }] = await userDatabase().sql<{ time: number | null }>('SELECT min(after) time FROM missing WHERE cid = ?', id);
  return time ? new Date(time) : undefined;
}

/** Reads a page from the phone's store, without deleted work notices. */
async function storedPage(sql: Sql, { conversation, before, from, limit = PAGE, type, functionCategory }: Page) {
  const rows = await selectRows<MessageRow>(
    sql,
    `SELECT row FROM message
     WHERE cid = ?1 AND (timestamp, id) < (?2, ?3) AND (timestamp, id) >= (?7, ?8)
       AND (?4 IS NULL OR type = ?4) AND (?5 IS NULL OR functionCategory = ?5)
       AND (type <> ${MsgType.WORK_REMIND} OR row ->> 'isDelete' IS NOT 1)
     ORDER BY timestamp DESC, id DESC LIMIT ?6`,
    conversation.id,
    before?.timestamp ?? Number.MAX_SAFE_INTEGER,
    before?.id ?? '',
    type ?? null,
    functionCategory ?? null,
    from ? -1 : limit,
    from?.timestamp ?? 0,
    from?.id ?? '',
  );
  return rows.reverse();
}

/** A page of the stored messages, the oldest first. */
export const selectMessages = (page: Page) => storedPage(userDatabase().sql, page);

/** Like `selectMessages`, but fetches missing messages first. Fails if the service doesn't answer. */
export async function loadWholePage(page: Page & { conversation: HistorySource }) {
  const database = userDatabase();
  const { conversation, before, from, limit = PAGE } = page;
  for (;;) {
    // Both must be read in one transaction: a request that ends in between would add messages that the page lacks.
    const { rows, stretch } = await database.transaction(async (sql) => {
      const rows = await storedPage(sql, page);
      const oldest = from ?? (rows.length === limit ? rows[0] : undefined);
      return { rows, stretch: await missingStretch(sql, conversation, before, oldest) };
    });
    if (!stretch) return rows;
    await fill(database, conversation, stretch, BATCH);
  }
}

/** Like `loadWholePage`, but returns the stored messages if the service doesn't answer. */
export async function loadMessages(page: Page & { conversation: HistorySource }) {
  const database = userDatabase();
  return loadWholePage(page).catch(() => storedPage(database.sql, page));
}
