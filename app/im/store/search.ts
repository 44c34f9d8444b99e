import { charactersToCodes } from '../../ui/emoji/emojiCodes';
import { searchedText } from '../../ui/texts/searchedText';
import { MsgType } from '../constants';
import { selectRows } from './Collection';
import type { AnyConversation } from './messages';
import type { ConversationRow, MessageRow } from './rows';
import { userDatabase } from './userDatabase';

const AROUND = 15;

/** Finds a text however it is stored: an emoji as its code, a mobile number with dashes or without. */
function containing(text: string) {
  const spellings = [...new Set([text, charactersToCodes(text), searchedText(text)])];
  return { condition: `(${spellings.map(() => 'instr(words, ?)').join(' OR ')})`, spellings };
}

export interface HistoryFilter {
  conversation: AnyConversation;
  keywords?: string;
  from?: string[];
  type?: MsgType[];
  /** In milliseconds, like `endDate`. */
  startDate?: number;
  endDate?: number;
}

/** A conversation that contains the text searched for. */
export interface ChatHistoryEntry {
  /** Groups lack their `memberInfo` here. */
  conversation: ConversationRow;
  /** The newest matching message. */
  message: MessageRow;
  /** The number of matching messages. */
  count: number;
}

/** A group whose name, or the name of a member, matches the search. */
export type FoundGroup = ConversationRow & { isNameMatch?: boolean };

export async function getGroup(keyword: string): Promise<FoundGroup[]> {
  // Members are parsed only in rows that contain the word somewhere.
  const rows = await userDatabase().sql<{ row: string; isNameMatch: number }>(
    `SELECT row, instr(name, ?1) > 0 isNameMatch FROM conversation
     WHERE isGroup = 1 AND (instr(name, ?1) OR instr(row, ?2) AND EXISTS (
       SELECT 1 FROM json_each(row, '$.memberInfo') member WHERE instr(member.value ->> 'name', ?1)))
     ORDER BY sortBy DESC`,
    keyword,
    JSON.stringify(keyword).slice(1, -1),
  );
  return rows.map(({ isNameMatch, row }) => ({ ...JSON.parse(row), ...(isNameMatch && { isNameMatch: true }) }));
}

const listed = (values?: unknown[]) => (values?.length ? JSON.stringify(values) : null);

/** The messages that pass all given filters, the oldest first. */
export async function getSingleChatHistory({ conversation, keywords, from, type, startDate, endDate }: HistoryFilter) {
  const { condition, spellings } = containing(keywords ?? '');
  return selectRows<MessageRow>(
    userDatabase().sql,
    `SELECT row FROM message
     WHERE cid = ?1 AND timestamp BETWEEN ?2 AND ?3
       AND (?4 IS NULL OR sender IN (SELECT value FROM json_each(?4)))
       AND (?5 IS NULL OR type IN (SELECT value FROM json_each(?5)))
       AND ${condition}
     ORDER BY timestamp, id`,
    conversation.id,
    startDate ?? 0,
    endDate ?? Number.MAX_SAFE_INTEGER,
    listed(from),
    listed(type),
    ...spellings,
  );
}

/** Returns only what the result list shows: a single letter can match most messages, and groups can have hundreds of members. */
async function searchAll(keyword: string): Promise<ChatHistoryEntry[]> {
  const { condition, spellings } = containing(keyword);
  // `place` belongs to the newest message, because SQLite takes it from the row with the maximum.
  const rows = await userDatabase().sql<{ conversation: string; message: string; count: number }>(
    `SELECT iif(isGroup, json_remove(conversation.row, '$.memberInfo'), conversation.row) conversation, message.row message, count
     FROM (SELECT cid, count(*) count, max(timestamp) newest, rowid place FROM message WHERE ${condition} GROUP BY cid) found
     JOIN conversation ON conversation.id = found.cid JOIN message ON message.rowid = found.place
     ORDER BY newest DESC`,
    ...spellings,
  );
  return rows.map(({ conversation, message, count }) => ({
    conversation: JSON.parse(conversation),
    message: JSON.parse(message),
    count,
  }));
}

async function searchOne(keyword: string, { id }: AnyConversation) {
  const { condition, spellings } = containing(keyword);
  return selectRows<MessageRow>(
    userDatabase().sql,
    `SELECT row FROM message WHERE cid = ? AND ${condition} ORDER BY timestamp DESC, id DESC`,
    id,
    ...spellings,
  );
}

/** With a conversation: its matching messages, the newest first. Without: one entry for each conversation that has any. */
export function getChatHistory(keyword: string): Promise<ChatHistoryEntry[]>;
export function getChatHistory(keyword: string, conversation: AnyConversation): Promise<MessageRow[]>;
export function getChatHistory(keyword: string, conversation?: AnyConversation) {
  return conversation ? searchOne(keyword, conversation) : searchAll(keyword).catch(() => []);
}

async function around({ cid, timestamp, id }: MessageRow, side: '>' | '<', order: 'ASC' | 'DESC') {
  const rows = await selectRows<MessageRow>(
    userDatabase().sql,
    `SELECT row FROM message WHERE cid = ? AND (timestamp, id) ${side} (?, ?) ORDER BY timestamp ${order}, id ${order} LIMIT ${AROUND}`,
    cid,
    timestamp,
    id,
  );
  return rows.filter(({ type }) => type === MsgType.TEXT);
}

/** The text messages among those right after this one, the oldest first. */
export const getLaterMessages = (message: MessageRow) => around(message, '>', 'ASC');

/** The text messages among those right before this one, the newest first. */
export const getPreMessages = (message: MessageRow) => around(message, '<', 'DESC');
