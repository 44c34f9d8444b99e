import type { Conversation } from './Conversation';

/** The screen that shows a conversation. Only people can be answered in a chat. */
export function screenOf({ system, creator, isSys }: Partial<Pick<Conversation, 'system' | 'creator' | 'isSys'>>) {
  if (system) return creator === 'org' ? 'OrgMessageListScreen' : 'JoinGroupApplyScreen';
  return isSys ? 'ChatFriendApplyScreen' : 'ChatScreen';
}
