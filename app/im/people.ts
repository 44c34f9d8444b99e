import { observable, runInAction } from 'mobx';
import { perLogin } from '../services/session/login';
import type { Conversation } from './Conversation';
import { FriendApi } from './FriendApi';
import type { MemberInfo } from './messages';
import { peopleOf, userDatabase } from './store/userDatabase';

/*
 * The names and pictures in a conversation were written by its members' phones, and a program of somebody's own can claim to be anybody. So
 * whoever comes into view is looked up on the platform, whose answer then counts wherever they appear.
 */

const known = perLogin(() => observable.map<string, MemberInfo>([], { deep: false }));

/** What was looked up since the user logged in or the app started. Another name than then can mean that the person has changed theirs. */
const asked = perLogin(() => new Set<string>());

/** The entry with the name and the picture that the platform has. */
export function personOf<Entry extends MemberInfo>(entry: Entry): Entry {
  const person = entry.id === userInfo?.userId ? userInfo : known().get(entry.id);
  return person ? { ...entry, name: person.name, avatar: person.avatar } : entry;
}

/** Looks somebody up. Returns whether that brought another name or picture. */
export async function meet(entry: MemberInfo) {
  const { id, name, avatar } = entry;
  const claim = JSON.stringify([id, name, avatar]);
  if (!id || asked().has(claim)) return false;
  asked().add(claim);
  try {
    const database = userDatabase();
    const found = await FriendApi.searchUser({ userId: id }, true);
    const person = { id, name: found?.name || '未知用户', avatar: found?.avatar || undefined };
    const before = personOf(entry);
    runInAction(() => known().set(id, person));
    await peopleOf(database.sql).putData(person);
    return before.name !== person.name || before.avatar !== person.avatar;
  } catch {
    asked().delete(claim);
    return false;
  }
}

/** Reads whom the user has met before. */
export async function recallPeople() {
  const people = await peopleOf(userDatabase().sql).selectData();
  runInAction(() => people.forEach((person) => known().has(person.id) || known().set(person.id, person)));
}

/** For lists of members: looks up whoever is scrolled into view. */
export function meetInView({ viewableItems }: { viewableItems: { item: MemberInfo }[] }) {
  for (const { item } of viewableItems) void meet(item);
}

type Members = Partial<Pick<Conversation, 'members' | 'memberInfo'>>;

/** Somebody who is or was in the conversation. */
export const memberOf = ({ memberInfo }: Members, id: string) => personOf(memberInfo?.find((entry) => entry.id === id) ?? { id, name: '' });

/** The members. Only the service says who they are: `memberInfo` can lack some, and has others who left or never were there. */
export function presentMembers({ members, memberInfo = [] }: Members) {
  const present = new Set(members);
  const entries = memberInfo.filter(({ id }) => present.delete(id));
  return [...entries, ...[...present].map((id): MemberInfo => ({ id, name: '' }))].map(personOf);
}
