import type { Conversation as ServiceConversation } from 'leancloud-realtime/im';
import { type Object as StoredObject, Query } from 'leancloud-storage/core';
import { notice } from '../services/notices/notice';
import { EventType } from './constants';
import type { Conversation } from './Conversation';
import type { ConversationFields } from './ConversationFields';
import type { MemberInfo } from './messages';
import { inParts } from './serviceLimits';
import * as shape from './shapes';
import { readStored, storedConversation } from './storedConversation';

/** The service's error code for a save whose condition didn't hold. */
const NOT_MATCHED = 305;
/** The service's error code for a group that has as many members as it can have. */
const FULL = 4304;

const entriesOf = (stored: StoredObject) => shape.members(stored.get('memberInfo')) ?? [];

/**
 * Changes the list of member entries, which is too long for the link. If somebody else changed the conversation meanwhile, the list is read
 * again and the change repeated.
 */
async function changeEntries(id: string, change: (entries: MemberInfo[]) => MemberInfo[]) {
  const stored = await readStored(id, 'memberInfo');
  const entries = entriesOf(stored);
  const memberInfo = change(entries);
  if (memberInfo === entries) return;
  const unchanged = new Query<StoredObject>('_Conversation').equalTo('updatedAt', stored.updatedAt);
  try {
    await storedConversation(id).save({ memberInfo }, { query: unchanged });
  } catch (error) {
    if ((error as { code?: number }).code !== NOT_MATCHED) throw error;
    await changeEntries(id, change);
  }
}

const has = (entries: MemberInfo[] | undefined, person: string) => Boolean(entries?.some(({ id }) => id === person));

/** Changes who is in a conversation. The service reports success even if it left out some people. */
async function changeMembers(clientIds: string[], send: (part: string[]) => ReturnType<ServiceConversation['add']>) {
  const outcomes = await inParts(clientIds, (part) => send(part).catch((error) => ({ successfulClientIds: [], failures: [error] })));
  return { successful: outcomes.flatMap((part) => part.successfulClientIds), failures: outcomes.flatMap((part) => part.failures) };
}

/** Adds people and appends their entries to the member list. Returns the entries of those who were no members, and whom nobody else added at the same moment. */
export async function addMembers(group: Conversation, clientIds: string[], entries: MemberInfo[]) {
  const { conversation } = group;
  const { members } = conversation;
  const before = group.memberInfo;
  const { successful, failures } = await changeMembers(clientIds, (part) => conversation.add(part));
  const joined = entries.filter(({ id }) => successful.includes(id));
  let added: MemberInfo[] = [];
  if (joined.length) {
    await changeEntries(group.id, (known) => {
      added = joined.filter(({ id }) => !has(known, id) || (has(before, id) && !members.includes(id)));
      return [...known.filter(({ id }) => !has(added, id)), ...added];
    });
    await group.tellOwnDevices();
  }
  await group.fetch();
  // Callers handle other failures.
  if (failures.some(({ code }) => code === FULL)) notice.fail('该群聊人数已满');
  if (failures.length) throw failures[0];
  return added;
}

export async function removeMembers({ conversation }: Conversation, clientIds: string[]) {
  const { failures } = await changeMembers(clientIds, (part) => conversation.remove(part));
  if (failures.length) throw failures[0];
}

/**
 * Corrects the user's entry in conversations that lack it, because the link broke right after the user had joined, or that have an earlier
 * name or picture. A member without an entry has no name, and nobody could remove them.
 */
export async function mendOwnEntries(conversations: ConversationFields[], own: MemberInfo) {
  const isRight = (entry: MemberInfo) => entry.id === own.id && entry.name === own.name && (entry.avatar ?? '') === (own.avatar ?? '');
  const mend = (known: MemberInfo[]) => {
    if (known.some(isRight)) return known;
    return has(known, own.id) ? known.map((other) => (other.id === own.id ? { ...other, ...own } : other)) : [...known, own];
  };
  // One after another, because the service refuses many requests at once. What fails is made up for when the list is next read whole.
  for (const { id, isGroup, members, memberInfo } of conversations) {
    if (!members.includes(own.id) || memberInfo?.some(isRight) || !(isGroup || has(memberInfo, own.id))) continue;
    await changeEntries(id, mend).catch(() => {});
  }
}

/** Reads the entries of a group again if the link's answer lacked one of a member. An open chat then shows them. */
export async function nameMembers({ conversation, isGroup, members, memberInfo }: Conversation) {
  const named = new Set(memberInfo?.map(({ id }) => id));
  if (!isGroup || members.every((id) => named.has(id))) return;
  const attributes = { memberInfo: entriesOf(await readStored(conversation.id, 'memberInfo')) };
  (conversation as any)._updateServerAttributes(attributes);
  (conversation as any).emit(EventType.INFO_UPDATED, { attributes });
}
