import { leancloud, type NormalisedMessage } from '@velku/im';
import { action, computed, observable } from 'mobx';
import { AppState } from 'react-native';
import { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import IMConnectionMonitor from '../im/IMConnectionMonitor';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import type { Sound } from '../native/sound';
import { bubbleOf, keyOf, place, remove, type ChatBubble } from './chatBubbles';
import { galleryEntry, isGalleryType, type GalleryEntry } from './gallery';
import { newestMessages } from './newestMessages';
import { OutgoingMessages } from './OutgoingMessages';

const { MsgType, SendStatus } = leancloud;

const PAGE = 15;
/** The whole history is fetched in the background, a little at a time. */
const SERVICE_PAGE = 20;
const PAUSE = 100;
const RETRY = 1000;
const TRIES = 3;

const pause = (time = PAUSE) => new Promise((resolve) => setTimeout(resolve, time));

/** The conversation that is open, and its messages. */
class ChatSessionStoreClass {
  @observable.ref accessor conversation: Conversation | undefined;
  /** Oldest first. A change makes a new list, in which only what changed is new. */
  @observable.ref accessor msg: readonly ChatBubble[] = [];
  /** There are more messages than the screen holds, so that the list runs from its end. */
  @observable accessor inverted = false;
  /** The voice that was played last. */
  sound: Sound | undefined;
  imageMessagesUrl: GalleryEntry[] = [];

  private outgoing = new OutgoingMessages(this);
  /** Another one each time the chat is cleared: whatever was begun before ends then. */
  private session = {};
  /** Up to then the chat has every message since its first one. */
  private completeAt = 0;
  /** Set while messages may have passed by. */
  private gap: object | undefined = {};

  @action.bound setConversation(conversation: Conversation) {
    this.conversation = conversation;
    this.inverted = Boolean(conversation.get('isInverted'));
  }

  /** Shows what the service has just told about the conversation. */
  refresh = () => {
    if (this.conversation) this.setConversation(new Conversation(this.conversation.conversation));
  };

  async updateLastReadAt() {
    await this.conversation?.fetchReceiptTimestamps();
    this.refresh();
  }

  updateConversation = async () => {
    const found = await ConversationUtils.getConversationById(this.conversation!.id);
    if (found?.id === this.conversation?.id) this.setConversation(found!);
  };

  /** Only the managers may speak, and the user is none. */
  @computed get isSilenced() {
    return Boolean(this.conversation?.isMutedAll && !this.conversation.managers?.includes(userInfo!.userId));
  }

  /** Shows what the phone has at once, and then what the service has beyond it. */
  async initMsgData() {
    this.clear();
    const { session } = this;
    const rows = await ChatLocalDb.selectMessages({ conversation: this.conversation!, limit: PAGE });
    if (session !== this.session) return;
    this.show(rows);
    await this.syncMessages();
  }

  /** Brings the newest messages, back to those that the chat has without a gap. Where that is too far, it begins anew. */
  syncMessages = async (tries = TRIES): Promise<void> => {
    const { session } = this;
    try {
      await this.closeGap();
    } catch {
      await pause(RETRY);
      // A link that is down asks again when it is back.
      if (session === this.session && tries > 1 && !IMConnectionMonitor.checkConnection()) return this.syncMessages(tries - 1);
    }
    if (session === this.session) void this.getHistoryMessages();
  };

  private async closeGap() {
    const { session, gap } = this;
    // Of what was said while nobody listened, only the service knows.
    if (gap) await this.updateConversation();
    // What the service's client has heard since the conversation was fetched counts too.
    this.refresh();
    const rows = await newestMessages(this.conversation!, this.completeAt);
    if (session !== this.session) return;
    const [oldest] = rows;
    if (oldest?.timestamp > this.completeAt) this.forgetBefore(oldest.timestamp);
    this.show(rows);
    if (gap === this.gap && !IMConnectionMonitor.checkConnection()) this.gap = undefined;
    this.noteComplete();
  }

  @action private forgetBefore(start: number) {
    this.msg = this.msg.filter(({ time }) => Number(time) >= start);
  }

  /** What comes in by itself from now on says nothing of what came before it. */
  linkDropped = () => {
    this.gap = {};
  };

  private noteComplete() {
    if (!this.gap) this.completeAt = Number(this.msg.findLast(({ sendStatus }) => sendStatus > 0)?.time ?? 0);
  }

  /** Resolves when the phone has the whole history, or the chat was left. */
  private async getHistoryMessages() {
    const { session } = this;
    const conversation = this.conversation!;
    try {
      while (session === this.session && (await ChatLocalDb.fetchMissing(conversation, SERVICE_PAGE))) await pause();
    } catch {
      // The link is down: the next time goes on from here.
    }
    if (session !== this.session) return;
    await this.showArrived();
    await this.getImageVideo();
  }

  /** What was thought to have failed can have arrived, further up than the messages that were just read. */
  private async showArrived() {
    const { session } = this;
    const waiting = this.msg.filter(({ sendStatus }) => sendStatus <= 0).map(({ id }) => id);
    const arrived = waiting.length ? await ChatLocalDb.selectArrived(waiting) : [];
    if (session === this.session) arrived.forEach(this.showOwn);
  }

  /** A message of the user's own, on its way or arrived. One from above what is shown comes with the messages around it. */
  showOwn = (message: NormalisedMessage | MessageRow) => {
    const first = Number(this.msg.find(({ sendStatus }) => sendStatus > 0)?.time ?? 0);
    if (Number(message.timestamp) >= first) this.show([message]);
    else this.hide(message.localId ?? message.id);
  };

  /** Puts older messages before those that are shown. */
  loadMoreMessage = async () => {
    const conversation = this.conversation!;
    const [first] = this.msg;
    const isFirst = () => this.msg[0] && keyOf(this.msg[0]) === keyOf(first);
    let before = first && { timestamp: Number(first.time), id: first.id };
    // Messages that no chat shows can fill a page.
    for (let isFull = Boolean(first); isFull && isFirst();) {
      const rows = await ChatLocalDb.loadMessages({ conversation, before, limit: PAGE });
      // The chat can have begun anew, further on.
      if (!isFirst()) return;
      this.show(rows);
      before = rows[0];
      isFull = rows.length === PAGE;
    }
  };

  async getImageVideo() {
    const { session } = this;
    const type = [MsgType.IMAGE, MsgType.VIDEO];
    const rows = await ChatLocalDb.getSingleChatHistory({ conversation: this.conversation!, type });
    if (session === this.session) this.imageMessagesUrl = rows.map(galleryEntry);
  }

  @action private change(work: (bubbles: ChatBubble[]) => void) {
    const bubbles = [...this.msg];
    work(bubbles);
    this.msg = bubbles;
  }

  /** Puts messages, or newer copies of them, in their places. */
  show(messages: (NormalisedMessage | MessageRow)[]) {
    this.change((bubbles) => {
      for (const message of messages) {
        const bubble = bubbleOf(message, this.conversation!);
        if (bubble) place(bubbles, bubble);
      }
    });
  }

  /** Takes a message out of the open chat. */
  hide(id: string) {
    const at = this.msg.findLastIndex((bubble) => bubble.id === id);
    if (at >= 0) this.change((bubbles) => remove(bubbles, at));
  }

  @action.bound setInverted(inverted: boolean) {
    this.inverted = inverted;
  }

  sendMessage = (kind: string, content: any, inverted: boolean) => this.outgoing.send(kind, content, inverted);

  resumeSending = () => this.outgoing.resume();

  /** Sends a message again that could not be sent. Where that is refused, the user has been told. */
  resendMessage = (bubble: ChatBubble) => this.outgoing.resend(bubble).catch(() => {});

  /** What comes in while the app is in the background stays unread until the user is back. */
  markRead = () => {
    if (AppState.currentState === 'active') this.conversation?.read().catch(() => {});
  };

  receiveMessage = async (message: NormalisedMessage) => {
    this.show([message]);
    this.noteComplete();
    if (isGalleryType(message.type)) this.imageMessagesUrl.push(galleryEntry(message));
    this.markRead();
    await ChatLocalDb.insertMessage({ ...message });
    if (message.type === MsgType.RECALL) await this.getImageVideo();
  };

  /** A message of one's own becomes a line that says so, here and in what is stored. */
  async recalled(id: string, timestamp: number) {
    const line = {
      id,
      timestamp,
      cid: this.conversation!.id,
      from: userInfo!.userId,
      type: MsgType.RECALL,
      status: SendStatus.sendSuccess,
    };
    const message = { ...line, updatedAt: Date.now() } as MessageRow;
    this.show([message]);
    await ChatLocalDb.insertMessage({ ...message });
    await this.getImageVideo();
  }

  @action.bound clear() {
    this.session = {};
    this.completeAt = 0;
    this.gap = {};
    this.msg = [];
    this.imageMessagesUrl = [];
  }
}

export type ChatSession = ChatSessionStoreClass;

export const ChatSessionStore = new ChatSessionStoreClass();
