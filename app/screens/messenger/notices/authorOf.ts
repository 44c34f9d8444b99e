import type { Conversation, MemberInfo } from '@velku/im';

const STRANGER = { name: '已退群成员' } as MemberInfo;

/** Whoever changed a notice last. Those who left the group are mostly still known there. */
export const authorOf = ({ updatedBy }: { updatedBy: string }, { memberInfo }: Conversation) =>
  memberInfo?.find(({ id }) => id === updatedBy) ?? STRANGER;
