import type { Conversation } from 'leancloud-realtime/im';
import { type Object as StoredObject, Query } from 'leancloud-storage/core';
import type { MemberInfo } from './messages';
import { members } from './shapes';
import { storedConversation } from './storedConversation';

type Outcome = Awaited<ReturnType<Conversation['add']>>;

/** The service's error code for a save whose condition didn't hold. */
const NOT_MATCHED = 305;

/** The service reports success even if it left out some people: this throws then. */
export function failOnFailures(outcome: Outcome) {
  if (outcome.failures.length) throw outcome.failures[0];
  return outcome;
}

/** Changes the list of member entries. If somebody else changed the conversation meanwhile, it is fetched again and the change repeated. */
export async function changeEntries(conversation: Conversation, change: (entries: MemberInfo[]) => MemberInfo[]) {
  const unchanged = new Query<StoredObject>('_Conversation').equalTo('updatedAt', conversation.updatedAt);
  const memberInfo = change(members(conversation.get('memberInfo')) ?? []);
  try {
    await storedConversation(conversation.id).save({ memberInfo }, { query: unchanged });
  } catch (error) {
    if ((error as { code?: number }).code !== NOT_MATCHED) throw error;
    await conversation.fetch();
    await changeEntries(conversation, change);
  }
}

/** Adds people and appends their entries to the member list. */
export async function addMembers(conversation: Conversation, clientIds: string[], entries: MemberInfo[]) {
  const outcome = await conversation.add(clientIds);
  const added = entries.filter(({ id }) => outcome.successfulClientIds.includes(id));
  await conversation.fetch();
  if (added.length) {
    await changeEntries(conversation, (known) => [...known.filter(({ id }) => !added.some((entry) => entry.id === id)), ...added]);
    await conversation.fetch();
  }
  return failOnFailures(outcome);
}
