import type { Conversation } from '../im/Conversation';
import { ConversationVisibility } from '../im/ConversationVisibility';
import { ChatLocalDb } from '../im/store/ChatLocalDb';

/** Shows a conversation in the list again that the user had removed, here or on another phone. */
export async function showAgain(conversation: Conversation) {
  if (!conversation.rmConversationMembers?.includes(userInfo!.userId)) return;
  await ConversationVisibility.showConversations([conversation]);
  await ChatLocalDb.insertConversations([conversation], true);
}
