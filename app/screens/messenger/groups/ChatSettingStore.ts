import { action, observable } from 'mobx';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { FriendApi } from '../../../im/FriendApi';
import { isOwner } from '../../../im/groupRoles';
import type { MemberInfo } from '../../../im/messages';
import { presentMembers } from '../../../im/people';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { DISSOLVED, storedConversation } from '../../../im/storedConversation';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { ChatEvents } from '../../../stores/chatEvents';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { IMStore } from '../../../stores/IMStore';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { GroupNoticeApi } from '../GroupNoticeApi';
import { announce } from './announce';
import { fetchGroup, refreshGroup } from './fetchGroup';
import { groupAction, refuse } from './groupAction';
import { handOver } from './handOver';

export class ChatSettingStore {
  @observable accessor topConversation: boolean;
  @observable accessor isRenaming = false;

  constructor(private readonly session: ChatSessionStore) {
    this.topConversation = this.isAmong(IMStore.conversationTopIdArr);
  }

  private isAmong = (pinned: { conversationId: string }[]) => pinned.some(({ conversationId }) => conversationId === this.session.id);

  /** The conversation may have been pinned on another phone since the list of chats was loaded. */
  initData = async () => {
    const pinned = await FriendApi.getTopConversationList().catch(() => undefined);
    if (pinned) this.setTop(this.isAmong(pinned));
  };

  onSettingTopConversation = groupAction(async (value: boolean) => {
    const { id, conversation } = this.session;
    await (value ? FriendApi.setTopConversation(id) : FriendApi.cancelTopConversation(id));
    this.setTop(value);
    conversation.tellOwnDevices();
  });

  onSettingMuted = groupAction(async (value: boolean) => {
    const { conversation } = this.session;
    await (value ? conversation.mute() : conversation.unmute());
    this.session.refresh();
    conversation.tellOwnDevices();
    await ChatLocalDb.insertConversations([conversation]);
  });

  onChangeGroupName = groupAction(async (name: string) => {
    await ConversationUtils.setConversationName(this.session.conversation, name);
    const group = await fetchGroup(this.session);
    if (group.name !== name) return refuse('群聊名称没有保存');
    announce(group.id, `${userInfo!.name} 将群聊名称修改为"${name}"`);
  });

  handleRemoveFriend = (members: MemberInfo[]) => {
    const names = members.map(({ name }) => name).join(',');
    ModalAlert({
      title: '移除成员',
      content: `${names}将无法收到该群聊的消息，确定继续？`,
      onPress: () => void this.removeMembers(members, names).then(() => refreshGroup(this.session)),
    });
  };

  private removeMembers = groupAction(async (members: MemberInfo[], names: string) => {
    const group = this.session.conversation;
    await group.remove(members.map(({ id }) => id));
    if (!group.isNamed) await ConversationUtils.setConversationDefaultName(group);
    announce(group.id, `${names} 被移除群聊`);
  });

  /** Leaves the group. An owner must transfer it first, unless nobody else is left: then it is dissolved. */
  onQuitGroup = groupAction(async () => {
    const group = await fetchGroup(this.session);
    if (isOwner(group)) {
      const { userId } = userInfo!;
      const heir = presentMembers(group).find(({ id }) => id !== userId);
      if (!heir) return this.onDeleteGroup();
      await handOver(group, heir.id);
      await fetchGroup(this.session);
    }
    await group.quit();
    this.session.isMember = false;
    announce(group.id, `${userInfo!.name} 已退出群聊`);
    await this.leave(group);
  });

  onDeleteGroup = groupAction(async () => {
    const group = this.session.conversation;
    await GroupNoticeApi.delGroupNotice(group.id);
    // Afterwards nobody could be told any more.
    await FriendApi.sendGroupNotice(group.id, DISSOLVED).catch(() => {});
    await storedConversation(group.id).destroy();
    await this.leave(group);
  });

  private async leave(group: Conversation) {
    await ChatLocalDb.deleteConversation(group);
    this.session.leaveForList();
  }

  clearHistoryMessage = () =>
    attempt('清空中', async () => {
      const { conversation } = this.session;
      await ChatLocalDb.deleteAllMessages(conversation);
      await ChatLocalDb.insertConversationClearAt(conversation);
      emitAppEvent(ChatEvents.ClearHistoryMessage, conversation.id);
    });

  @action.bound setRenaming(value: boolean) {
    this.isRenaming = value;
  }

  @action private setTop(value: boolean) {
    this.topConversation = value;
  }
}
