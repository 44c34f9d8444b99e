import { Toast } from '@ant-design/react-native';
import type { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import type { MemberInfo } from '../im/messages';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { navigate, screenInFront } from '../navigation/NavigationService';
import { LazyRequest } from '../ui/loading/attempt';
import { chatSessions } from './chatSessions';
import { type ChatSessionParams, ChatSessionStore } from './ChatSessionStore';
import { showAgain } from './showAgain';

/** Returns the open chat of a conversation, or a new one. */
function sessionOf(conversation: Conversation) {
  const open = chatSessions.get(conversation.id);
  open?.setConversation(conversation);
  return open ?? new ChatSessionStore(conversation);
}

/** Opens a chat. The caller may already be reading its stored messages. */
export function openConversation(conversation: Conversation, stored?: Promise<MessageRow[]>) {
  const session = sessionOf(conversation);
  session.start(stored);
  navigate('ChatScreen', { title: session.title, session } satisfies ChatSessionParams & { title: string });
  // The screen may not have opened, if the one before asks whether to discard unsaved input.
  if (!session.isInFront) session.endUnseen();
  showAgain(conversation).catch(() => {});
}

/** Fetches a conversation and opens it. If the user has none like that any more, it is deleted from the phone too. */
export const openStored = (row: { id: string }, onGone: () => void, open: (conversation: Conversation) => unknown = openAsRead) =>
  LazyRequest(async () => {
    const screen = screenInFront();
    const conversation = await ConversationUtils.getOwnConversation(row.id);
    // If the user has opened another screen meanwhile, the chat stays unread.
    if (conversation) return screen.isInFront() ? open(conversation) : undefined;
    await ChatLocalDb.deleteConversation(row);
    Toast.fail('该会话不存在', 2, onGone, false);
  }, '加载中');

function openAsRead(conversation: Conversation) {
  conversation.read().catch(() => {});
  openConversation(conversation);
}

/** Returns the user's chat with one person. */
export async function privateChatWith(person: MemberInfo) {
  const conversation = await ConversationUtils.createConversation(person);
  await ChatLocalDb.insertConversations([conversation]);
  return conversation;
}

/** Opens the chat with one person. `leave` first closes what must not lie below it. If that fails, the user has already been told. */
export const openPrivateChat = (person: MemberInfo, leave = () => {}) =>
  LazyRequest(async () => {
    const screen = screenInFront();
    const conversation = await privateChatWith(person);
    if (!screen.isInFront()) return;
    leave();
    openConversation(conversation);
  }, '加载中');
