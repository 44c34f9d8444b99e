import { action, computed, observable } from 'mobx';
import type { Conversation } from '../../../../im/Conversation';
import { FriendApi } from '../../../../im/FriendApi';
import type { MemberInfo } from '../../../../im/messages';
import { presentMembers } from '../../../../im/people';
import { AddressBookApi, type OrgMember } from '../../../../services/contacts/AddressBookApi';
import { oneAtATime } from '../../../../services/utils/oneAtATime';
import type { CheckState } from '../../../../ui/rows/CheckMark';
import { askOnce } from './askOnce';

/** The most people that a chat holds. */
const MOST_MEMBERS = 500;

const ownEntry = (): MemberInfo => ({ id: userInfo!.userId, name: userInfo!.name, avatar: userInfo!.avatar });

/** Colleagues can have another name in their institution. Chats show the name that everybody knows. */
export const toPerson = ({ id, name, platformName, avatar }: OrgMember): MemberInfo => ({ id, name: platformName || name, avatar });

/** Who is picked on the screens of one contact picker: for a new chat, or to join the conversation that it was opened for. */
export class SelectContactStore {
  /** People who are always picked: the user of a new chat, or all members of the conversation. */
  readonly disList: ReadonlySet<string>;
  private readonly present: MemberInfo[];
  private readonly picks = observable.map<string, MemberInfo>([], { deep: false });

  /** Cached, because several screens ask for the same list and it can be long. */
  readonly getFriendList = askOnce(() => FriendApi.getFriendList());
  readonly getOrgPeople = askOnce(async (tenantId: string, orgId: string) =>
    (await AddressBookApi.getOrgAllMembers(tenantId, orgId)).map(toPerson),
  );

  constructor(readonly conversation?: Conversation) {
    this.disList = new Set(conversation ? conversation.members : [userInfo!.userId]);
    this.present = conversation ? presentMembers(conversation) : [ownEntry()];
  }

  get isAddMember() {
    return !!this.conversation;
  }

  /** In the order in which they were picked. */
  @computed get newPeople() {
    return [...this.picks.values()];
  }

  get selectedList() {
    return [...this.present, ...this.newPeople];
  }

  get otherPeople() {
    return this.selectedList.filter(({ id }) => id !== userInfo!.userId);
  }

  @computed private get pickedIds() {
    return [...this.disList, ...this.picks.keys()];
  }

  has(id: string) {
    return this.disList.has(id) || this.picks.has(id);
  }

  /** The state of a box that stands for several people. */
  checkState(ids: ReadonlySet<string>): CheckState {
    const picked = this.pickedIds.filter((id) => ids.has(id)).length;
    if (!picked) return '';
    return picked === ids.size ? 'all' : 'half';
  }

  @action.bound toggle({ id, name, avatar }: MemberInfo) {
    if (!this.disList.has(id) && !this.picks.delete(id)) this.picks.set(id, { id, name, avatar });
  }

  @action.bound addMultiPerson(people: MemberInfo[]) {
    for (const person of people) if (!this.has(person.id)) this.picks.set(person.id, person);
  }

  @action.bound removeMultiPerson(ids: Iterable<string>) {
    for (const id of ids) this.picks.delete(id);
  }

  /** Picks or drops several people after a tap on their box, which showed this state. */
  toggleMultiPerson(people: MemberInfo[], shown: CheckState) {
    if (shown === 'all') this.removeMultiPerson(people.map(({ id }) => id));
    else this.addMultiPerson(people);
  }

  /** A new chat counts the user too. */
  get count() {
    return this.picks.size + (this.isAddMember ? 0 : 1);
  }

  get capacity() {
    return this.isAddMember ? MOST_MEMBERS - this.disList.size : MOST_MEMBERS;
  }

  get canConfirm() {
    return this.picks.size > 0 && this.count <= this.capacity;
  }

  /** Runs the last step of the picker only once, however often it is tapped. The client has told the user of a failure. */
  confirm = oneAtATime((end: () => Promise<void>) => end().catch((error) => console.log('[pickers]', error)));
}
