import type { Conversation } from '../../../im/Conversation';
import { memberOf } from '../../../im/people';

/** The member who changed a notice last, perhaps before they left. */
export function authorOf({ updatedBy }: { updatedBy: string }, group: Conversation) {
  const { name, avatar } = memberOf(group, updatedBy);
  return { name: name || '已退群成员', avatar };
}
