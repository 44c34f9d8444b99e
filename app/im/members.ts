import type { Conversation } from 'leancloud-realtime/im';
import { Query, type Object as StoredObject } from 'leancloud-storage/core';
import type { MemberInfo } from './messages';
import { storedConversation } from './storedConversation';

type Outcome = Awaited<ReturnType<Conversation['add']>>;

/** The service's word for a condition that did not hold. */
const NOT_MATCHED = 305;

/** The service answers a change of members also when it left somebody out. */
export function failOnFailures(outcome: Outcome) {
  if (outcome.failures.length) throw outcome.failures[0];
  return outcome;
}

/** Changes the entries that all members share. Who is overtaken by somebody else's change begins again from that. */
export async function changeEntries(conversation: Conversation, change: (entries: MemberInfo[]) => MemberInfo[]) {
  const unchanged = new Query<StoredObject>('_Conversation').equalTo('updatedAt', conversation.updatedAt);
  const memberInfo = change(conversation.get('memberInfo') ?? []);
  try {
    await storedConversation(conversation.id).save({ memberInfo }, { query: unchanged });
  } catch (error) {
    if ((error as { code?: number }).code !== NOT_MATCHED) throw error;
    await conversation.fetch();
    await changeEntries(conversation, change);
  }
}

/** Adds people, with their entries at the end of the list. */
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
