import type { Conversation } from './conversations';

const FOR_THE_OWNER = ['c', 'isGroup', 'managers', 'onlyManagersPermission'];
const FOR_MANAGERS = ['needVerify', 'isMutedAll'];

/** A manager who has left the group stays in the list of managers, but has no rights any more. */
export const managersOf = ({ members, attributes, creator }: Conversation) =>
  [...new Set<string>([creator, ...(attributes.managers ?? [])])].filter((userId) => members.has(userId));

export const leads = (conversation: Conversation, userId: string) => managersOf(conversation).includes(userId);

/** Whether somebody may manage the group: the owner may, and the managers if they are to help the owner. */
export function helps(conversation: Conversation, userId: string) {
  const { creator, attributes } = conversation;
  return leads(conversation, userId) && (creator === userId || attributes.onlyManagersPermission === true);
}

export function mayWrite(conversation: Conversation, userId: string, fields: string[]) {
  const { members, creator, attributes } = conversation;
  if (!members.has(userId)) return false;
  if (!attributes.isGroup || creator === userId) return true;
  const writes = (protectedFields: string[]) => fields.some((field) => protectedFields.includes(field));
  if (writes(FOR_THE_OWNER)) return false;
  if (writes(FOR_MANAGERS) && !leads(conversation, userId)) return false;
  // People who join an unnamed group rename it after its members.
  return !writes(attributes.isNamed ? ['isNamed', 'name'] : ['isNamed']) || helps(conversation, userId);
}

export const mayEnd = ({ members, creator, attributes }: Conversation, userId: string) =>
  attributes.isGroup ? creator === userId : members.has(userId);

export function mayAdd(conversation: Conversation, userId: string, people: string[]) {
  const { members, attributes } = conversation;
  if (!attributes.isGroup) return members.has(userId);
  if (attributes.needVerify) return leads(conversation, userId);
  const joinsAlone = people.length === 1 && people[0] === userId;
  return joinsAlone || helps(conversation, userId);
}

export function mayRemove(conversation: Conversation, userId: string, people: string[]) {
  const { creator, attributes } = conversation;
  const others = people.filter((person) => person !== userId);
  if (!others.length || !attributes.isGroup || creator === userId) return true;
  return helps(conversation, userId) && !others.some((person) => leads(conversation, person));
}

export const maySpeak = (conversation: Conversation, userId: string) =>
  !conversation.silenced.has(userId) && !(conversation.attributes.isMutedAll && !leads(conversation, userId));
