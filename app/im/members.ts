import type { Conversation } from 'leancloud-realtime/im';
import { type Object as StoredObject, Query } from 'leancloud-storage/core';
import { notice } from '../services/notices/notice';
import type { ConversationFields } from './ConversationFields';
import type { MemberInfo } from './messages';
import { storedConversation } from './storedConversation';

type Outcome = Awaited<ReturnType<Conversation['add']>>;

/** The service's error code for a save whose condition didn't hold. */
const NOT_MATCHED = 305;
/** The service's error code for a group that has as many members as it can have. */
const FULL = 4304;

/** The service reports success even if it left out some people: this throws then. */
export function failOnFailures(outcome: Outcome) {
  if (outcome.failures.length) throw outcome.failures[0];
  return outcome;
}

/** Changes the list of member entries. If somebody else changed the conversation meanwhile, it is fetched again and the change repeated. */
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

const has = (entries: MemberInfo[] | undefined, person: string) => Boolean(entries?.some(({ id }) => id === person));

/** Tells the user when a group can't take all the people. Callers handle other failures. */
function tellIfFull(failures: { code?: number }[]) {
  if (failures.some(({ code }) => code === FULL)) notice.fail('该群聊人数已满');
}

/** Adds people and appends their entries to the member list. Returns the entries of those who were no members, and whom nobody else added at the same moment. */
export async function addMembers(conversation: Conversation, clientIds: string[], entries: MemberInfo[]) {
  const { members } = conversation;
  const before = conversation.get('memberInfo');
  const outcome = await conversation.add(clientIds).catch((error) => {
    tellIfFull([error]);
    throw error;
  });
  const joined = entries.filter(({ id }) => outcome.successfulClientIds.includes(id));
  let added: MemberInfo[] = [];
  await conversation.fetch();
  if (joined.length) {
    await changeEntries(conversation, (known) => {
      added = joined.filter(({ id }) => !has(known, id) || (has(before, id) && !members.includes(id)));
      return [...known.filter(({ id }) => !has(added, id)), ...added];
    });
    await conversation.fetch();
  }
  tellIfFull(outcome.failures as { code?: number }[]);
  failOnFailures(outcome);
  return added;
}

/**
 * Corrects the user's entry in conversations that lack it, because the link broke right after the user had joined, or that have an earlier
 * name or picture. A member without an entry has no name, and nobody could remove them.
 */
export async function mendOwnEntries(conversations: ConversationFields[], own: MemberInfo) {
  const isRight = (entry: MemberInfo) => entry.name === own.name && (entry.avatar ?? '') === (own.avatar ?? '');
  // One after another, because the service refuses many requests at once. What fails is made up for when the list is next read whole.
  for (const { isGroup, members, memberInfo, conversation } of conversations) {
    const entry = memberInfo?.find(({ id }) => id === own.id);
    if (!members.includes(own.id) || (entry ? isRight(entry) : !isGroup)) continue;
    const mend = (known: MemberInfo[]) =>
      has(known, own.id) ? known.map((other) => (other.id === own.id ? { ...other, ...own } : other)) : [...known, own];
    await changeEntries(conversation, mend).catch(() => {});
  }
}
