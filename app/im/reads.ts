import type { Conversation } from 'leancloud-realtime/im';

const readUpTo = new WeakMap<Conversation, number>();

export function read(conversation: Conversation) {
  readUpTo.set(conversation, Number(conversation.lastMessageAt ?? 0));
  return conversation.read();
}

/**
 * The SDK doesn't report what was read while the link was down. When the service counts such messages as unread, they are reported again.
 */
export function tellReadAgain(counted: Conversation[]) {
  for (const conversation of counted) {
    const known = Number(conversation.lastMessageAt ?? 0) <= (readUpTo.get(conversation) ?? -1);
    if (known && conversation.unreadMessagesCount) void conversation.read();
  }
}
