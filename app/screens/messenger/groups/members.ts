import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { isManager, isOwner } from '../../../im/groupRoles';
import type { MemberInfo } from '../../../im/messages';
import { presentMembers } from '../../../im/people';

export enum MemberIdentify {
  MANAGER = 1,
  CREATOR = 2,
}

export interface GroupMember extends MemberInfo {
  /** The user's remark for the member, or else their name. */
  showName: string;
  identify?: MemberIdentify;
}

function identify(group: Conversation, id: string) {
  if (isOwner(group, id)) return MemberIdentify.CREATOR;
  return isManager(group, id) ? MemberIdentify.MANAGER : undefined;
}

/** The members apart from the owner whose names contain a text. */
export const othersCalled = (text: string, group: Conversation) =>
  presentMembers(group).filter(({ id, name }) => !isOwner(group, id) && name.includes(text));

/** The owner, the managers, then everybody else. */
export function membersByRole(group: Conversation): GroupMember[] {
  return presentMembers(group)
    .map((entry) => ({ ...entry, showName: ConversationUtils.getFriendName(entry), identify: identify(group, entry.id) }))
    .sort((left, right) => (right.identify ?? 0) - (left.identify ?? 0));
}
