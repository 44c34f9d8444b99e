import { action, observable } from 'mobx';
import { type ContactSearchRecord, type Friend, FriendApi } from '../../../../im/FriendApi';
import { newestOnly } from '../../../../services/newestOnly';
import { showLoadingLate } from '../../../../ui/loading';
import type { SelectContactStore } from './SelectContactStore';
import { friendName } from './SelectFriendsStore';

export type Found = Friend | ContactSearchRecord;

export interface SearchKind {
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

export class SelectContactsSearchStore {
  private begin = newestOnly();

  @observable accessor searchString = '';
  /** Missing until a search was answered. */
  @observable.ref accessor found: Found[] | undefined;

  constructor(
    private readonly kind: SearchKind,
    private readonly selection: SelectContactStore,
  ) {}

  onSubmit = async (text: string) => {
    const { loadingText, find } = this.kind;
    const isNewest = this.begin();
    const removeToast = loadingText ? showLoadingLate(loadingText) : undefined;
    try {
      const found = await find(text, this.selection);
      if (isNewest()) this.show(text, found);
    } catch {
      // The client has told the user. The last result stays.
    } finally {
      removeToast?.();
    }
  };

  @action private show(text: string, found: Found[]) {
    this.searchString = text;
    this.found = found;
  }
}
