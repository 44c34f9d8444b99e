import type { MemberInfo } from '@velku/im';
import { ChatSessionStore } from '../../stores/ChatSessionStore';

/** The group whose chat is open; all notice screens work on it. */
export const openGroup = () => ChatSessionStore.conversation!;

export function mayManageNotices() {
  const { creator, onlyManagersPermission, managers } = openGroup();
  const { userId } = userInfo!;
  return creator === userId || Boolean(onlyManagersPermission && managers?.includes(userId));
}

const STRANGER = { name: '已退群成员' } as MemberInfo;

export const authorOf = ({ updatedBy }: { updatedBy: string }) => openGroup().memberInfo?.find(({ id }) => id === updatedBy) ?? STRANGER;
