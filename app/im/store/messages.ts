import { dropRecording } from '../../native/recordings';
import { MsgType, SendStatus } from '../constants';
import type { NormalisedMessage } from '../normaliseMessage';
import { selectRows } from './Collection';
import type { Sql } from './LocalDatabase';
import { type ConversationRow, formatMessage, type MessageRow } from './rows';
import { conversationsOf, messagesOf, userDatabase } from './userDatabase';

/** A conversation of the service or its stored row. */
export interface AnyConversation {
  id: string;
  lastMessageAt?: Date | number | '' | null;
}

const messages = () => messagesOf(userDatabase().sql);

export const insertMessage = (message: NormalisedMessage | MessageRow) => messages().putData(formatMessage(message));

/** The messages that are being sent, in the order in which they were written. */
export const selectUnsent = async () =>
  selectRows<MessageRow>(userDatabase().sql, `SELECT row FROM message WHERE status = '${SendStatus.sending}' ORDER BY timestamp, id`);

export const getMessageById = (id: string) => messages().selectDataWithId(id);

/** The service's copies of messages that were stored here under local ids. */
export async function selectArrived(localIds: string[]) {
  const arrived = 'SELECT row FROM message WHERE localId IN (SELECT value FROM json_each(?))';
  return selectRows<MessageRow>(userDatabase().sql, arrived, JSON.stringify(localIds));
}

/** Deletes a message for good. Its id is remembered, because the service still has it and would bring it back. */
export async function deleteMessage(id: string) {
  await userDatabase().transaction(async (sql) => {
    await sql('INSERT OR IGNORE INTO deleted_message SELECT id, cid FROM message WHERE id = ?', id);
    await sql('DELETE FROM message WHERE id = ?', id);
  });
}

export async function forgetHistory(sql: Sql, cid: string) {
  const givenUp = `SELECT row ->> 'url' url FROM message WHERE cid = ? AND type = ${MsgType.AUDIO} AND status = '${SendStatus.sendFail}'`;
  for (const { url } of await sql<{ url: string }>(givenUp, cid)) dropRecording(url);
  for (const table of ['message', 'deleted_message', 'missing']) await sql(`DELETE FROM ${table} WHERE cid = ?`, cid);
}

/**
 * Deletes the history up to the newest known message. The boundary is the service's time: with a phone's clock that runs ahead, the next
 * messages would stay hidden.
 */
async function clear({ id, lastMessageAt }: AnyConversation, fields: Partial<ConversationRow> = {}) {
  await userDatabase().transaction(async (sql) => {
    const conversations = conversationsOf(sql);
    const stored = await conversations.selectDataWithId(id);
    const [{ newest }] = await sql<{ newest: number | null }>(
      `SELECT max(timestamp) newest FROM message WHERE cid = ? AND status NOT IN ('${SendStatus.sending}', '${SendStatus.sendFail}')`,
      id,
    );
    const lastClearAt = Math.max(...[newest, lastMessageAt, stored?.sortBy, stored?.lastClearAt].map((time) => Number(time ?? 0)));
    await forgetHistory(sql, id);
    await conversations.updateData(id, { ...fields, lastClearAt });
    await sql('INSERT INTO missing (cid, after) VALUES (?, ?)', id, lastClearAt);
  });
}

export const deleteAllMessages = (conversation: AnyConversation) => clear(conversation);

export const insertConversationClearAt = (conversation: AnyConversation) => clear(conversation, { lastMessage: null, lastMessageAt: '' });
