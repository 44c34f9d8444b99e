import { computed } from 'mobx';
import type { Friend } from '../../../../im/FriendApi';
import type { MemberInfo } from '../../../../im/messages';
import type { initialOf } from '../../../../services/utils/pinyin';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import type { SelectContactStore } from './SelectContactStore';

export type FriendRow = { letter: string } | { friend: Friend };

export const friendName = ({ remark, friendName }: Friend) => remark || friendName;

/** Only the user sees their remarks, so a chat gets the friend's real name. */
export const friendToPerson = ({ friendId, friendName, avatar }: Friend): MemberInfo => ({ id: friendId, name: friendName, avatar });

export class SelectFriendsStore extends RecordStore<Friend[]> {
  private initialOf!: typeof initialOf;

  constructor(private readonly selection: SelectContactStore) {
    super('加载中', async () => {
      const [friends, { initialOf }] = await Promise.all([selection.getFriendList(), import('../../../../services/utils/pinyin')]);
      this.initialOf = initialOf;
      return friends;
    });
  }

  /** By the first letters of the names that the user knows them by. */
  @computed private get sections() {
    const sections = new Map<string, Friend[]>();
    for (const friend of this.data ?? []) {
      const letter = this.initialOf(friendName(friend));
      const section = sections.get(letter);
      if (section) section.push(friend);
      else sections.set(letter, [friend]);
    }
    return [...sections].sort(([left], [right]) => (left < right ? -1 : 1));
  }

  @computed get rows(): FriendRow[] {
    return this.sections.flatMap(([letter, friends]) => [{ letter }, ...friends.map((friend) => ({ friend }))]);
  }

  @computed private get people() {
    return this.sections.flatMap(([, friends]) => friends.map(friendToPerson));
  }

  @computed get allState() {
    return this.selection.checkState(new Set(this.people.map(({ id }) => id)));
  }

  toggleAll = () => this.selection.toggleMultiPerson(this.people, this.allState);
}
