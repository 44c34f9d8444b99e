import { MsgType } from '../im/constants';
import { ConversationUtils } from '../im/ConversationUtils';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { meetMember, memberOf } from '../im/people';
import { screenOf } from '../im/screenOf';
import { needsOwnNotices, showNotice } from '../native/push';

const SILENT = [MsgType.LATER_REMIND, MsgType.RECALL];

/** Shows a notice for a message that arrives while the app is in the background. */
export async function tellOfMessage(message: NormalisedMessage, conversationId: string) {
  if (!needsOwnNotices() || SILENT.includes(message.type)) return;
  const conversation = await velkuIM.IMClient?.getConversation(conversationId);
  if (!conversation || conversation.muted) return;
  const { type, text, from, id } = message;
  const said = type === MsgType.TEXT ? text : ConversationUtils.getConversationSummary({ lastMessage: message });
  const speaker = memberOf(conversation, from);
  if (!conversation.system) await meetMember(conversation, from);
  await showNotice(conversationId, {
    title: ConversationUtils.getConversationName(conversation),
    alert: conversation.isGroup ? `${ConversationUtils.getFriendName(speaker)}：${said}` : String(said),
    screen: screenOf(conversation),
    extraParams: JSON.stringify({ conversationId, messageId: id }),
  });
}
