import type { Conversation } from '../../../im/Conversation';

/** The old owner becomes an ordinary member, the new one a manager. */
export function getManager(managers: string[], newOwner: string, oldOwner: string) {
  const others = managers.filter((id) => id !== oldOwner);
  return others.includes(newOwner) ? others : [...others, newOwner];
}

/** The service tells the members only of new managers, not of a new owner. So the new one is a manager first, who may write in a silenced group. */
export async function handOver(group: Conversation, newOwner: string) {
  await group.set('managers', getManager(group.managers ?? [], newOwner, group.creator));
  await group.transferOwner(newOwner);
}
