import type { Conversation } from '../../../im/Conversation';
import { storedConversation } from '../../../im/storedConversation';

/** The old owner becomes an ordinary member, the new one a manager. */
export function getManager(managers: string[], newOwner: string, oldOwner: string) {
  const others = managers.filter((id) => id !== oldOwner);
  return others.includes(newOwner) ? others : [...others, newOwner];
}

export const handOver = ({ id, creator, managers = [] }: Conversation, newOwner: string) =>
  storedConversation(id).save({ c: newOwner, managers: getManager(managers, newOwner, creator) });
