import type { MsgType as BubbleKind } from '../im/chatModel';
import { getType } from '../im/chatModel';
import { MsgType, PATIENCE, SendStatus } from '../im/constants';
import { Conversation } from '../im/Conversation';
import type { Span } from '../im/deliver';
import { gathered } from '../im/gathered';
import { requireNetwork } from '../im/IMConnectionMonitor';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { presentMembers } from '../im/people';
import { isSilent } from '../im/silence';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { userDatabase } from '../im/store/userDatabase';
import { outbox } from '../native/outbox';
import { dropRecording } from '../native/recordings';
import { storageIsFull } from '../native/unstored';
import { videoPoster } from '../native/videoPoster';
import { notice } from '../services/notices/notice';
import { currentLogin, perLogin } from '../services/session/login';
import { schoolNow } from '../services/utils/schoolTime';
import type { ChatBubble } from './chatBubbles';
import { refreshChatHome } from './chatEvents';
import { chatSessions } from './chatSessions';
import type { ChatSessionStore } from './ChatSessionStore';
import { galleryEntry, isGalleryType } from './gallery';
import { mentionedIn } from './mentions';
import { showAgain } from './showAgain';

const NOT_FOUND = 'CONVERSATION_NOT_FOUND';

/** Unique, also among the user's other phones. It begins with the service's time. */
const newId = () => `${schoolNow()}${Math.random().toFixed(9).slice(2)}`;

/** Clocks can differ by this much, and a large file can be under way this long after its message was last marked. */
const SLACK = 60_000;
const LONGEST_UPLOAD = 30 * 60_000;

/** When a message may have arrived whose confirmation was lost. */
const triedIn = ({ id, timestamp }: MessageRow) => ({
  startTime: new Date(Number(id.slice(0, 13)) - SLACK),
  endTime: new Date(timestamp + LONGEST_UPLOAD),
});

/** What was under way long ago is not sent by itself any more. */
const isLongAgo = ({ updatedAt }: MessageRow) => updatedAt < Date.now() - PATIENCE;

/** Converts a message's content to the fields of its row. */
function fieldsOf(type: number, content: any): Partial<MessageRow> {
  if (type === MsgType.TEXT) return { text: content };
  const { uri, name, size, width, height, length, poster } = content;
  const url = uri.startsWith('/') ? `file://${uri}` : uri;
  return { url, size, width, height, length, poster, fileName: type === MsgType.FILE ? name : undefined };
}

/** Converts a row back to the content, to send the message again. */
function contentOf({ type, text, url, fileName, size, width, height, length, poster }: MessageRow) {
  return type === MsgType.TEXT ? text : { uri: url, name: fileName, size, width, height, length, poster };
}

/** Undefined for a damaged text: it costs nothing but itself. */
function readRow(text: string): MessageRow | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Sends messages. Each is stored first, so that none is lost when the app ends or the chat is left. */
export class OutgoingMessages {
  private login = currentLogin();
  private underWay = new Set<string>();
  private resumed = Promise.resolve();
  private posters: Promise<unknown> = Promise.resolve();
  /** The outbox is read once. What is put into it later lies in the phone's store, too, and may have been deleted there since. */
  private isRestored = false;

  /** Sends the messages that were being sent when the app ended. New ones wait until that is done. */
  resume() {
    this.resumed = this.resumed.then(() => this.sendOn()).catch(() => {});
  }

  /** Stores messages that the app had no time to store before it ended. */
  private async restore() {
    if (this.isRestored) return;
    for (const id of outbox.ids().filter((id) => !this.underWay.has(id))) {
      const row = readRow(outbox.get(id));
      if (row && row.from !== userInfo!.userId) continue;
      if (row) await this.store(isLongAgo(row) ? { ...row, status: SendStatus.sendFail } : row);
      else outbox.remove(id);
    }
    this.isRestored = true;
  }

  /** The outbox keeps a message until it lies in the phone's file or is sent. */
  private async store(row: MessageRow) {
    await ChatLocalDb.insertMessage({ ...row });
    if (!userDatabase().isInMemory) outbox.remove(row.id);
  }

  private async sendOn() {
    await this.restore().catch(() => {});
    const rows = (await ChatLocalDb.selectUnsent()).filter(({ id }) => !this.underWay.has(id));
    for (const cid of new Set(rows.map((row) => row.cid))) {
      const conversation = await velkuIM.IMClient!.getConversation(cid, true);
      const own = conversation ? rows.filter((row) => row.cid === cid) : [];
      for (const row of own) {
        if (isLongAgo(row)) await this.mark(row, conversation!, SendStatus.sendFail);
        else void this.post(row, conversation!, { turn: Promise.resolve(), tried: triedIn(row) });
      }
    }
  }

