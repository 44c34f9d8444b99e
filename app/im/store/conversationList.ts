import type { Conversation } from '../Conversation';
import { type IMClientWrapper, PAGE } from '../IMClientWrapper';
import { SILENT } from '../silence';
import { beginRemoval, countUnread, getConversations, store } from './conversations';
import type { LocalDatabase } from './LocalDatabase';
import type { AnyConversation } from './messages';
import { userDatabase } from './userDatabase';

const DAY = 24 * 3_600_000;
/** Messages can arrive in another order than they were written. */
const MARGIN = 10_000;

/** Fetches the given conversations, or all, and stores what changed. Returns those that the user belongs to. */
export const insertConversations = (conversations?: AnyConversation[], forceShow?: boolean) =>
  conversations ? store(() => getConversations(conversations), forceShow) : fetchList(true);

/** How often a link was lost, and the client that has read everything on the present one. */
let losses = 0;
let upToDate: IMClientWrapper | undefined;
/** The clients that know which conversations the user had left before. Of later ones the service tells. */
const knowLeft = new WeakSet<IMClientWrapper>();

/**
 * Fetches the conversations that have changed since the last time, and once a day all of them. Large groups make them long, so they come in
 * small parts, the newest first.
 */
export async function fetchList(isWhole = false, onPart: () => Promise<unknown> = async () => {}) {
  const database = userDatabase();
  const client = velkuIM.IMClient;
  const lossesBefore = losses;
  const [last] = await database.sql<{ at: number; wholeAt: number }>('SELECT at, wholeAt FROM listed');
  const since = !isWhole && last?.wholeAt > Date.now() - DAY ? last.at : 0;
  const all: Conversation[] = [];
  async function part(question: (client: IMClientWrapper) => Promise<Conversation[]>) {
    const found = await store(async () => (velkuIM.IMClient ? question(velkuIM.IMClient) : []));
    all.push(...found);
    await onPart();
    return found;
  }
  const [newest] = await part((current) => current.getPage(0, since));
  const system = part((current) => current.getSysConversations());
  system.catch(() => {});
  for (let skip = PAGE; all.length >= skip; skip += PAGE) if ((await part((current) => current.getPage(skip, since))).length < PAGE) break;
  await system;
  if (!client) return all;
  await removeLeft(database, client, all, !since);
  await noteRead(database, client);
  const at = Math.max(Number(newest?.lastMessageAt ?? 0), last?.at ?? 0);
  await database.transaction(async (sql) => {
    await sql('DELETE FROM listed');
    await sql('INSERT INTO listed VALUES (?, ?)', at, since ? last.wholeAt : Date.now());
  });
  if (losses === lossesBefore) upToDate = client;
  return all;
}

/** Called when the link drops: up to the newest message the phone has heard of every change, if it had read the earlier ones. */
export async function noteListed() {
  const hasHeardAll = upToDate === velkuIM.IMClient;
  losses += 1;
  upToDate = undefined;
  if (hasHeardAll)
    await userDatabase().sql('UPDATE listed SET at = max(at, coalesce((SELECT max(sortBy) FROM conversation), 0) - ?)', MARGIN);
}

/**
 * Deletes the conversations that the user has left or was removed from while the phone was off: no event tells of those. A group that the
 * service no longer has was dissolved, unless it was silent.
 */
async function removeLeft(database: LocalDatabase, client: IMClientWrapper, all: Conversation[], isWhole: boolean) {
  const unlisted = await database.sql<{ id: string; isOrg: number; isGone: number }>(
    `SELECT id, row ->> 'creator' = 'org' isOrg, isGroup = 1 AND sortBy > ? isGone FROM conversation
     WHERE (row ->> 'system' IS NOT 1 OR row ->> 'creator' = 'org') AND id NOT IN (SELECT value FROM json_each(?))`,
    Date.now() - SILENT,
    JSON.stringify(all.map(({ id }) => id)),
  );
  const removal = beginRemoval();
  const idsOf = (rows: typeof unlisted) => rows.map(({ id }) => id);
  const doubtful = idsOf(unlisted.filter(({ isOrg, isGone }) => isOrg || (isWhole && isGone)));
  const joined = doubtful.length ? await client.getJoined(doubtful) : new Set();
  const left = knowLeft.has(client) && !isWhole ? [] : await client.getLeft(idsOf(unlisted.filter(({ isOrg }) => !isOrg)));
  knowLeft.add(client);
  for (const id of new Set([...left, ...doubtful.filter((id) => !joined.has(id))])) await removal(id);
}

/** The service tells only of unread messages: what it doesn't name was read on another phone. */
async function noteRead(database: LocalDatabase, client: IMClientWrapper) {
  const unread = await database.sql<{ id: string }>(`SELECT id FROM conversation WHERE unread > 0 AND row ->> 'system' IS NOT 1`);
  const read = unread.filter(({ id }) => !client.unreadOf(id));
  if (!read.length) return;
  await database.sql(
    `UPDATE conversation SET row = json_set(row, '$.unreadMessagesCount', 0, '$.unreadMessagesMentioned', json('false'))
     WHERE id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(read.map(({ id }) => id)),
  );
  await countUnread(database);
}
