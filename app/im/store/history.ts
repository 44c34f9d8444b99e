import { MsgType } from '../constants';
import type { Conversation } from '../Conversation';
import IMConnectionMonitor from '../IMConnectionMonitor';
import { parse } from './Collection';
import type { LocalDatabase, Sql } from './LocalDatabase';
import type { AnyConversation } from './messages';
import { formatMessage, type MessageRow } from './rows';
import { messagesOf, userDatabase } from './userDatabase';

/*
 * That the newest message is stored says nothing about those before it: a chat is left early, a page fails, the link drops.
 * So the store keeps the stretches of each conversation that may be missing; at first that is all of it. Only the service's
 * answer to a question for a stretch makes it shorter. A message that arrives by itself proves nothing about its neighbours.
 */

/** All after a time and before a message; without that message, up to now. */
interface Stretch {
  after: number;
  before: number | null;
  beforeId: string | null;
}

type Place = Pick<MessageRow, 'timestamp' | 'id'>;

export type HistorySource = Pick<Conversation, 'id' | 'lastMessageAt' | 'queryMessages'>;

export interface Page {
  conversation: AnyConversation;
  /** Of what is shown, the oldest message; without one, the page holds the newest. */
  before?: Place;
  /** The page reaches back to this message, however many that are. */
  from?: Place;
  limit?: number;
  type?: MsgType;
  functionCategory?: string;
}

const BATCH = 100;
/** More than that the service does not give at once. */
const LARGEST_BATCH = 1000;
const PAGE = 15;

/** The newest missing stretch that reaches into a part of the history. */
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
    // Another message may share the millisecond of the last one that is known.
    ...(after && { endTime: new Date(after - 1) }),
  });
  const rows = found.map(formatMessage);
  await database.transaction(async (sql) => {
    const still = 'DELETE FROM missing WHERE cid = ? AND after = ? AND before IS ? AND beforeId IS ? RETURNING cid';
    // Meanwhile the history may have been cleared, or filled by another question.
    if (!(await sql(still, id, after, before, beforeId)).length) return;
    const remains = 'INSERT INTO missing VALUES (?, ?, ?, ?)';
    if (rows.length === limit) await sql(remains, id, after, rows[0].timestamp, rows[0].id);
    if (!before) await sql(remains, id, Math.max(after, Number(lastMessageAt || 0), rows.at(-1)?.timestamp ?? 0), null, null);
    await messagesOf(sql).bulkPutData(rows);
  });
}

/** Stores one batch of what is missing, the newest first. False when nothing is. */
export async function fetchMissing(conversation: HistorySource, limit = BATCH) {
  const database = userDatabase();
  const stretch = await missingStretch(database.sql, conversation);
  if (stretch) await fill(database, conversation, stretch, limit);
  return Boolean(stretch);
}

/** Each question takes a way there and back: whoever goes far asks for more each time. */
const nextBatch = (batch: number) => Math.min(2 * batch, LARGEST_BATCH);

/** The oldest of these messages, fetched with all that is newer unless the phone has them. None of those that are gone. */
export async function fetchOldest(conversation: HistorySource, ids: string[]) {
  const { sql } = userDatabase();
  const known = 'SELECT timestamp, id FROM message WHERE cid = ? AND id IN (SELECT value FROM json_each(?)) ORDER BY timestamp, id';
  for (let batch = nextBatch(BATCH); ; batch = nextBatch(batch)) {
    const places = await sql<Place>(known, conversation.id, JSON.stringify(ids));
    if (places.length === ids.length || !(await fetchMissing(conversation, batch))) return places.at(0);
  }
}

/** Asks for what is new, whatever the conversation says of its last message: that can be from before the start. */
export async function fetchNews(conversation: HistorySource) {
  const database = userDatabase();
  const stretch = await missingStretch(database.sql, { id: conversation.id, lastMessageAt: Number.MAX_SAFE_INTEGER });
  await fill(database, conversation, stretch!, BATCH);
}

export async function syncMessages(conversation: HistorySource) {
  while (await fetchMissing(conversation, LARGEST_BATCH));
}

/** Up to when the phone has the whole history. */
export async function syncMessageAt({ id }: AnyConversation) {
  const [{ time }] = await userDatabase().sql<{ time: number | null }>('SELECT min(after) time FROM missing WHERE cid = ?', id);
  return time ? new Date(time) : undefined;
}

/** Deleted work notices fill no page. */
async function storedPage(sql: Sql, { conversation, before, from, limit = PAGE, type, functionCategory }: Page) {
  const rows = await sql<{ row: string }>(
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
  return rows.map(parse<MessageRow>).reverse();
}

/** A page of what the phone has, oldest first. */
export const selectMessages = (page: Page) => storedPage(userDatabase().sql, page);

/** The same without a hole: what is missing in it comes from the service first. Fails when that does not answer. */
export async function loadWholePage(page: Page & { conversation: HistorySource }) {
  const database = userDatabase();
  const { conversation, before, from, limit = PAGE } = page;
  for (let batch = BATCH; ; batch = nextBatch(batch)) {
    // What another question brings between the two would not be in the page.
    const { rows, stretch } = await database.transaction(async (sql) => {
      const rows = await storedPage(sql, page);
      const oldest = from ?? (rows.length === limit ? rows[0] : undefined);
      return { rows, stretch: await missingStretch(sql, conversation, before, oldest) };
    });
    if (!stretch) return rows;
    await fill(database, conversation, stretch, batch);
  }
}

/** The same as far as the service answers. */
export async function loadMessages(page: Page & { conversation: HistorySource }) {
  const database = userDatabase();
  return loadWholePage(page).catch(() => storedPage(database.sql, page));
}
