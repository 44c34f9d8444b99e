import type { Conversation } from '@velku/im';
import { isOwner } from '../../../im/groupRoles';

/** Beside the owner. */
export const MOST_MANAGERS = 12;

/** Those who left the group stay among them until the owner removes them. */
export const managersBesideOwner = (group: Conversation) => (group.managers ?? []).filter((id) => !isOwner(group, id));
