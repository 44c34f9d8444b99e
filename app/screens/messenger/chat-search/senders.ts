import { SYSTEM_MEMBER } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import type { MemberInfo } from '../../../im/messages';

export type SenderOf = (id: string) => MemberInfo;

/** The senders of a conversation's messages. They include former members if the conversation still knows them. */
export function sendersOf({ memberInfo = [] }: Pick<Conversation, 'memberInfo'>): SenderOf {
  const members = new Map(memberInfo.map((member) => [member.id, member]));
  return (id) => members.get(id) ?? { id, name: id === SYSTEM_MEMBER ? '系统消息' : '已离开的成员' };
}
