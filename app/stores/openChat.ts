import type { Conversation, MemberInfo } from '@velku/im';
import { ConversationUtils } from '../im/ConversationUtils';
import { ConversationVisibility } from '../im/ConversationVisibility';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import { navigate } from '../navigation/NavigationService';
import { ChatSessionStore } from './ChatSessionStore';

export function openConversation(conversation: Conversation) {
  ChatSessionStore.setConversation(conversation);
  navigate('ChatScreen', { title: ConversationUtils.getConversationName(conversation) });
}

/** The chat of the user with one person, back in the list if it was removed from there. */
export async function privateChatWith(person: MemberInfo) {
  const conversation = await ConversationUtils.createConversation(person);
  if (conversation.rmConversationMembers?.includes(userInfo!.userId)) await ConversationVisibility.showConversations([conversation]);
  await ChatLocalDb.insertConversations([conversation]);
  return conversation;
}

/** Whatever fails on the way has told the user; then nothing opens. */
export const openPrivateChat = (person: MemberInfo) => privateChatWith(person).then(openConversation, () => {});
