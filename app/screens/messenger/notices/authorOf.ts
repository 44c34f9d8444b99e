import type { Conversation, MemberInfo } from '@velku/im';

const STRANGER = { name: '已退群成员' } as MemberInfo;

/** The member who changed a notice last. `memberInfo` usually still has those who left. */
export const authorOf = ({ updatedBy }: { updatedBy: string }, { memberInfo }: Conversation) =>
  memberInfo?.find(({ id }) => id === updatedBy) ?? STRANGER;
