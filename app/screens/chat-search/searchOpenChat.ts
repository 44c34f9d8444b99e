import { ChatLocalDb } from '../../im/store/ChatLocalDb';
import type { HistoryFilter } from '../../im/store/search';
import { ChatSessionStore } from '../../stores/ChatSessionStore';

/** Messages of the open conversation, the newest first. */
export async function searchOpenChat(filter: Omit<HistoryFilter, 'conversation'>) {
  const messages = await ChatLocalDb.getSingleChatHistory({ ...filter, conversation: ChatSessionStore.conversation! });
  return messages.reverse();
}
