import { leancloud, type NormalisedMessage } from '@velku/im';
import { computed } from 'mobx';
import { AppState } from 'react-native';
import type { EventName } from '../im/constants';
import { ConversationUtils } from '../im/ConversationUtils';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { currentRoute, goHome } from '../navigation/NavigationService';
import { onAppEvent } from '../services/appEvents';
import type { ChatBubble } from './chatBubbles';
import { ChatEvents } from './chatEvents';
import { ChatMessages } from './ChatMessages';
import { draftOf, keepDraft } from './drafts';
import { galleryEntry, isGalleryType } from './gallery';
import { chatSessions } from './chatSessions';
import { outgoing } from './OutgoingMessages';

const { EventType, MsgType, SendStatus } = leancloud;

/** What the screens of an open chat are given: they go on with it whatever else opens. */
export interface ChatSessionParams {
  session: ChatSessionStore;
}

/** One open conversation. It begins at the tap that opens it and ends with the last of its chat screens. */
export class ChatSessionStore extends ChatMessages {
  readonly id = this.conversation.id;
  private screens = 0;
  private stops?: (() => void)[];

  /** Only the managers may speak, and the user is none. */
  @computed get isSilenced() {
    const { isMutedAll, managers } = this.conversation;
    return Boolean(isMutedAll && !managers?.includes(userInfo!.userId));
  }

  @computed get title() {
    return ConversationUtils.getConversationName(this.conversation);
  }

  /** Messages that are being read for it already are shown first. */
  start(stored?: Promise<MessageRow[]>) {
    if (this.stops) return;
    chatSessions.set(this.id, this);
    this.stops = [...this.followConversation(), ...this.followClient()];
    this.updateLastReadAt().catch(() => {});
    this.initMsgData(stored).catch((error) => console.log('[chat]', error));
  }

  private followConversation() {
    const { conversation } = this;
    const handlers = [
      [EventType.MESSAGE, this.receiveMessage],
      [EventType.MESSAGE_RECALL, this.receiveMessage],
      [EventType.LAST_READ_AT_UPDATE, this.refresh],
      // Muting everybody, new managers, another name.
      [EventType.INFO_UPDATED, this.refresh],
    ] as const;
    return handlers.map(([event, handler]) => {
      conversation.on(event, handler);
      return () => conversation.off(event, handler);
    });
  }

  private followClient() {
    const client = velkuIM.IMClient;
    const handlers: [EventName, (...payload: any[]) => void][] = [
      [EventType.MESSAGE_UPDATE, this.modifyNotification],
      [EventType.DISCONNECT, this.linkDropped],
      [EventType.RECONNECT, this.catchUp],
    ];
    const returned = AppState.addEventListener('change', this.markRead);
    return [
      onAppEvent(ChatEvents.ClearHistoryMessage, (id) => id === this.id && this.clear()),
      () => returned.remove(),
      ...handlers.map(([event, handler]) => {
        client?.on(event, handler);
        return () => client?.off(event, handler);
      }),
    ];
  }

  /** A chat screen shows it from now on. */
  enter() {
    this.screens += 1;
    this.start();
  }

  leave() {
    this.screens -= 1;
    this.endUnseen();
  }

  /** Unless a chat screen shows it. */
  endUnseen() {
    if (this.screens) return;
    this.stops?.forEach((stop) => stop());
    this.stops = undefined;
    chatSessions.delete(this.id);
    this.clear();
  }

  /** Whether the user looks at the chat, or at what was opened from it. */
  get isInFront() {
    return (currentRoute()?.params as Partial<ChatSessionParams> | undefined)?.session === this;
  }

  /** For a conversation that is no more, or no more the user's. Whoever is elsewhere by now stays there. */
  leaveForList = () => {
    if (this.isInFront) goHome('ChatHomeScreen');
  };

  get draft() {
    return draftOf(this.id);
  }

  keepDraft = (text: string) => keepDraft(this.id, text);

  async updateLastReadAt() {
    await this.conversation.fetchReceiptTimestamps();
    this.refresh();
  }

  /** What was said while the link was down comes in by itself. */
  private catchUp = () => {
    // The link can have dropped before anybody listened.
    this.linkDropped();
    void this.syncMessages();
  };

  sendMessage = (kind: string, content: any, inverted: boolean) => outgoing.send(this, kind, content, inverted);

  /** Sends a message again that could not be sent. Where that is refused, the user has been told. */
  resendMessage = (bubble: ChatBubble) => outgoing.resend(this, bubble).catch(() => {});

  /** What comes in while the user looks at something else stays unread until they are back. */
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

  /** A message of one's own becomes a line that says so, here and in what is stored. */
  async recalled(id: string, timestamp: number) {
    const line = { id, timestamp, cid: this.id, from: userInfo!.userId, type: MsgType.RECALL, status: SendStatus.sendSuccess };
    const message = { ...line, updatedAt: Date.now() } as MessageRow;
    this.showWithinReach(message);
    await ChatLocalDb.insertMessage({ ...message });
    await this.getImageVideo();
  }

  /** A notice of the group was rewritten or withdrawn. */
  private modifyNotification = (message: NormalisedMessage) => {
    if (message.type === MsgType.NOTIFICATION && this.msg.some(({ id }) => id === message.id)) this.show([message]);
  };
}
