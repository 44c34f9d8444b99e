import type { Conversation } from './Conversation';

type Group = Pick<Conversation, 'creator' | 'members' | 'managers' | 'onlyManagersPermission' | 'isGroup'>;

export const isOwner = ({ creator }: Group, userId = userInfo!.userId) => creator === userId;

/** The owner is one too. Whoever left stays in the list of managers and is none any more. */
export const isManager = (group: Group, userId = userInfo!.userId) =>
  group.members.includes(userId) && (isOwner(group, userId) || Boolean(group.managers?.includes(userId)));

/** May name the group, change its members and write its notices. */
export const mayManageGroup = (group: Group) =>
  Boolean(group.isGroup && (isOwner(group) || (group.onlyManagersPermission && isManager(group))));
