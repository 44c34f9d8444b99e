import type { Conversation, MemberInfo } from '@velku/im';
import { ConversationUtils } from '../im/ConversationUtils';
import { ConversationVisibility } from '../im/ConversationVisibility';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import { navigate } from '../navigation/NavigationService';
import { ChatSessionStore } from './ChatSessionStore';

/** One that the user had removed from the list is back in it. */
async function showAgain(conversation: Conversation) {
  if (!conversation.rmConversationMembers?.includes(userInfo!.userId)) return;
  await ConversationVisibility.showConversations([conversation]);
  await ChatLocalDb.insertConversations([conversation]);
}

export function openConversation(conversation: Conversation) {
  ChatSessionStore.setConversation(conversation);
  navigate('ChatScreen', { title: ConversationUtils.getConversationName(conversation) });
  showAgain(conversation).catch(() => {});
}

/** The chat of the user with one person. */
export async function privateChatWith(person: MemberInfo) {
  const conversation = await ConversationUtils.createConversation(person);
  await ChatLocalDb.insertConversations([conversation]);
  return conversation;
}

/** Whatever fails on the way has told the user; then nothing opens. */
export const openPrivateChat = (person: MemberInfo) => privateChatWith(person).then(openConversation, () => {});