  /** Fails if the user can't write now. They are told why. */
  private check({ isSilenced }: ChatSessionStore) {
    requireNetwork();
    if (!isSilenced) return;
    notice.fail('全员禁言中');
    throw new Error('全员禁言中');
  }

  /** A text that is refused stays in its field. What was spoken or photographed has no such place: its bubble can be sent again. */
  async send(chat: ChatSessionStore, kind: string, content: any, inverted: boolean) {
    let isRefused = false;
    try {
      this.check(chat);
    } catch (error) {
      if (kind === 'text') throw error;
      isRefused = true;
    }
    const { conversation } = chat;
    const making = kind === 'video' ? videoPoster(content.uri).catch(() => undefined) : undefined;
    // What was chosen after a video stays behind it.
    if (kind !== 'text') await (this.posters = Promise.all([this.posters, making]));
    const poster = await making;
    // A video that this phone can't decode is sent as a file.
    const type = kind === 'video' && !poster ? MsgType.FILE : getType(kind as BubbleKind)!;
    this.saveDirection(chat, inverted);
    const fields = fieldsOf(type, poster ? { ...content, poster: poster.uri } : content);
    const row = { id: newId(), cid: conversation.id, type, from: userInfo!.userId, ...fields } as MessageRow;
    await (isRefused ? this.mark(row, conversation, SendStatus.sendFail) : this.post(row, conversation));
  }

  async resend(chat: ChatSessionStore, { id }: ChatBubble) {
    this.check(chat);
    const row = await ChatLocalDb.getMessageById(id);
    if (row?.status !== SendStatus.sendFail || this.underWay.has(id)) return;
    await this.post(row.toJSON(), chat.conversation, { tried: triedIn(row) });
  }

  /** Saves the direction of the list for the next time that the chat is opened. */
  private saveDirection({ conversation, setInverted }: ChatSessionStore, inverted: boolean) {
    setInverted(inverted);
    if (conversation.get('isInverted') !== inverted) conversation.set('isInverted', inverted).catch(() => {});
  }

  /** Stores and shows a message's new status. */
  private async mark(row: MessageRow, conversation: Conversation, status: string) {
    const chat = chatSessions.get(conversation.id);
    // If the phone's clock is slow, the message would appear above the ones just read.
    const timestamp = Math.max(schoolNow(), Number(chat?.msg.at(-1)?.time ?? 0));
    const marked = { ...row, status, timestamp, updatedAt: Date.now() };
    chat?.showWithinReach(marked);
    // The message is sent even if the phone can't store it.
    try {
      outbox.put(row.id, JSON.stringify(marked));
    } catch {
      storageIsFull();
    }
    await this.store(marked).catch(() => {});
  }

  private async post(
    row: MessageRow,
    conversation: Conversation,
    { turn = this.resumed, tried }: { turn?: Promise<void>; tried?: Span } = {},
  ) {
    this.underWay.add(row.id);
    const stored = this.mark(row, conversation, SendStatus.sending);
    const mentionList = row.type === MsgType.TEXT ? mentionedIn(row.text!, presentMembers(conversation)) : [];
    try {
      await turn;
      const sent = await conversation.appSend({ type: row.type, content: contentOf(row), mentionList, localId: row.id, tried });
      chatSessions.get(conversation.id)?.showWithinReach(sent!);
      void stored.then(() => this.keep(row, sent!, conversation)).catch(() => {});
    } catch (error) {
      await stored;
      if (this.login.isOver) return;
      await this.mark(row, conversation, SendStatus.sendFail);
      if ((error as Error).message !== NOT_FOUND) return;
      if (isSilent(conversation)) return notice.text('该会话长期没有消息，已过期，请重新发起聊天');
      if (!conversation.isGroup) return notice.text('你们已不是好友，消息没有发出');
      await ChatLocalDb.deleteConversation(conversation);
      const chat = chatSessions.get(conversation.id);
      notice.text('该群聊已解散', 2, () => chat?.leaveForList());
    } finally {
      this.underWay.delete(row.id);
    }
  }

  private async keep(row: MessageRow, sent: NormalisedMessage, conversation: Conversation) {
    if (isGalleryType(sent.type)) chatSessions.get(conversation.id)?.imageMessagesUrl.push(galleryEntry(sent));
    await ChatLocalDb.insertMessage({ ...sent });
    outbox.remove(row.id);
    if (row.type === MsgType.AUDIO) dropRecording(row.url!);
    await this.refresh([conversation]);
  }

  private refresh = gathered(async (conversations: Conversation[]) => {
    const unshown = await ChatLocalDb.noteNews(conversations.map(({ conversation }) => new Conversation(conversation)));
    if (unshown.length) for (const conversation of await ChatLocalDb.insertConversations(unshown)) await showAgain(conversation);
    refreshChatHome();
  });
}

/** The messages of the present login. What it was still sending at its end goes on with the person's next one. */
export const outgoing = perLogin(() => new OutgoingMessages());
