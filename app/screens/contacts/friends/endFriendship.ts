import { FriendApi } from '../../../im/FriendApi';
import { awaitConnection } from '../../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { storedConversation } from '../../../im/storedConversation';

/** Ends a friendship, and with it the chat of the two. The friendship goes first: without it nobody misses the chat. */
export async function endFriendship(userId: string) {
  await awaitConnection();
  await FriendApi.deleteFriend(userId);
  const conversation = await velkuIM.IMClient!.getPrivateConversation(userId);
  if (!conversation) return;
  await storedConversation(conversation.id).destroy();
  await ChatLocalDb.deleteConversation(conversation);
}
