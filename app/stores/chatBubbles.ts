import type { WithSender } from '../im/chatModel';
import { type ChatMessage, constructMessage } from '../im/chatModel';
import { MsgType, SYSTEM_MEMBER } from '../im/constants';
import type { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { memberOf } from '../im/people';
import type { MessageRow } from '../im/store/rows';

/** The user's own messages keep their local id after the service has given them another one. */
export type ChatBubble = ChatMessage & { localId?: string };

const LABEL_GAP = 300_000;
export const keyOf = ({ localId, id }: Pick<ChatBubble, 'localId' | 'id'>) => localId ?? id;

/** The sender of a message, with the user's remark as name if there is one. */
function senderOf(id: string, conversation: Conversation) {
  if (id === SYSTEM_MEMBER) return { id };
  if (id === userInfo!.userId) return { id, avatar: userInfo!.avatar, nickName: userInfo!.name };
  const member = memberOf(conversation, id);
  return { id, avatar: member.avatar, nickName: ConversationUtils.getFriendName(member) || '已离开的成员' };
}

/** The same bubble if its sender still has the name and the picture that it shows. */
export function renamed(bubble: ChatBubble, conversation: Conversation) {
  const chatInfo = senderOf(bubble.targetId, conversation);
  const { nickName, avatar } = bubble.chatInfo;
  return nickName === chatInfo.nickName && avatar === chatInfo.avatar ? bubble : { ...bubble, chatInfo };
}

const isWithdrawn = ({ type, isActive }: Pick<NormalisedMessage, 'type' | 'isActive'>) =>
  type === MsgType.NOTIFICATION && isActive === false;

/** Undefined for messages that chats don't show. */
export function bubbleOf(message: NormalisedMessage | MessageRow, conversation: Conversation): ChatBubble | undefined {
  if (isWithdrawn(message)) return undefined;
  const bubble = constructMessage({ ...message, chatInfo: senderOf(message.from, conversation) } as WithSender);
  return bubble && { ...bubble, localId: message.localId };
}

/** A bubble gets a time label if the previous one is at least five minutes older. */
export const isShowTime = (time: string, previous?: ChatBubble) => !previous || Number(time) - Number(previous.time) >= LABEL_GAP;

function withLabel(bubble: ChatBubble, previous?: ChatBubble) {
  const renderTime = isShowTime(bubble.time, previous);
  return bubble.renderTime === renderTime ? bubble : { ...bubble, renderTime };
}

/** What is being sent stands last: the service will give it a later time than all that it has. */
const timeOf = ({ sendStatus, time }: ChatBubble) => (sendStatus === 0 ? Infinity : Number(time));

const firstNotBefore = (bubbles: readonly ChatBubble[], time: number) => {
  let at = bubbles.length;
  while (at > 0 && timeOf(bubbles[at - 1]) > time) at--;
  return at;
};

/** Whether a bubble read from the store is older than the one shown. */
const isOutdated = (bubble: ChatBubble, known: ChatBubble) =>
  bubble.sendStatus <= 0 && (known.sendStatus > 0 || Number(known.time) > Number(bubble.time));

/** Inserts a bubble at its place, the oldest first, and removes an older copy of it. Only bubbles that change become new objects. */
export function place(bubbles: ChatBubble[], bubble: ChatBubble) {
  const key = keyOf(bubble);
  const known = bubbles.findLastIndex((other) => keyOf(other) === key || other.id === bubble.id);
  if (known >= 0 && isOutdated(bubble, bubbles[known])) return;
  if (known >= 0) remove(bubbles, known);
  const at = firstNotBefore(bubbles, timeOf(bubble));
  bubbles.splice(at, 0, withLabel(bubble, bubbles[at - 1]));
  relabel(bubbles, at + 1);
}

function remove(bubbles: ChatBubble[], at: number) {
  bubbles.splice(at, 1);
  relabel(bubbles, at);
}

export function takeOut(bubbles: ChatBubble[], id: string) {
  const at = bubbles.findLastIndex((bubble) => bubble.id === id);
  if (at >= 0) remove(bubbles, at);
}

function relabel(bubbles: ChatBubble[], at: number) {
  if (at >= bubbles.length) return;
  const labelled = withLabel(bubbles[at], bubbles[at - 1]);
  if (labelled !== bubbles[at]) bubbles[at] = labelled;
}
