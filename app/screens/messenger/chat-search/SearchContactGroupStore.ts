import { computed } from 'mobx';
import { type ContactSearchRecord, FriendApi } from '../../../im/FriendApi';
import IMConnectionMonitor from '../../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ChatHistoryEntry, FoundGroup } from '../../../im/store/search';
import { navigate } from '../../../navigation/NavigationService';
import { IMStore } from '../../../stores/IMStore';
import { searchedText } from '../../../ui/texts/searchedText';
import { openFoundContact, openFoundGroup, openFoundHistory } from './openFound';
import { oneByOne, TypedSearch } from './TypedSearch';

/** More unread messages of one chat are fetched when it is opened. */
const MOST_UNREAD = 500;

export class SearchContactGroupStore {
  private friends = new TypedSearch<ContactSearchRecord>((text) => FriendApi.getContactList(searchedText(text)));
  private groups = new TypedSearch<FoundGroup>(oneByOne(ChatLocalDb.getGroup));
  private history = new TypedSearch<ChatHistoryEntry>(oneByOne((text) => ChatLocalDb.getChatHistory(text)));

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

  /** The phone lacks what was said while it was off, until the chat is opened. The search must find it nevertheless. */
  fetchUnread = async () => {
    const unread = IMStore.conversationList.filter(({ system, unreadMessagesCount }) => !system && unreadMessagesCount > 0);
    if (!unread.length || IMConnectionMonitor.checkConnection()) return;
    const conversations = await ChatLocalDb.getConversations(unread);
    for (const { id, unreadMessagesCount } of unread) {
      const conversation = conversations.find((found) => found.id === id);
      if (conversation) await ChatLocalDb.loadMessages({ conversation, limit: Math.min(unreadMessagesCount, MOST_UNREAD) });
    }
    if (this.searchString) this.history.searchAgain();
  };

  onCreateConversation = openFoundContact;

  /** Opens the chat in place of the search, so that going back leads to the conversation list. */
  onPressConversation = (row: FoundGroup) => openFoundGroup(row, this.groups.searchAgain, () => navigate('ChatHomeScreen'));

  onPressChatHistory = (entry: ChatHistoryEntry) => openFoundHistory(entry, this.history.foundFor, this.history.searchAgain);

  onMoreFriend = () => navigate('MoreFriendsScreen', { searchString: this.searchString, friendList: this.friendList });

  onMoreGroup = () => navigate('MoreGroupsScreen', { searchString: this.searchString, groupList: this.groupList });

  onMoreChatHistory = () => navigate('MoreChatHistoryScreen', { searchString: this.searchString, chatHistory: this.chatHistory });
}
