import { type ContactSearchRecord, type Friend, FriendApi } from '../../../../im/FriendApi';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import type { SelectContactStore } from './SelectContactStore';
import { friendName } from './SelectFriendsStore';

export type Found = Friend | ContactSearchRecord;

interface SearchKind {
  placeholder: string;
  loadingText?: string;
  find: (text: string, selection: SelectContactStore) => Promise<Found[]>;
}

const everybody: SearchKind = {
  placeholder: '搜索好友、联系人',
  find: FriendApi.getContactList,
};

const friends: SearchKind = {
  placeholder: '搜索好友',
  loadingText: '加载中',
  find: async (text, selection) => (text ? (await selection.getFriendList()).filter((friend) => friendName(friend).includes(text)) : []),
};

const colleagues: SearchKind = {
  placeholder: '搜索联系人',
  loadingText: '加载中',
  find: async (text) => (text ? (await FriendApi.getContactList(text)).filter(({ isOnlyFriend }) => !isOnlyFriend) : []),
};

/** How the searches of the picker differ, by route name. */
export const searchKinds: Record<string, SearchKind> = {
  SelectContactsSearchAllScreen: everybody,
  SelectContactsSearchFriendsScreen: friends,
  SelectContactsSearchColleaguesScreen: colleagues,
};

export class SelectContactsSearchStore extends RecordStore<{ text: string; found: Found[] }, [text: string]> {
  constructor({ loadingText, find }: SearchKind, selection: SelectContactStore) {
    super(loadingText ?? null, async (text) => ({ text, found: await find(text, selection) }));
  }

  /** The text that the people below were found by. */
  get searchString() {
    return this.data?.text ?? '';
  }

  /** Missing until a search was answered. */
  get found() {
    return this.data?.found;
  }

  onSubmit = this.load;
}
