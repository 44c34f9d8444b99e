import type { Conversation } from '../Conversation';
import type { NormalisedMessage } from '../normaliseMessage';

/** A message as it is stored on the phone. */
export type MessageRow = Omit<NormalisedMessage, 'timestamp' | 'updatedAt' | 'mentionList'> & {
  timestamp: number;
  updatedAt: number;
  mentionedList?: string[];
  /** Set for work notices. */
  functionCategory?: string;
};

const CONVERSATION_FIELDS = [
  'creator',
  'createdAt',
  'id',
  'isGroup',
  'isNamed',
  'isActive',
  'isSys',
  'members',
  'muted',
  'mutedMembers',
  'memberInfo',
  'name',
  'system',
  'transient',
  'unique',
  'unreadMessagesCount',
  'unreadMessagesMentioned',
  'isShow',
  'sortBy',
  'requestUserList',
  'orgInfo',
  'lastMessage',
  'lastMessageAt',
  'lastClearAt',
] as const;

/** A conversation as it is stored on the phone. */
export type ConversationRow = Pick<
  Conversation,
  Exclude<(typeof CONVERSATION_FIELDS)[number], 'createdAt' | 'isShow' | 'sortBy' | 'lastMessage' | 'lastMessageAt' | 'lastClearAt'>
> & {
  createdAt: number;
  isShow: boolean;
  sortBy: number;
  /** Null after the history was cleared. */
  lastMessage?: MessageRow | null;
  lastMessageAt?: number | '';
  lastClearAt?: number;
};

const isSet = (value: unknown) => value !== undefined && value !== null;

export function getSubsetsFromObj<Source extends object, Key extends keyof Source>(source: Source, keys: readonly Key[]) {
  return Object.fromEntries(keys.filter((key) => isSet(source[key])).map((key) => [key, source[key]])) as Pick<Source, Key>;
}

/** Turns a message into its row, in place. A message that is already a row stays as it is. */
export function formatMessage(message: NormalisedMessage | MessageRow) {
  const { mentionList, ...row } = message as NormalisedMessage & MessageRow;
  delete (message as Partial<NormalisedMessage>).mentionList;
  return Object.assign(message, {
    timestamp: Number(row.timestamp),
    mentionedAll: Boolean(row.mentionedAll),
    mentionedList: mentionList ?? row.mentionedList,
    updatedAt: Number(row.updatedAt ?? Date.now()),
    tavroId: row.tavroId ? String(row.tavroId) : '',
    functionCategory: row.actionMessage?.functionCategory,
  }) as MessageRow;
}

interface Visibility {
  userId: string;
  stored?: ConversationRow;
  forceShow?: boolean;
}

/**
 * A conversation is hidden if the user is in its list of removers. System conversations have no such list, so their stored row remembers
 * it.
 */
function isShown({ rmConversationMembers, system }: Conversation, { userId, stored, forceShow }: Visibility) {
  if (forceShow !== undefined) return forceShow;
  return !rmConversationMembers?.includes(userId) && !(system && stored?.isShow === false);
}

export function conversationRow(conversation: Conversation, visibility: Visibility): ConversationRow {
  const { createdAt } = conversation;
  // For system conversations the service doesn't always return the last message.
  const lastMessage = conversation.lastMessage ?? visibility.stored?.lastMessage;
  const lastMessageAt = Number(conversation.lastMessageAt ?? visibility.stored?.lastMessageAt ?? 0);
  const row = {
    ...conversation,
    createdAt: Number(createdAt),
    lastMessage: lastMessage && formatMessage({ ...lastMessage }),
    lastMessageAt: lastMessageAt || undefined,
    sortBy: lastMessageAt || Number(createdAt),
    isShow: isShown(conversation, visibility),
    lastClearAt: visibility.stored?.lastClearAt,
  };
  return getSubsetsFromObj(row, CONVERSATION_FIELDS) as ConversationRow;
}
