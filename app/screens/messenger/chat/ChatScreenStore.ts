import { action, observable, reaction } from 'mobx';
import { SYSTEM_MEMBER } from '../../../im/constants';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { memberOf, presentMembers } from '../../../im/people';
import type { ScreenProperties } from '../../../navigation/BaseScreen';
import { goBack, navigate } from '../../../navigation/NavigationService';
import { refreshChatHome } from '../../../stores/chatEvents';
import type { ChatSessionParams, ChatSessionStore } from '../../../stores/ChatSessionStore';
import { ChatMedia } from './ChatMedia';
import { ChatPlayback } from './ChatPlayback';
import { ChatRecording } from './ChatRecording';
import { MessageActions } from './MessageActions';
import type { ChatViewHandle } from './view/types';

export interface ChatParams extends ChatSessionParams {
  title: string;
  /** Messages are being chosen. */
  multipleSelect?: boolean;
  closeMultipleSelect?: () => void;
}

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

  private stops: (() => void)[] = [];
  /** Whoever opens a chat has just fetched its conversation. */
  private isFetched = true;

  constructor(
    private navigation: ScreenProperties<ChatParams>['navigation'],
    readonly session: ChatSessionStore,
  ) {}

  onChatRef = (chat: ChatViewHandle | null) => {
    if (chat) this.chat = chat;
  };

  start() {
    // If this screen has replaced another chat, the route still has that chat's selection.
    this.navigation.setParams({ multipleSelect: false, closeMultipleSelect: this.closeMultipleSelect });
    this.session.enter();
    this.stops = [
      // Somebody may rename the group while it is open.
      reaction(
        () => this.session.title,
        (title) => this.navigation.setParams({ title }),
      ),
      this.navigation.addListener('focus', this.willFocus),
    ];
  }

  stop() {
    this.session.leave();
    this.playback.releaseSound();
    for (const stop of this.stops) stop();
    refreshChatHome();
  }

  willFocus = async () => {
    const { session } = this;
    if (session.isDeleted) return this.leave();
    session.markRead();
    if (this.isFetched) return void (this.isFetched = false);
    const conversation = await ConversationUtils.getConversationById(session.id).catch(() => null);
    if (conversation === null) return;
    if (conversation?.members.includes(userInfo!.userId)) session.setConversation(conversation);
    // If another screen is in front by now, this runs again on return. A chat that ended with a friendship stays, with what was written there.
    else if (session.conversation.isGroup && this.navigation.isFocused()) {
      session.tellRemoved(!conversation);
      this.leave();
    }
  };

  /** Closes the chat. If it was opened above another screen, there is no conversation list to return to. */
  private leave() {
    if (this.navigation.getState().index) this.navigation.popToTop();
    else goBack();
  }

  closeMultipleSelect = () => {
    this.navigation.setParams({ multipleSelect: false });
    this.chat?._closeMultipleSelect();
  };

  startMultipleSelect = () => this.navigation.setParams({ multipleSelect: true });

  onInputAt = () => {
    navigate('SelectMentionFriendScreen', {
      memberInfo: presentMembers(this.session.conversation),
      callback: (name: string) => this.chat?._onMention(name),
    });
  };

  pressAvatar = (_isOwn: boolean, memberId: string) => {
    if (memberId === SYSTEM_MEMBER) return;
    navigate('MemberInfoScreen', { chatTab: true, member: memberOf(this.session.conversation, memberId) });
  };

  @action.bound previewImage(url?: string) {
    this.currentImageViewerIndex = this.session.imageMessagesUrl.findIndex((entry) => entry.url === url);
    this.preImage = url;
  }

  @action.bound previewVideo(url?: string) {
    this.preVideo = url;
  }
}
