import { FriendApi } from '../../../im/FriendApi';
import { awaitConnection } from '../../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { storedConversation } from '../../../im/storedConversation';
import { isLost } from '../../../services/http/refusal';
import { chatSessions } from '../../../stores/chatSessions';

/** Ends a friendship and deletes the chat. The friendship ends first, because a chat that is left over does no harm. */
export async function endFriendship(userId: string) {
  await awaitConnection();
  await FriendApi.deleteFriend(userId).catch(async (error) => {
    if (!isLost(error) || (await FriendApi.isFriend(userId))) throw error;
  });
  const conversation = await velkuIM.IMClient!.getPrivateConversation(userId);
  if (!conversation) return;
  await storedConversation(conversation.id).destroy();
  const chat = chatSessions.get(conversation.id);
  if (chat) chat.isDeleted = true;
  await ChatLocalDb.deleteConversation(conversation);
}
