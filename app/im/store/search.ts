import { MsgType } from '../constants';
import { parse } from './Collection';
import type { AnyConversation } from './messages';
import type { ConversationRow, MessageRow } from './rows';
import { userDatabase } from './userDatabase';

const AROUND = 15;

interface Stored {
  row: string;
}

export interface HistoryFilter {
  conversation: AnyConversation;
  keywords?: string;
  from?: string[];
  type?: MsgType[];
  /** Milliseconds, as the end. */
  startDate?: number;
  endDate?: number;
}

/** A conversation in which a text was found. */
export interface ChatHistoryEntry {
  /** Of a group without its member table. */
  conversation: ConversationRow;
  /** The newest message that holds it. */
  message: MessageRow;
  /** How many hold it. */
  count: number;
}

/** A group whose name matches, or the name of a member. */
export type FoundGroup = ConversationRow & { isNameMatch?: boolean };

export async function getGroup(keyword: string): Promise<FoundGroup[]> {
  // The members are only read where the word stands somewhere in the row.
  const rows = await userDatabase().sql<Stored & { isNameMatch: number }>(
    `SELECT row, instr(name, ?1) > 0 isNameMatch FROM conversation
     WHERE isGroup = 1 AND (instr(name, ?1) OR instr(row, ?2) AND EXISTS (
       SELECT 1 FROM json_each(row, '$.memberInfo') member WHERE instr(member.value ->> 'name', ?1)))
     ORDER BY sortBy DESC`,
    keyword,
    JSON.stringify(keyword).slice(1, -1),
  );
  return rows.map(({ isNameMatch, ...stored }) => ({ ...parse<ConversationRow>(stored), ...(isNameMatch && { isNameMatch: true }) }));
}

const listed = (values?: unknown[]) => (values?.length ? JSON.stringify(values) : null);

/** What passes every filter given, oldest first. */
export async function getSingleChatHistory({ conversation, keywords, from, type, startDate, endDate }: HistoryFilter) {
  const rows = await userDatabase().sql<Stored>(
    `SELECT row FROM message
     WHERE cid = ? AND timestamp BETWEEN ? AND ? AND instr(words, ?)
       AND (?5 IS NULL OR sender IN (SELECT value FROM json_each(?5)))
       AND (?6 IS NULL OR type IN (SELECT value FROM json_each(?6)))
     ORDER BY timestamp, id`,
    conversation.id,
    startDate ?? 0,
    endDate ?? Number.MAX_SAFE_INTEGER,
    keywords ?? '',
    listed(from),
    listed(type),
  );
  return rows.map(parse<MessageRow>);
}

/** A letter can stand in most messages, and a group can have hundreds of members: only what a list shows is read. */
async function searchAll(keyword: string): Promise<ChatHistoryEntry[]> {
  // The place is that of the newest message: SQLite takes it from the row that has the maximum.
  const rows = await userDatabase().sql<{ conversation: string; message: string; count: number }>(
    `SELECT iif(isGroup, json_remove(conversation.row, '$.memberInfo'), conversation.row) conversation, message.row message, count
     FROM (SELECT cid, count(*) count, max(timestamp) newest, rowid place FROM message WHERE instr(words, ?) GROUP BY cid) found
     JOIN conversation ON conversation.id = found.cid JOIN message ON message.rowid = found.place
     ORDER BY newest DESC`,
    keyword,
  );
  return rows.map(({ conversation, message, count }) => ({
    conversation: JSON.parse(conversation),
    message: JSON.parse(message),
    count,
  }));
}

async function searchOne(keyword: string, { id }: AnyConversation) {
  const rows = await userDatabase().sql<Stored>(
    'SELECT row FROM message WHERE cid = ? AND instr(words, ?) ORDER BY timestamp DESC, id DESC',
    id,
    keyword,
  );
  return rows.map(parse<MessageRow>);
}

/** In one conversation the messages, newest first; in all of them one entry for each that has any. */
export function getChatHistory(keyword: string): Promise<ChatHistoryEntry[]>;
export function getChatHistory(keyword: string, conversation: AnyConversation): Promise<MessageRow[]>;
export function getChatHistory(keyword: string, conversation?: AnyConversation) {
  return conversation ? searchOne(keyword, conversation) : searchAll(keyword).catch(() => []);
}

async function around({ cid, timestamp, id }: MessageRow, side: '>' | '<', order: 'ASC' | 'DESC') {
  const rows = await userDatabase().sql<Stored & { type: MsgType }>(
    `SELECT row, type FROM message WHERE cid = ? AND (timestamp, id) ${side} (?, ?) ORDER BY timestamp ${order}, id ${order} LIMIT ${AROUND}`,
    cid,
    timestamp,
    id,
  );
  return rows.filter(({ type }) => type === MsgType.TEXT).map(parse<MessageRow>);
}

/** The texts among the next messages, oldest first. */
export const getLaterMessages = (message: MessageRow) => around(message, '>', 'ASC');

/** The texts among the messages before it, newest first. */
export const getPreMessages = (message: MessageRow) => around(message, '<', 'DESC');
