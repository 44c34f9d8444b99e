import type { Conversation } from '../../../im/Conversation';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { HistoryFilter } from '../../../im/store/search';

/** Messages of one conversation, the newest first. */
export async function searchChat(conversation: Conversation, filter: Omit<HistoryFilter, 'conversation'>) {
  const messages = await ChatLocalDb.getSingleChatHistory({ ...filter, conversation });
  return messages.reverse();
}
