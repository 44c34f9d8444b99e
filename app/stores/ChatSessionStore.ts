import { computed, reaction } from 'mobx';
import { AppState } from 'react-native';
import { EventType, MsgType, SendStatus } from '../im/constants';
import { ConversationUtils } from '../im/ConversationUtils';
import { isManager } from '../im/groupRoles';
import { follow } from '../im/Listeners';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { knownPeople } from '../im/people';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { currentRoute, goHome } from '../navigation/NavigationService';
import { onAppEvent } from '../services/notices/appEvents';
import { notice } from '../services/notices/notice';
import type { ChatBubble } from './chatBubbles';
import { ChatEvents, refreshChatHome } from './chatEvents';
import { ChatMessages } from './ChatMessages';
import { chatSessions } from './chatSessions';
import { draftOf, keepDraft } from './drafts';
import { galleryEntry, isGalleryType } from './gallery';
import { outgoing } from './OutgoingMessages';

/** The parameters of all screens that belong to an open chat. */
export interface ChatSessionParams {
  session: ChatSessionStore;
}

/** An open chat. It starts with the tap that opens it, and ends when the last of its chat screens is closed. */
export class ChatSessionStore extends ChatMessages {
  readonly id = this.conversation.id;
  private screens = 0;
  /** False once the user has left the group, or was told of having been removed. */
  isMember = true;
  /** True once the user has removed the friend: nothing is left to show. */
  isDeleted = false;
  private stops?: (() => void)[];

  /** True if only managers may write and the user isn't one. */
  @computed get isSilenced() {
    return Boolean(this.conversation.isMutedAll && !isManager(this.conversation));
  }

  @computed get title() {
    return ConversationUtils.getConversationName(this.conversation);
  }

  /** Starts the chat. The caller may already be reading its stored messages. */
  start(stored?: Promise<MessageRow[]>) {
    if (this.stops) return;
    chatSessions.set(this.id, this);
    this.stops = this.followAll();
    this.updateLastReadAt().catch(() => {});
    this.initMsgData(stored).catch((error) => console.log('[chat]', error));
  }

  private followAll() {
    const returned = AppState.addEventListener('change', this.markRead);
    return [
      follow(this.conversation, {
        [EventType.MESSAGE]: this.receiveMessage,
        [EventType.MESSAGE_RECALL]: this.receiveMessage,
        [EventType.LAST_READ_AT_UPDATE]: this.refresh,
        // Muting, managers or the name have changed.
        [EventType.INFO_UPDATED]: this.refresh,
      }),
      follow(velkuIM.IMClient, {
        [EventType.MESSAGE_UPDATE]: this.modifyNotification,
        [EventType.DISCONNECT]: this.linkDropped,
        [EventType.RECONNECT]: this.catchUp,
      }),
      reaction(() => [globalThis.remarksList, knownPeople()], this.renameSenders),
      onAppEvent(ChatEvents.ClearHistoryMessage, (id) => id === this.id && this.clear()),
      () => returned.remove(),
    ];
  }

  /** Called when a chat screen opens. */
  enter() {
    this.screens += 1;
    this.start();
  }

  leave() {
    this.screens -= 1;
    this.endUnseen();
  }

  /** Ends the chat if no screen shows it. */
  endUnseen() {
    if (this.screens) return;
    this.stops?.forEach((stop) => stop());
    this.stops = undefined;
    chatSessions.delete(this.id);
    this.clear();
  }

  /** Whether the screen in front is the chat or was opened from it. */
  get isInFront() {
    return (currentRoute()?.params as Partial<ChatSessionParams> | undefined)?.session === this;
  }

  /** Closes the chat when the conversation has ended or the user was removed. If another screen is in front, nothing changes. */
  leaveForList = () => {
    if (this.isInFront) goHome('ChatHomeScreen');
  };

  /** Tells the user once why they are no longer in the group. */
  tellRemoved(isDissolved = false) {
    if (this.isMember) notice.text(isDissolved ? '该群聊已解散' : `你已被移出群聊“${this.title}”`);
    this.isMember = false;
    ChatLocalDb.deleteConversation(this.conversation).then(refreshChatHome, () => {});
  }

  get draft() {
    return draftOf(this.id);
  }

  keepDraft = (text: string) => keepDraft(this.id, text);

  async updateLastReadAt() {
    await this.conversation.fetchReceiptTimestamps();
    this.refresh();
  }

  /** Fetches the messages that came while the link was down: nothing else tells of them, so they are marked as read here. */
  private catchUp = () => {
    // The link may have dropped before the listeners were added.
    this.linkDropped();
    void this.syncMessages().then(this.markRead);
  };

  sendMessage = (kind: string, content: any, inverted: boolean) => outgoing().send(this, kind, content, inverted);

  /** Sends a failed message again. If it is refused, the user has already been told. */
  resendMessage = (bubble: ChatBubble) =>
    outgoing()
      .resend(this, bubble)
      .catch(() => {});

  /** Marks the chat as read, but only while the user is looking at it. */
  markRead = () => {
    if (AppState.currentState === 'active' && this.isInFront) this.conversation.read().catch(() => {});
  };

  receiveMessage = async (message: NormalisedMessage) => {
    this.showWithinReach(message);
    this.noteComplete();
    if (isGalleryType(message.type)) this.imageMessagesUrl.push(galleryEntry(message));
    this.markRead();
    await ChatLocalDb.insertMessage({ ...message });
    if (message.type === MsgType.RECALL) await this.getImageVideo();
  };

  /** Replaces the user's own message with a line that says it was recalled, on the screen and in the store. */
  async recalled(id: string, timestamp: number) {
    const line = { id, timestamp, cid: this.id, from: userInfo!.userId, type: MsgType.RECALL, status: SendStatus.sendSuccess };
    const message = { ...line, updatedAt: Date.now() } as MessageRow;
    this.showWithinReach(message);
    await ChatLocalDb.insertMessage({ ...message });
    await this.getImageVideo();
  }

  /** Updates a group notice that was edited or withdrawn. */
  private modifyNotification = (message: NormalisedMessage) => {
    if (message.type === MsgType.NOTIFICATION && this.msg.some(({ id }) => id === message.id)) this.show([message]);
  };
}
