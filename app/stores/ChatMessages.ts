import { leancloud, type NormalisedMessage } from '@velku/im';
import { action, observable } from 'mobx';
import { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import IMConnectionMonitor from '../im/IMConnectionMonitor';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { bubbleOf, keyOf, place, takeOut, type ChatBubble } from './chatBubbles';
import { galleryEntry, type GalleryEntry } from './gallery';
import { newestMessages } from './newestMessages';

const { MsgType } = leancloud;

const PAGE = 15;
/** The whole history is fetched in the background, a little at a time. */
const SERVICE_PAGE = 20;
const PAUSE = 100;
const RETRY = 1000;
const TRIES = 3;

const pause = (time = PAUSE) => new Promise((resolve) => setTimeout(resolve, time));

const isInverted = (conversation: Conversation) => Boolean(conversation.get('isInverted'));

/** The newest messages that the phone has of a conversation. */
export const storedMessages = (conversation: { id: string }) => ChatLocalDb.selectMessages({ conversation, limit: PAGE });

/** What a chat shows of its conversation, without a gap. */
export class ChatMessages {
  @observable.ref accessor conversation: Conversation;
  /** Oldest first. A change makes a new list, in which only what changed is new. */
  @observable.ref accessor msg: readonly ChatBubble[] = [];
  /** There are more messages than the screen holds, so that the list runs from its end. */
  @observable accessor inverted: boolean;
  imageMessagesUrl: GalleryEntry[] = [];

  /** Another one each time the chat is cleared: whatever was begun before ends then. */
  private round = {};
  /** Up to then the chat has every message since its first one. */
  private completeAt = 0;
  /** Set while messages may have passed by. */
  private gap: object | undefined = {};

  constructor(conversation: Conversation) {
    this.conversation = conversation;
    this.inverted = isInverted(conversation);
  }

  @action.bound setConversation(conversation: Conversation) {
    this.conversation = conversation;
    this.inverted = isInverted(conversation);
  }

  @action.bound setInverted(inverted: boolean) {
    this.inverted = inverted;
  }

  /** Takes over what the service has told about the conversation since. */
  refresh = () => this.setConversation(new Conversation(this.conversation.conversation));

  updateConversation = async () => {
    const found = await ConversationUtils.getConversationById(this.conversation.id);
    if (found) this.setConversation(found);
  };

  /** Shows what the phone has at once, and then what the service has beyond it. */
  async initMsgData(stored = storedMessages(this.conversation)) {
    this.clear();
    const { round } = this;
    const rows = await stored;
    if (round !== this.round) return;
    this.show(rows);
    await this.syncMessages();
  }

  /** Brings the newest messages, back to those that the chat has without a gap. Where that is too far, it begins anew. */
  syncMessages = async (tries = TRIES): Promise<void> => {
    const { round } = this;
    try {
      await this.closeGap();
    } catch {
      await pause(RETRY);
      // A link that is down asks again when it is back.
      if (round === this.round && tries > 1 && !IMConnectionMonitor.checkConnection()) return this.syncMessages(tries - 1);
    }
    if (round === this.round) void this.getHistoryMessages();
  };

  private async closeGap() {
    const { round, gap } = this;
    // Of what was said while nobody listened, only the service knows.
    if (gap) await this.updateConversation();
    // What the service's client has heard since the conversation was fetched counts too.
    this.refresh();
    const rows = await newestMessages(this.conversation, this.completeAt);
    if (round !== this.round) return;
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

  protected noteComplete() {
    if (!this.gap) this.completeAt = Number(this.msg.findLast(({ sendStatus }) => sendStatus > 0)?.time ?? 0);
  }

  /** Resolves when the phone has the whole history, or the chat was left. */
  private async getHistoryMessages() {
    const { round, conversation } = this;
    try {
      while (round === this.round && (await ChatLocalDb.fetchMissing(conversation, SERVICE_PAGE))) await pause();
    } catch {
      // The link is down: the next time goes on from here.
    }
    if (round !== this.round) return;
    await this.showArrived();
    await this.getImageVideo();
  }

  /** What was thought to have failed can have arrived, further up than the messages that were just read. */
  private async showArrived() {
    const { round } = this;
    const waiting = this.msg.filter(({ sendStatus }) => sendStatus <= 0).map(({ id }) => id);
    const arrived = waiting.length ? await ChatLocalDb.selectArrived(waiting) : [];
    if (round === this.round) arrived.forEach(this.showWithinReach);
  }

  /** One from above what is shown comes with the messages around it: alone it would stand above a gap. */
  showWithinReach = (message: NormalisedMessage | MessageRow) => {
    const first = Number(this.msg.find(({ sendStatus }) => sendStatus > 0)?.time ?? 0);
    if (Number(message.timestamp) >= first) this.show([message]);
    else this.hide(message.localId ?? message.id);
  };

  /** Puts older messages before those that are shown. */
  loadMoreMessage = async () => {
    const { conversation } = this;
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
    const { round } = this;
    const type = [MsgType.IMAGE, MsgType.VIDEO];
    const rows = await ChatLocalDb.getSingleChatHistory({ conversation: this.conversation, type });
    if (round === this.round) this.imageMessagesUrl = rows.map(galleryEntry);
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
        const bubble = bubbleOf(message, this.conversation);
        if (bubble) place(bubbles, bubble);
        else takeOut(bubbles, message.id);
      }
    });
  }

  hide = (id: string) => this.change((bubbles) => takeOut(bubbles, id));

  @action.bound clear() {
    this.round = {};
    this.completeAt = 0;
    this.gap = {};
    this.msg = [];
    this.imageMessagesUrl = [];
  }
}
