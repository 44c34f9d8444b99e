import { computed } from 'mobx';
import { type ContactSearchRecord, FriendApi } from '../../../im/FriendApi';
import IMConnectionMonitor, { linkSettled } from '../../../im/IMConnectionMonitor';
import { timeForHistory } from '../../../im/serviceLimits';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ChatHistoryEntry, FoundGroup } from '../../../im/store/search';
import { navigate } from '../../../navigation/NavigationService';
import { IMStore } from '../../../stores/IMStore';
import { searchedText } from '../../../ui/texts/searchedText';
import { openFoundContact, openFoundGroup, openFoundHistory } from './openFound';
import { oneByOne, TypedSearch } from './TypedSearch';

export class SearchContactGroupStore {
  private friends = new TypedSearch<ContactSearchRecord>((text) => FriendApi.getContactList(searchedText(text)));
  private groups = new TypedSearch<FoundGroup>(oneByOne(ChatLocalDb.getGroup));
  private history = new TypedSearch<ChatHistoryEntry>(oneByOne((text) => ChatLocalDb.getChatHistory(text)));

  private isClosed = false;

  get searchString() {
    return this.history.searchString;
  }

  get friendList() {
    return this.friends.found;
  }

  get groupList() {
    return this.groups.found;
  }

  get chatHistory() {
    return this.history.found;
  }

  @computed get isEmpty() {
    return !this.friendList.length && !this.groupList.length && !this.chatHistory.length;
  }

  /** Groups and messages are on the phone, so they don't wait for the platform's answer. */
  onChange = (text: string) => {
    for (const search of [this.history, this.groups, this.friends]) void search.onChange(text);
  };

  onCancel = () => this.onChange('');

  /**
   * The phone lacks what was said while it was off, also if the user has read it on another one. Fetches it while the search is open: first
   * the newest messages of all chats, then the ones before.
   */
  fetchHistory = async () => {
    let chats = IMStore.conversationList.filter(({ system }) => !system);
    while (chats.length) {
      const unfinished: typeof chats = [];
      for (const chat of chats) {
        if (await ChatLocalDb.hasWholeHistory(chat)) continue;
        await timeForHistory();
        const conversation = this.isClosed ? undefined : await velkuIM.IMClient?.getConversation(chat.id);
        if (this.isClosed) return;
        if (!conversation) continue;
        try {
          await ChatLocalDb.fetchMissing(conversation);
        } catch {
          // One chat that the service refuses costs no other. After a lost link the search goes on.
          if (!IMConnectionMonitor.checkConnection()) continue;
          await linkSettled();
        }
        if (this.searchString) this.history.searchAgain();
        unfinished.push(chat);
      }
      chats = unfinished;
    }
  };

  close = () => {
    this.isClosed = true;
  };

  onCreateConversation = openFoundContact;

  /** Opens the chat in place of the search, so that going back leads to the conversation list. */
  onPressConversation = (row: FoundGroup) => openFoundGroup(row, this.groups.searchAgain, () => navigate('ChatHomeScreen'));

  onPressChatHistory = (entry: ChatHistoryEntry) => openFoundHistory(entry, this.history.foundFor, this.history.searchAgain);

  onMoreFriend = () => navigate('MoreFriendsScreen', { searchString: this.searchString, friendList: this.friendList });

  onMoreGroup = () => navigate('MoreGroupsScreen', { searchString: this.searchString, groupList: this.groupList });

  onMoreChatHistory = () => navigate('MoreChatHistoryScreen', { searchString: this.searchString, chatHistory: this.chatHistory });
}
