import type { Conversation, MemberInfo } from '@velku/im';
import { ConversationUtils } from '../im/ConversationUtils';
import { ConversationVisibility } from '../im/ConversationVisibility';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { navigate, screenInFront } from '../navigation/NavigationService';
import { ChatSessionStore, type ChatSessionParams } from './ChatSessionStore';
import { chatSessions } from './chatSessions';

/** One that the user had removed from the list is back in it. */
async function showAgain(conversation: Conversation) {
  if (!conversation.rmConversationMembers?.includes(userInfo!.userId)) return;
  await ConversationVisibility.showConversations([conversation]);
  await ChatLocalDb.insertConversations([conversation]);
}

/** The chat that is open already goes on, with what the service has told since. */
function sessionOf(conversation: Conversation) {
  const open = chatSessions.get(conversation.id);
  open?.setConversation(conversation);
  return open ?? new ChatSessionStore(conversation);
}

/** Whoever began to read its messages before it was fetched hands them on. */
export function openConversation(conversation: Conversation, stored?: Promise<MessageRow[]>) {
  const session = sessionOf(conversation);
  session.start(stored);
  navigate('ChatScreen', { title: session.title, session } satisfies ChatSessionParams & { title: string });
  // A half-written text may ask first whether it shall be left.
  if (!session.isInFront) session.endUnseen();
  showAgain(conversation).catch(() => {});
}

/** The chat of the user with one person. */
export async function privateChatWith(person: MemberInfo) {
  const conversation = await ConversationUtils.createConversation(person);
  await ChatLocalDb.insertConversations([conversation]);
  return conversation;
}

/** Whatever fails on the way has told the user; then nothing opens. */
export async function openPrivateChat(person: MemberInfo) {
  const screen = screenInFront();
  const conversation = await privateChatWith(person).catch(() => undefined);
  if (conversation && screen.isInFront()) openConversation(conversation);
}
