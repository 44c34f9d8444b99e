import './remarks';
import { pictureAddress } from '../native/pictureAddress';
import parseEmojiText from '../ui/emoji/parseEmojiText';
import { MsgType } from './constants';
import type { Conversation } from './Conversation';
import type { MemberInfo } from './messages';
import type { NormalisedMessage } from './normaliseMessage';
import { memberOf, personOf } from './people';
import type { ConversationRow } from './store/rows';

type LastMessage = Pick<NormalisedMessage, 'type' | 'from' | 'text' | 'verification' | 'viewMessage'>;

/** A conversation, or the stored row of one. */
export type ShownConversation = Partial<
  Pick<Conversation, 'name' | 'members' | 'memberInfo' | 'isNamed' | 'isGroup' | 'isSys' | 'system' | 'creator' | 'orgInfo'>
> & { lastMessage?: LastMessage | null };

const LONGEST_UNCUT = 3;

/** The other person of a private chat. */
export function otherOf(conversation: ShownConversation) {
  const other = conversation.members?.find((id) => id !== userInfo!.userId);
  return other === undefined ? undefined : memberOf(conversation, other);
}

/** What the user calls somebody, if they have given them a name. */
export const remarkOf = (userId: string) => globalThis.remarksList?.find(({ id }) => id === userId)?.remark;

/** The user's remark for somebody, or else their name. */
export function getFriendName(entry?: MemberInfo) {
  if (!entry) return userInfo!.name;
  return remarkOf(entry.id) || personOf(entry).name;
}

export function getConversationName(conversation: ShownConversation) {
  const { name = '', members = [], isNamed, isGroup, isSys, system } = conversation;
  if (system || isSys) return name;
  // A private chat could be named after anybody.
  if (isGroup) return name && !isNamed && members.length > LONGEST_UNCUT ? `${name}...` : name || '群聊';
  return getFriendName(otherOf(conversation));
}

export function getConvUri(conversation: ShownConversation) {
  const { system, creator, orgInfo, isSys, isGroup } = conversation;
  if (system && creator === 'org')
    return orgInfo?.avator ? `${orgInfo.avator}?time=${avatarTimestamp}` : pictureAddress(require('../images/rootArch.png'));
  if (isSys) return undefined;
  if (isGroup) return pictureAddress(require('../images/group_avatar.png'));
  if (system) return pictureAddress(require('../images/friend_apply_icon.png'));
  return (otherOf(conversation) ?? userInfo!).avatar;
}

/** The last message that the user has not cleared. */
export function lastMessageOf({ lastMessage, lastMessageAt, lastClearAt }: ConversationRow) {
  return lastClearAt && !(Number(lastMessageAt) > lastClearAt) ? undefined : (lastMessage ?? undefined);
}

const recalled = (conversation: ShownConversation, from: string) =>
  `${from === userInfo!.userId ? '你' : memberOf(conversation, from).name}撤回了一条消息`;

/** One line about the last message. For texts it is a list of strings and emoji pictures. */
export function getConversationSummary(conversation: ShownConversation) {
  const { type, from, text = '', verification, viewMessage } = conversation.lastMessage!;
  switch (type) {
    case MsgType.RECALL:
      return recalled(conversation, from);
    case MsgType.TEXT:
      return parseEmojiText(text);
    case MsgType.IMAGE:
      return '[图片]';
    case MsgType.AUDIO:
      return '[语音]';
    case MsgType.VIDEO:
      return '[视频]';
    case MsgType.FILE:
      return '[文件]';
    case MsgType.SYSTEM:
      return text;
    case MsgType.GROUP_VERIFY:
      return verification;
    case MsgType.WORK_REMIND:
      return `通知：[${viewMessage?.title ?? ''}]${[viewMessage?.alert ?? []].flat().join('；')}`;
    default:
      return '';
  }
}
