import type { Conversation } from '../../../im/Conversation';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { HistoryFilter } from '../../../im/store/search';

/** How long a search waits for a long history, in milliseconds. */
const PATIENCE = 10_000;

/**
 * Messages of one conversation, the newest first. A new phone has only few of them yet, so the others are fetched before. Without a link, or
 * if that takes too long, it searches those that it has.
 */
export async function searchChat(conversation: Conversation, filter: Omit<HistoryFilter, 'conversation'>) {
  const whole = ChatLocalDb.syncMessages(conversation).catch(() => {});
  await Promise.race([whole, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  const messages = await ChatLocalDb.getSingleChatHistory({ ...filter, conversation });
  return messages.reverse();
}
