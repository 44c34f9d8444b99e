import type { Conversation } from '@velku/im';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { HistoryFilter } from '../../../im/store/search';

/** Messages of one conversation, the newest first. */
export async function searchChat(conversation: Conversation, filter: Omit<HistoryFilter, 'conversation'>) {
  const messages = await ChatLocalDb.getSingleChatHistory({ ...filter, conversation });
  return messages.reverse();
}
