import { observable, runInAction } from 'mobx';
import { SYSTEM_MEMBER } from './constants';
import type { Conversation } from './Conversation';
import { FriendApi } from './FriendApi';
import { inTurn } from './inTurn';
import type { MemberInfo } from './messages';
import { peopleOf, userDatabase } from './store/userDatabase';

/*
 * The names and pictures in a conversation were written by its members' phones, and a program of somebody's own can claim to be anybody. So
 * whoever comes into view is looked up on the platform, whose answer then counts wherever they appear.
 */

const known = observable.map<string, MemberInfo>([], { deep: false });

/** Everybody who was looked up, for what cannot follow each person. */
export const knownPeople = () => [...known.values()];

/** When somebody was looked up last, under the name that they had then. People can change their names. */
const askedAt = new Map<string, number>();
const FRESH = 10 * 60_000;

const lookAgain = inTurn();

/** The entry with the name and the picture that the platform has. */
export function personOf<Entry extends MemberInfo>(entry: Entry): Entry {
  const person = entry.id === userInfo?.userId ? userInfo : known.get(entry.id);
  return person ? { ...entry, name: person.name, avatar: person.avatar } : entry;
}

/** Looks somebody up who comes into view, unless that was done a moment ago. */
export async function meet(entry: MemberInfo) {
  const { id, name, avatar } = entry;
  const claim = JSON.stringify([id, name, avatar]);
  if (!id || id === SYSTEM_MEMBER || id === userInfo?.userId || Date.now() - (askedAt.get(claim) ?? 0) < FRESH) return;
  askedAt.set(claim, Date.now());
  try {
    const database = userDatabase();
    const look = () => FriendApi.searchUser({ userId: id }, true);
    // At a start the list asks for everybody again, which must not hold up new messages on a slow line.
    const found = await (known.has(id) ? lookAgain(known, look) : look());
    // Whom the platform doesn't find any more keeps the name that the conversation has.
    if (!found?.name) return;
    const person = { id, name: found.name, avatar: found.avatar || undefined };
    const before = personOf(entry);
    if (known.has(id) && before.name === person.name && before.avatar === person.avatar) return;
    runInAction(() => known.set(id, person));
    await peopleOf(database.sql).putData(person);
  } catch {
    askedAt.delete(claim);
  }
}

/** Reads whom the user has met before. */
export async function recallPeople() {
  const people = await peopleOf(userDatabase().sql).selectData();
  runInAction(() => people.forEach((person) => known.has(person.id) || known.set(person.id, person)));
}

/** For lists of members: looks up whoever is scrolled into view. */
export function meetInView({ viewableItems }: { viewableItems: { item: MemberInfo }[] }) {
  for (const { item } of viewableItems) void meet(item);
}

type Members = Partial<Pick<Conversation, 'members' | 'memberInfo'>>;

const entryOf = ({ memberInfo }: Members, id: string): MemberInfo => memberInfo?.find((entry) => entry.id === id) ?? { id, name: '' };

/** Somebody who is or was in the conversation. */
export const memberOf = (conversation: Members, id: string) => personOf(entryOf(conversation, id));

/** Looks up somebody in a conversation. Whoever changes their name changes it there, too, so that it is asked for again. */
export const meetMember = (conversation: Members, id: string) => meet(entryOf(conversation, id));

/** The members. Only the service says who they are: `memberInfo` can lack some, and has others who left or never were there. */
export function presentMembers({ members, memberInfo = [] }: Members) {
  const present = new Set(members);
  const entries = memberInfo.filter(({ id }) => present.delete(id));
  return [...entries, ...[...present].map((id): MemberInfo => ({ id, name: '' }))].map(personOf);
}
