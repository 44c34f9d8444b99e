import type { MemberInfo } from '@velku/im';
import { ChatSessionStore } from '../../stores/ChatSessionStore';

const STRANGER = { name: '已退群成员' } as MemberInfo;

/** Whoever changed a notice last. Those who left the group are mostly still known there. */
export const authorOf = ({ updatedBy }: { updatedBy: string }) =>
  ChatSessionStore.conversation!.memberInfo?.find(({ id }) => id === updatedBy) ?? STRANGER;
