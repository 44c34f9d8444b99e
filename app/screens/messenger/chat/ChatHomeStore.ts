import { action, computed, observable } from 'mobx';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { ConversationVisibility } from '../../../im/ConversationVisibility';
import { FriendApi } from '../../../im/FriendApi';
import { screenOf } from '../../../im/screenOf';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ConversationRow } from '../../../im/store/rows';
import { SyncMessageType } from '../../../im/syncTypes';
import { navigate } from '../../../navigation/NavigationService';
import { oneAtATime } from '../../../services/utils/oneAtATime';
import { storedMessages } from '../../../stores/ChatMessages';
import { IMStore } from '../../../stores/IMStore';
import { openConversation, openStored } from '../../../stores/openChat';
import { attempt } from '../../../ui/loading/attempt';

const log = (error: unknown) => console.log('[ChatHomeScreen]', error);

export class ChatHomeStore {
  @observable accessor isRefreshing = false;
  /** Replaced after each load, which redraws all rows: remarks and today's date may have changed. */
  @observable.ref accessor load: object | undefined;

  /** The pinned conversations and the others, each the newest first. */
  @computed get conversationListObj() {
    const pinned = new Set(IMStore.conversationTopIdArr.map(({ conversationId }) => conversationId));
    const rows = IMStore.conversationList;
    return { top: rows.filter(({ id }) => pinned.has(id)), normal: rows.filter(({ id }) => !pinned.has(id)) };
  }

  /** True for the work notices of an organisation. */
  isSystemConversation = ({ system, creator }: ConversationRow) => system && creator === 'org';

  /** False until the first load is done: before that an empty list means nothing. */
  @computed get isKnown() {
    return Boolean(this.load) && !IMStore.isInitializing;
  }

  onFocus = () => {
    void IMStore.init();
    void this.initData();
  };

  initData = async () => {
    await this.getConversationList().catch(log);
    this.endLoad();
  };

  /** The stored conversations are shown even if the platform doesn't answer. */
  getConversationList = async () => {
    await Promise.all([IMStore.getConversationsFromLocal(), IMStore.getConversationTopIds()]);
  };

  onRefresh = async () => {
    this.setRefreshing(true);
    await ChatLocalDb.insertConversations().then(this.getConversationList).catch(log);
    this.setRefreshing(false);
  };

  onSearchContactGroup = () => navigate('SearchContactGroupScreen');

  onPressConversation = oneAtATime((row: ConversationRow) => {
    const messages = storedMessages(row);
    return openStored(row, this.initData, (conversation) => {
      conversation.read().catch(() => {});
      // The newer of the two times is right: for system conversations only the stored row has one.
      if (Number(row.lastMessageAt) > Number(conversation.lastMessageAt ?? 0)) conversation.lastMessageAt = row.lastMessageAt;
      const target = screenOf(conversation);
      if (target === 'ChatScreen') openConversation(conversation, messages);
      else navigate(target, { conversation });
    });
  });

  onTopConversationList = (id: string) => this.changeTop(id, FriendApi.setTopConversation);

  onCancelConversationList = (id: string) => this.changeTop(id, FriendApi.cancelTopConversation);

  private changeTop = (id: string, save: (id: string) => Promise<unknown>) =>
    attempt('请求中', async () => {
      const conversation = await ConversationUtils.getConversationById(id);
      await save(id);
      void this.initData();
      if (conversation?.system) void FriendApi.sendSyncMessage(SyncMessageType.SET_TOP);
      else conversation?.tellOwnDevices();
    });

  /** Removes the conversation from the list at once. If the service can't be told, it comes back. */
  removeConversation = async (row: ConversationRow) => {
    await this.setShown(row, false);
    // Users can't change system conversations, so the other devices are told with a sync message.
    if (row.system) {
      void this.markRead(row);
      return FriendApi.sendSyncMessage(SyncMessageType.DELETE, row.id);
    }
    try {
      await ConversationVisibility.rmConversations([row]);
    } catch {
      return this.setShown(row, true);
    }
    await this.markRead(row);
    // If the list was fetched meanwhile, the conversation is in it again.
    await ChatLocalDb.insertConversations([row]).catch(() => {});
    await IMStore.getConversationsFromLocal();
  };

  /** Marks the conversation as read. Unread messages would bring it back at the next start. */
  private async markRead({ id }: ConversationRow) {
    const conversation = await velkuIM.IMClient?.getConversation(id).catch(() => undefined);
    await conversation?.read().catch(() => {});
  }

  private async setShown(row: ConversationRow, isShow: boolean) {
    await ChatLocalDb.updateConversationFields(row, { isShow });
    await Promise.all([IMStore.getConversationsFromLocal(), ChatLocalDb.initUnreadMsg()]);
  }

  @action private setRefreshing(value: boolean) {
    this.isRefreshing = value;
  }

  @action private endLoad() {
    this.load = {};
  }
}
