import type { Conversation } from './Conversation';

type Group = Pick<Conversation, 'creator' | 'members' | 'managers' | 'onlyManagersPermission' | 'isGroup'>;

export const isOwner = ({ creator }: Group, userId = userInfo!.userId) => creator === userId;

/** Whether the user manages the group. The owner does too; members who left stay in the list of managers but don't count. */
export const isManager = (group: Group, userId = userInfo!.userId) =>
  group.members.includes(userId) && (isOwner(group, userId) || Boolean(group.managers?.includes(userId)));

/** Whether the user may rename the group, change its members and publish notices. */
export const mayManageGroup = (group: Group) =>
  Boolean(group.isGroup && (isOwner(group) || (group.onlyManagersPermission && isManager(group))));
