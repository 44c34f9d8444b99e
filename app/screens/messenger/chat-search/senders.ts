import { SYSTEM_MEMBER } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import type { MemberInfo } from '../../../im/messages';
import { memberOf } from '../../../im/people';

/** The senders of a conversation's messages, perhaps former members. */
export function sendersOf(conversation: Pick<Conversation, 'memberInfo'>) {
  return (id: string): MemberInfo => {
    const member = memberOf(conversation, id);
    return member.name ? member : { id, name: id === SYSTEM_MEMBER ? '系统消息' : '已离开的成员' };
  };
}
