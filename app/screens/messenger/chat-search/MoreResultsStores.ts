import { type ContactSearchRecord, FriendApi } from '../../../im/FriendApi';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ChatHistoryEntry, FoundGroup } from '../../../im/store/search';
import { searchedText } from '../../../ui/texts/searchedText';
import { openFoundContact, openFoundGroup, openFoundHistory } from './openFound';
import { oneByOne, TypedSearch } from './TypedSearch';

interface Searched {
  searchString: string;
}

export interface MoreFriendsParams extends Searched {
  friendList: readonly ContactSearchRecord[];
}

export class MoreFriendsPageStore extends TypedSearch<ContactSearchRecord> {
  constructor({ searchString, friendList }: MoreFriendsParams) {
    super((text) => FriendApi.getContactList(searchedText(text)), searchString, friendList);
  }

  get friendList() {
    return this.found;
  }

  onCreateConversation = openFoundContact;
}

export interface MoreGroupsParams extends Searched {
  groupList: readonly FoundGroup[];
}

export class MoreGroupsPageStore extends TypedSearch<FoundGroup> {
  constructor({ searchString, groupList }: MoreGroupsParams) {
    super(oneByOne(ChatLocalDb.getGroup), searchString, groupList);
  }

  get groupList() {
    return this.found;
  }

  onPressConversation = (row: FoundGroup) => openFoundGroup(row, this.searchAgain);
}

export interface MoreChatHistoryParams extends Searched {
  chatHistory: readonly ChatHistoryEntry[];
}

export class MoreChatHistoryPageStore extends TypedSearch<ChatHistoryEntry> {
  constructor({ searchString, chatHistory }: MoreChatHistoryParams) {
    super(
      oneByOne((text) => ChatLocalDb.getChatHistory(text)),
      searchString,
      chatHistory,
    );
  }

  get chatHistory() {
    return this.found;
  }

  onPressChatHistory = (entry: ChatHistoryEntry) => openFoundHistory(entry, this.foundFor, this.searchAgain);
}
