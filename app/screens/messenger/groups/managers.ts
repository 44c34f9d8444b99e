import type { Conversation } from '../../../im/Conversation';
import { isOwner } from '../../../im/groupRoles';

/** The managers apart from the owner. */
export const MOST_MANAGERS = 12;

/** Managers who left the group stay in its list until the owner removes them. */
export const managersBesideOwner = (group: Conversation) => (group.managers ?? []).filter((id) => !isOwner(group, id));
