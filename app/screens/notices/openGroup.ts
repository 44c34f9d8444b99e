import type { MemberInfo } from '@velku/im';
import { mayManageGroup } from '../../im/groupRoles';
import { ChatSessionStore } from '../../stores/ChatSessionStore';

/** The group whose chat is open; all notice screens work on it. */
export const openGroup = () => ChatSessionStore.conversation!;

export const mayManageNotices = () => mayManageGroup(openGroup());

const STRANGER = { name: '已退群成员' } as MemberInfo;

export const authorOf = ({ updatedBy }: { updatedBy: string }) => openGroup().memberInfo?.find(({ id }) => id === updatedBy) ?? STRANGER;
