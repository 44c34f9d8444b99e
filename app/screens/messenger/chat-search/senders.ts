import { leancloud, type Conversation, type MemberInfo } from '@velku/im';

export type SenderOf = (id: string) => MemberInfo;

/** Who wrote the messages of a conversation. People who left stay in its table, unless the service lost them. */
export function sendersOf({ memberInfo = [] }: Pick<Conversation, 'memberInfo'>): SenderOf {
  const members = new Map(memberInfo.map((member) => [member.id, member]));
  return (id) => members.get(id) ?? { id, name: id === leancloud.SYSTEM_MEMBER ? '系统消息' : '已离开的成员' };
}
