import { MsgType, SYSTEM_MEMBER } from '../im/constants';
import { ConversationUtils } from '../im/ConversationUtils';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { meetMember, memberOf } from '../im/people';
import { screenOf } from '../im/screenOf';
import { needsOwnNotices, showNotice } from '../native/push';
import { codesToCharacters } from '../ui/emoji/emojiCodes';

const SILENT = [MsgType.LATER_REMIND, MsgType.RECALL];

function wordsOf(message: NormalisedMessage) {
  const { type, text = '' } = message;
  if (type === MsgType.TEXT) return codesToCharacters(text);
  if (type === MsgType.NOTIFICATION) return `【群公告】${text}`;
  return String(ConversationUtils.getConversationSummary({ lastMessage: message }));
}

/** Shows a notice for a message that arrives while the app is in the background. */
export async function tellOfMessage(message: NormalisedMessage, conversationId: string) {
  if (!needsOwnNotices() || SILENT.includes(message.type)) return;
  const conversation = await velkuIM.IMClient?.getConversation(conversationId);
  if (!conversation || conversation.muted) return;
  const { from, id } = message;
  if (!conversation.system) await meetMember(conversation, from);
  const isSpoken = conversation.isGroup && from !== SYSTEM_MEMBER;
  const speaker = isSpoken ? `${ConversationUtils.getFriendName(memberOf(conversation, from))}：` : '';
  await showNotice(conversationId, {
    title: ConversationUtils.getConversationName(conversation),
    alert: speaker + wordsOf(message),
    screen: screenOf(conversation),
    extraParams: JSON.stringify({ conversationId, messageId: id }),
  });
}
