import type { Conversation } from '../../../im/Conversation';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { HistoryFilter } from '../../../im/store/search';

/**
 * Messages of one conversation, the newest first. A new phone has only few of them yet, so the others are fetched before. Without a link it
 * searches those that it has.
 */
export async function searchChat(conversation: Conversation, filter: Omit<HistoryFilter, 'conversation'>) {
  await ChatLocalDb.syncMessages(conversation).catch(() => {});
  const messages = await ChatLocalDb.getSingleChatHistory({ ...filter, conversation });
  return messages.reverse();
}
