import type { Conversation } from 'leancloud-realtime/im';
import type { MemberInfo } from './messages';
import { storedConversation } from './storedConversation';

type Outcome = Awaited<ReturnType<Conversation['add']>>;

/** The service answers a change of members also when it left somebody out. */
export function failOnFailures(outcome: Outcome) {
  if (outcome.failures.length) throw outcome.failures[0];
  return outcome;
}

/** Adds people and puts their entries at the end of the list, where somebody else may be adding at the same time. */
export async function addMembers(conversation: Conversation, clientIds: string[], entries: MemberInfo[]) {
  const outcome = await conversation.add(clientIds);
  const added = entries.filter(({ id }) => outcome.successfulClientIds.includes(id));
  await conversation.fetch();
  const outdated = ((conversation.get('memberInfo') ?? []) as MemberInfo[]).filter(({ id }) => added.some((entry) => entry.id === id));
  const stored = storedConversation(conversation.id);
  if (outdated.length) {
    for (const entry of outdated) stored.remove('memberInfo', entry);
    await stored.save();
  }
  if (added.length) {
    for (const entry of added) stored.add('memberInfo', entry);
    await stored.save();
    await conversation.fetch();
  }
  return failOnFailures(outcome);
}
