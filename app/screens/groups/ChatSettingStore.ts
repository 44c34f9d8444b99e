import type { Conversation, MemberInfo } from '@velku/im';
import { action, observable } from 'mobx';
import { DeviceEventEmitter } from 'react-native';
import { ConversationUtils } from '../../im/ConversationUtils';
import { FriendApi } from '../../im/FriendApi';
import { isOwner } from '../../im/groupRoles';
import { storedConversation } from '../../im/storedConversation';
import { ChatLocalDb } from '../../im/store/ChatLocalDb';
import { navigate } from '../../navigation/NavigationService';
import { GroupNoticeApi } from '../../services/GroupNoticeApi';
import { ChatEvents } from '../../stores/chatEvents';
import { ChatSessionStore } from '../../stores/ChatSessionStore';
import { showLoading } from '../../ui/loading';
import { ModalAlert } from '../../ui/ModalAlert';
import { announce } from './announce';
import { groupAction } from './groupAction';
import { handOver } from './handOver';
import { ownName, presentMembers } from './members';
import { fetchGroup, openGroup, refreshGroup } from './openGroup';

/** The user's other devices load the conversation anew; nobody else minds. */
const tellOwnDevices = () =>
  void openGroup()
    .set('refresh', String(Date.now()))
    .catch(() => {});

async function leave(group: Conversation) {
  await ChatLocalDb.deleteConversation(group);
  navigate('ChatHomeScreen');
}

export class ChatSettingStore {
  @observable accessor topConversation = false;
  @observable accessor isRenaming = false;

  initData = async () => {
    const pinned = await FriendApi.getTopConversationList().catch(() => []);
    this.setTop(pinned.some(({ conversationId }) => conversationId === openGroup().id));
  };

  onSettingTopConversation = groupAction(async (value: boolean) => {
    const { id } = openGroup();
    await (value ? FriendApi.setTopConversation(id) : FriendApi.cancelTopConversation(id));
    this.setTop(value);
    tellOwnDevices();
  });

  onSettingMuted = groupAction(async (value: boolean) => {
    const conversation = openGroup();
    await (value ? conversation.mute() : conversation.unmute());
    ChatSessionStore.refresh();
    tellOwnDevices();
    await ChatLocalDb.insertConversations([conversation]);
  });

  onChangeGroupName = groupAction(async (name: string) => {
    await ConversationUtils.setConversationName(openGroup(), name);
    const group = await fetchGroup();
    if (group.name === name) announce(group.id, `${ownName(group)} 将群聊名称修改为"${name}"`);
  });

  handleRemoveFriend = (members: MemberInfo[]) => {
    const names = members.map(({ name }) => name).join(',');
    ModalAlert({
      title: '移除成员',
      content: `${names}将无法收到该群聊的消息，确定继续？`,
      onPress: () => void this.removeMembers(members, names).then(refreshGroup),
    });
  };

  private removeMembers = groupAction(async (members: MemberInfo[], names: string) => {
    const group = openGroup();
    await group.remove(members.map(({ id }) => id));
    if (!group.isNamed) await ConversationUtils.setConversationDefaultName(group);
    announce(group.id, `${names} 被移除群聊`);
  });

  /** An owner hands the group over first; the last member takes it along. */
  onQuitGroup = groupAction(async () => {
    const group = await fetchGroup();
    if (isOwner(group)) {
      const { userId } = userInfo!;
      const heir = [...presentMembers(group).map(({ id }) => id), ...group.members].find((id) => id !== userId);
      if (!heir) return this.onDeleteGroup();
      await handOver(group, heir);
      await fetchGroup();
    }
    await group.quit();
    announce(group.id, `${ownName(group)} 已退出群聊`);
    await leave(group);
  });

  onDeleteGroup = groupAction(async () => {
    const group = openGroup();
    await GroupNoticeApi.delGroupNotice(group.id);
    await storedConversation(group.id).destroy();
    announce(group.id, '群聊已经解散');
    await leave(group);
  });

  clearHistoryMessage = async () => {
    const conversation = openGroup();
    const removeToast = showLoading('清空中');
    try {
      await ChatLocalDb.deleteAllMessages(conversation);
      await ChatLocalDb.insertConversationClearAt(conversation);
      DeviceEventEmitter.emit(ChatEvents.ClearHistoryMessage);
    } catch (error) {
      console.log('[ChatSettingScreen]', error);
    } finally {
      removeToast();
    }
  };

  @action.bound setRenaming(value: boolean) {
    this.isRenaming = value;
  }

  @action private setTop(value: boolean) {
    this.topConversation = value;
  }
}
