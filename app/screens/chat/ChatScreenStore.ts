import { leancloud, type NormalisedMessage } from '@velku/im';
import { action, observable, reaction } from 'mobx';
import { AppState, DeviceEventEmitter } from 'react-native';
import { ConversationUtils } from '../../im/ConversationUtils';
import type { ScreenProperties } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import { ChatEvents, refreshChatHome } from '../../stores/chatEvents';
import { ChatSessionStore } from '../../stores/ChatSessionStore';
import { ChatMedia } from './ChatMedia';
import { ChatPlayback } from './ChatPlayback';
import { ChatRecording } from './ChatRecording';
import { MessageActions } from './MessageActions';
import type { ChatViewHandle } from './view/types';

export interface ChatParams {
  title: string;
  /** Messages are being chosen. */
  multipleSelect?: boolean;
  closeMultipleSelect?: () => void;
}

const { EventType } = leancloud;

type Stop = () => void;

export class ChatScreenStore {
  /** What the picture viewer shows, and what the video player plays. */
  @observable accessor preImage: string | undefined;
  @observable accessor preVideo: string | undefined;
  currentImageViewerIndex = 0;
  chat: ChatViewHandle | undefined;

  recording = new ChatRecording();
  playback = new ChatPlayback();
  media = new ChatMedia((kind, content) => this.chat!._sendMessage(kind, content));
  actions = new MessageActions(this);

  private stops: Stop[] = [];
  private unfollow: Stop = () => {};

  constructor(private navigation: ScreenProperties<ChatParams>['navigation']) {}

  onChatRef = (chat: ChatViewHandle | null) => {
    if (chat) this.chat = chat;
  };

  start() {
    this.navigation.setParams({ closeMultipleSelect: this.closeMultipleSelect });
    const cleared = DeviceEventEmitter.addListener(ChatEvents.ClearHistoryMessage, ChatSessionStore.clear);
    const returned = AppState.addEventListener('change', ChatSessionStore.markRead);
    const client = velkuIM.IMClient;
    client?.on(EventType.MESSAGE_UPDATE, this.modifyNotification);
    client?.on(EventType.DISCONNECT, ChatSessionStore.linkDropped);
    client?.on(EventType.RECONNECT, this.catchUp);
    this.stops = [
      // A screen that opens another chat comes back to this one.
      reaction(() => ChatSessionStore.conversation?.id, this.follow, { fireImmediately: true }),
      reaction(this.nameOfChat, (title) => this.navigation.setParams({ title })),
      this.navigation.addListener('focus', this.willFocus),
      () => cleared.remove(),
      () => returned.remove(),
      () => client?.off(EventType.MESSAGE_UPDATE, this.modifyNotification),
      () => client?.off(EventType.DISCONNECT, ChatSessionStore.linkDropped),
      () => client?.off(EventType.RECONNECT, this.catchUp),
    ];
  }

  stop() {
    ChatSessionStore.clear();
    this.playback.releaseSound();
    this.actions.removeToast();
    this.unfollow();
    for (const stop of this.stops) stop();
    refreshChatHome();
  }

  private follow = () => {
    this.unfollow();
    const conversation = ChatSessionStore.conversation;
    if (!conversation) return;
    const handlers = [
      [EventType.MESSAGE, ChatSessionStore.receiveMessage],
      [EventType.MESSAGE_RECALL, ChatSessionStore.receiveMessage],
      [EventType.LAST_READ_AT_UPDATE, ChatSessionStore.refresh],
      // Muting everybody, new managers, another name.
      [EventType.INFO_UPDATED, ChatSessionStore.refresh],
    ] as const;
    for (const [event, handler] of handlers) conversation.on(event, handler);
    this.unfollow = () => handlers.forEach(([event, handler]) => conversation.off(event, handler));
    ChatSessionStore.updateLastReadAt().catch(() => {});
    ChatSessionStore.initMsgData().catch((error) => console.log('[chat]', error));
  };

  /** What was said while the link was down comes in by itself. */
  private catchUp = () => {
    // The link can have dropped before this screen listened.
    ChatSessionStore.linkDropped();
    void ChatSessionStore.syncMessages();
  };

  /** Somebody may rename the group while it is open. */
  private nameOfChat = () => ConversationUtils.getConversationName(ChatSessionStore.conversation!);

  willFocus = async () => {
    const { id } = ChatSessionStore.conversation!;
    const conversation = await ConversationUtils.getConversationById(id).catch(() => null);
    if (conversation === null || id !== ChatSessionStore.conversation!.id) return;
    if (!conversation?.members.includes(userInfo!.userId)) return this.navigation.popToTop();
    ChatSessionStore.setConversation(conversation);
  };

  /** A notice of the group was rewritten or withdrawn. */
  modifyNotification = (message: NormalisedMessage) => {
    if (message.type !== leancloud.MsgType.NOTIFICATION) return;
    if (!ChatSessionStore.msg.some(({ id }) => id === message.id)) return;
    if (message.isActive) ChatSessionStore.show([message]);
    else ChatSessionStore.hide(message.id);
  };

  closeMultipleSelect = () => {
    this.navigation.setParams({ multipleSelect: false });
    this.chat?._closeMultipleSelect();
  };

  startMultipleSelect = () => this.navigation.setParams({ multipleSelect: true });

  onInputAt = () => {
    const { memberInfo, members } = ChatSessionStore.conversation!;
    navigate('SelectMentionFriendScreen', {
      // The entries of people who left stay behind.
      memberInfo: memberInfo?.filter(({ id }) => members.includes(id)),
      callback: (name: string) => this.chat?._onMention(name),
    });
  };

  pressAvatar = (_isOwn: boolean, memberId: string) => {
    const member = ChatSessionStore.conversation!.memberInfo?.find(({ id }) => id === memberId);
    if (member) navigate('MemberInfoScreen', { chatTab: true, member });
  };

  @action.bound previewImage(url?: string) {
    this.currentImageViewerIndex = ChatSessionStore.imageMessagesUrl.findIndex((entry) => entry.url === url);
    this.preImage = url;
  }

  @action.bound previewVideo(url?: string) {
    this.preVideo = url;
  }
}
