import { action, observable } from 'mobx';
import { MsgType } from '../im/constants';
import { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import IMConnectionMonitor from '../im/IMConnectionMonitor';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { meetMember } from '../im/people';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { bubbleOf, type ChatBubble, keyOf, place, renamed, takeOut } from './chatBubbles';
import { type GalleryEntry, galleryEntry } from './gallery';
import { newestMessages } from './newestMessages';

const PAGE = 15;
const RETRY = 1000;
const TRIES = 3;

const isInverted = (conversation: Conversation) => Boolean(conversation.get('isInverted'));

/** The gap of a chat that has just been opened: its conversation was fetched a moment ago. */
const NEW = {};

/** The newest stored messages of a conversation. */
export const storedMessages = (conversation: { id: string }) => ChatLocalDb.selectMessages({ conversation, limit: PAGE });

/** The messages that an open chat shows. There are never any missing between them. */
export class ChatMessages {
  @observable.ref accessor conversation: Conversation;
  /** The oldest first. Each change creates a new list, in which only the changed bubbles are new objects. */
  @observable.ref accessor msg: readonly ChatBubble[] = [];
  /** True if there are more messages than fit on the screen. The list then starts at its end. */
  @observable accessor inverted: boolean;
  imageMessagesUrl: GalleryEntry[] = [];

  /** Replaced each time the chat is cleared, which ends all work begun before. */
  private round = {};
  /** The time up to which the chat has all messages since the first one shown. */
  private completeAt = 0;
  /** Set while newer messages may be missing. */
  private gap: object | undefined = NEW;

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

  /** Updates the conversation's fields with what the SDK has heard since. */
  refresh = () => this.setConversation(new Conversation(this.conversation.conversation));

  updateConversation = async () => {
    const found = await ConversationUtils.getConversationById(this.conversation.id);
    if (found) this.setConversation(found);
  };

  /** Shows the stored messages at once, then fetches newer ones. */
  async initMsgData(stored = storedMessages(this.conversation)) {
    this.clear();
    const { round } = this;
    const rows = await stored;
    if (round !== this.round) return;
    this.show(rows);
    await this.syncMessages();
  }

  /** Fetches the messages that are newer than those shown. If there are too many, the chat starts again with the newest ones. */
  syncMessages = async (tries = TRIES): Promise<void> => {
    const { round } = this;
    try {
      await this.closeGap();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY));
      // If the link is down, this runs again when it is back.
      if (round === this.round && tries > 1 && !IMConnectionMonitor.checkConnection()) return this.syncMessages(tries - 1);
    }
    if (round === this.round) void this.getHistoryMessages();
  };

  private async closeGap() {
    const { round, gap } = this;
    // Messages may have come while nobody listened, so the service is asked.
    if (gap && gap !== NEW) await this.updateConversation();
    // Includes what the SDK has heard since the conversation was fetched.
    this.refresh();
    const since = this.completeAt || this.scrolledTo;
    const rows = await newestMessages(this.conversation, since);
    if (round !== this.round) return;
    const [oldest] = rows;
    if (oldest?.timestamp > since) this.forgetBefore(oldest.timestamp);
    this.show(rows);
    await this.showMissed();
    if (gap === this.gap && !IMConnectionMonitor.checkConnection()) this.gap = undefined;
    this.noteComplete();
  }

  /** The time of the oldest message shown, if the reader has scrolled back already: their place must not vanish under them. */
  private get scrolledTo() {
    return this.msg.length > PAGE ? this.firstTime : 0;
  }

  private get firstTime() {
    return Number(this.msg.find(({ sendStatus }) => sendStatus > 0)?.time ?? 0);
  }

  /** Whoever scrolls back while the link is down sees what the phone has. This adds what it lacked in between. */
  private async showMissed() {
    const { round, conversation } = this;
    const first = this.msg.find(({ sendStatus }) => sendStatus > 0);
    if (!first) return;
    const rows = await ChatLocalDb.loadWholePage({ conversation, from: { timestamp: Number(first.time), id: first.id } });
    const shown = new Set(this.msg.map(({ id }) => id));
    const missed = rows.filter(({ id }) => !shown.has(id));
    if (missed.length && round === this.round) this.show(missed);
  }

  @action private forgetBefore(start: number) {
    this.msg = this.msg.filter(({ time }) => Number(time) >= start);
  }

  /** Marks a gap: from now on a new message doesn't mean that all earlier ones are there. */
  linkDropped = () => {
    this.gap = {};
  };

  protected noteComplete() {
    if (!this.gap) this.completeAt = Number(this.msg.findLast(({ sendStatus }) => sendStatus > 0)?.time ?? 0);
  }

  /** Downloads the whole history in the background, until it is complete or the chat is left. */
  private async getHistoryMessages() {
    const { round, conversation } = this;
    try {
      await ChatLocalDb.syncMessages(conversation, () => round === this.round);
    } catch {
      // The link is down. The next time continues from here.
    }
    if (round !== this.round) return;
    await this.showArrived();
    await this.getImageVideo();
  }

  /** A message that seemed to have failed may have arrived after all, further up than the messages just read. Its bubble is updated. */
  private async showArrived() {
    const { round } = this;
    const waiting = this.msg.filter(({ sendStatus }) => sendStatus <= 0).map(({ id }) => id);
    const arrived = waiting.length ? await ChatLocalDb.selectArrived(waiting) : [];
    if (round === this.round) arrived.forEach(this.showWithinReach);
  }

  /**
   * Shows a message unless it is older than all others shown. Such a message will come with those around it; alone it would leave a gap.
   */
  showWithinReach = (message: NormalisedMessage | MessageRow) => {
    if (Number(message.timestamp) >= this.firstTime) this.show([message]);
    else this.hide(message.localId ?? message.id);
  };

  /** Shows the previous page of messages. */
  loadMoreMessage = async () => {
    const { conversation } = this;
    const [first] = this.msg;
    const isFirst = () => this.msg[0] && keyOf(this.msg[0]) === keyOf(first);
    let before = first && { timestamp: Number(first.time), id: first.id };
    // A page can consist entirely of messages that chats don't show.
    for (let isFull = Boolean(first); isFull && isFirst();) {
      const rows = await ChatLocalDb.loadMessages({ conversation, before, limit: PAGE });
      // The chat may have started again with newer messages.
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

  /** Shows messages at their places, or updates them if they are shown already. */
  show(messages: (NormalisedMessage | MessageRow)[]) {
    this.change((bubbles) => {
      for (const message of messages) {
        const bubble = bubbleOf(message, this.conversation);
        if (bubble) place(bubbles, bubble);
        else takeOut(bubbles, message.id);
      }
    });
    for (const id of new Set(messages.map(({ from }) => from))) void meetMember(this.conversation, id);
  }

  /** Somebody has another name, or the user calls them otherwise. */
  @action.bound protected renameSenders() {
    this.msg = this.msg.map((bubble) => renamed(bubble, this.conversation));
  }

  hide = (id: string) => this.change((bubbles) => takeOut(bubbles, id));

  @action.bound clear() {
    this.round = {};
    this.completeAt = 0;
    this.gap = NEW;
    this.msg = [];
    this.imageMessagesUrl = [];
  }
}
