import type { Conversation } from '../../../im/Conversation';
import type { MemberInfo } from '../../../im/messages';

const STRANGER = { name: '已退群成员' } as MemberInfo;

/** The member who changed a notice last. `memberInfo` usually still has those who left. */
export const authorOf = ({ updatedBy }: { updatedBy: string }, { memberInfo }: Conversation) =>
  memberInfo?.find(({ id }) => id === updatedBy) ?? STRANGER;
