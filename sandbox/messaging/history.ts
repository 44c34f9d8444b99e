import type { Conversation, Message } from './conversations';
import { OLDER_TO_NEWER } from './protocol';

const PAGE = 20;
const MAX_PAGE = 100;

interface Position {
  timestamp: number;
  /** Without the id of a message, the position stands for all messages of this time. */
  id?: string;
}

/** The messages between `t` and `tt`. Those of the two times themselves are only included on request. */
interface HistoryQuery {
  t?: number;
  mid?: string;
  tIncluded?: boolean;
  tt?: number;
  tmid?: string;
  ttIncluded?: boolean;
  l?: number;
  limit?: number;
  lctype?: number;
  direction?: number;
}

function compare(message: Message, { timestamp, id }: Position) {
  if (message.timestamp !== timestamp) return message.timestamp - timestamp;
  if (!id || message.id === id) return 0;
  return message.id < id ? -1 : 1;
}

/** The index of the first message at the position, or with `after`, of the first one behind it. */
function placeOf(messages: Message[], position: Position, after = false) {
  let [low, high] = [0, messages.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    const order = compare(messages[middle], position);
    if (order < 0 || (after && order === 0)) low = middle + 1;
    else high = middle;
  }
  return low;
}

export function insert({ messages }: Conversation, message: Message) {
  messages.splice(placeOf(messages, message), 0, message);
}

export const findMessage = ({ messages }: Conversation, id: string, timestamp: number) => {
  const found = messages[placeOf(messages, { timestamp, id })];
  return found?.id === id ? found : undefined;
};

/** A message without receivers is for all members. Only members can ask for the history of a group. */
const isFor = ({ system, members }: Conversation, { to }: Message, userId: string) =>
  to ? to.includes(userId) : !system || members.has(userId);

function typeOf({ data }: Message): number | undefined {
  try {
    return JSON.parse(data)?._lctype;
  } catch {
    return undefined;
  }
}

/** Reads one page of the messages that somebody may see, the oldest first. */
export function readHistory(conversation: Conversation, userId: string, query: HistoryQuery) {
  const { messages } = conversation;
  const { t, mid, tIncluded, tt, tmid, ttIncluded, lctype, direction } = query;
  const size = Math.min(query.l || query.limit || PAGE, MAX_PAGE);
  const matches = (message: Message) => isFor(conversation, message, userId) && (lctype === undefined || typeOf(message) === lctype);
  const page: Message[] = [];

  if (direction === OLDER_TO_NEWER) {
    const start = t ? placeOf(messages, { timestamp: t, id: mid }, !tIncluded) : 0;
    const end = tt ? placeOf(messages, { timestamp: tt, id: tmid }, ttIncluded) : messages.length;
    for (let place = start; place < end && page.length < size; place++) if (matches(messages[place])) page.push(messages[place]);
    return page;
  }
  const start = t ? placeOf(messages, { timestamp: t, id: mid }, tIncluded) : messages.length;
  const end = tt ? placeOf(messages, { timestamp: tt, id: tmid }, !ttIncluded) : 0;
  for (let place = start - 1; place >= end && page.length < size; place--) if (matches(messages[place])) page.push(messages[place]);
  return page.reverse();
}

export const lastMessageFor = (conversation: Conversation, userId: string) =>
  conversation.messages.findLast((message) => isFor(conversation, message, userId));

export const mentions = (message: Message, userId: string) => message.mentionAll || message.mentionList.includes(userId);

/** Counts what others have written since somebody last read the conversation. */
export function unreadOf(conversation: Conversation, userId: string) {
  const { messages, marks, createdAt } = conversation;
  const read = marks.get(userId)?.read ?? createdAt - 1;
  let [count, mentioned] = [0, false];
  for (let place = messages.length - 1; place >= 0 && messages[place].timestamp > read; place--) {
    const message = messages[place];
    if (message.from === userId || !isFor(conversation, message, userId)) continue;
    count += 1;
    mentioned ||= mentions(message, userId);
  }
  return { count, mentioned };
}
