import type { Conversation as ServiceConversation, Message } from 'leancloud-realtime/im';
import { Cloud } from 'leancloud-storage/core';
import { type EventName, EventType, type MsgType } from './constants';
import { ConversationFields, type Time } from './ConversationFields';
import { FriendApi } from './FriendApi';
import { inTurn } from './inTurn';
import { type Handler, Listeners } from './Listeners';
import { addMembers, removeMembers } from './members';
import type { MemberInfo } from './messages';
import { type NormalisedMessage, normaliseMessage } from './normaliseMessage';
import { read } from './reads';
import { type SendOptions, sendTypedMessage, uploadAndSendMessage } from './sendMessage';
import { storedConversation } from './storedConversation';
import { SyncMessageType } from './syncTypes';

interface HistoryOptions {
  startTime?: Time;
  /** The history is read back to this time. */
  endTime?: Time;
  type?: MsgType;
  limit?: number;
}

const PAGE = 15;
const WHOLE_HISTORY_PAGE = 100;
const MESSAGE_EVENTS: string[] = [EventType.MESSAGE, EventType.MESSAGE_RECALL, EventType.MESSAGE_UPDATE];

const saveInTurn = inTurn();
const listeners = new WeakMap<ServiceConversation, Listeners>();

function listenersOf(conversation: ServiceConversation) {
  if (!listeners.has(conversation)) listeners.set(conversation, new Listeners());
  return listeners.get(conversation)!;
}

/** A conversation of the messaging service, with everything that the app does in it. */
export class Conversation extends ConversationFields {
  private async refreshing<Result>(call: Promise<Result>) {
    const result = await call;
    this.updateConversation(this.conversation);
    return result;
  }

  /** Adds people to the conversation. In a group whose managers approve new members, anybody else only sends them a request. */
  async add({ clientIds, memberInfo, invitor, verification }: AddOptions) {
    if (this.needVerify && !this.managers?.includes(invitor.userId)) {
      const requests = clientIds.map((id) => {
        const person = memberInfo.find((entry) => entry.id === id)!;
        return FriendApi.askToJoin(this, person, verification || `${invitor.name} 邀请 ${person.name} 加入群聊`);
      });
      return Promise.all(requests);
    }
    return addMembers(this, clientIds, memberInfo);
  }

  blockMembers(clientIds: string[]) {
    return this.refreshing(this.conversation.blockMembers(clientIds));
  }

  count() {
    return this.conversation.count();
  }

  /** Reads the history from the service page by page, the newest page first. Within a page the oldest message comes first. */
  loadMoreMessage({ startTime, endTime, beforeMessageId, type, limit = PAGE }: HistoryOptions & { beforeMessageId?: string } = {}) {
    let last: Promise<NormalisedMessage[]> | undefined;
    const older = async (page: NormalisedMessage[]) => {
      if (page.length < limit) return [];
      const [{ timestamp, id }] = page;
      return this.queryMessages({ startTime: timestamp, startMessageId: id, endTime, limit, type });
    };
    return {
      next: async () => {
        last = last ? last.then(older) : this.queryMessages({ limit, startTime, endTime, startMessageId: beforeMessageId, type });
        const value = await last;
        return { value, done: value.length < limit };
      },
    };
  }

  async getAllMessages(options: Omit<HistoryOptions, 'limit'> = {}) {
    const iterator = this.loadMoreMessage({ ...options, limit: WHOLE_HISTORY_PAGE });
    const pages: NormalisedMessage[][] = [];
    for (let done = false; !done;) {
      const page = await iterator.next();
      pages.unshift(page.value);
      done = page.done;
    }
    return pages.flat();
  }

  createMessagesIterator(limit: number) {
    return this.conversation.createMessagesIterator({ limit });
  }

  fetch() {
    return this.refreshing(this.conversation.fetch());
  }

  fetchReceiptTimestamps() {
    return this.refreshing(this.conversation.fetchReceiptTimestamps());
  }

  get(attribute: string) {
    return this.conversation.get(attribute);
  }

  getAllMemberInfo() {
    return this.conversation.getAllMemberInfo({});
  }

  getMemberInfo(clientId: string) {
    return this.conversation.getMemberInfo(clientId);
  }

  join() {
    return this.refreshing(this.conversation.join());
  }

  mute() {
    return this.refreshing(this.conversation.mute());
  }

  muteMembers(clientIds: string[]) {
    return this.refreshing(this.conversation.muteMembers(clientIds));
  }

  queryMutedMembers(page?: { limit?: number; next?: string }) {
    return this.conversation.queryMutedMembers(page);
  }

  async queryMessages(options: HistoryOptions & { startMessageId?: string; endMessageId?: string } = {}) {
    const messages = await this.conversation.queryMessages(options as Parameters<ServiceConversation['queryMessages']>[0]);
    return messages.map((message) => normaliseMessage(message, this));
  }

  quit() {
    return this.refreshing(this.conversation.quit());
  }

  read() {
    return this.refreshing(read(this.conversation));
  }

  recall(message: { id: string; timestamp: Time | string }) {
    return this.refreshing(this.conversation.recall(message as { id: string; timestamp: Time }));
  }

  remove(clientIds: string | string[]) {
    return this.refreshing(removeMembers(this, [clientIds].flat()));
  }

  save() {
    return this.refreshing(this.conversation.save());
  }

  async appSend(options: SendOptions) {
    return normaliseMessage(await uploadAndSendMessage({ ...this.sendDefaults, ...options }), this);
  }

  async send(options: SendOptions) {
    return normaliseMessage(await sendTypedMessage({ ...this.sendDefaults, ...options }), this);
  }

  private get sendDefaults() {
    return { conversation: this.conversation, mentionAll: false, receipt: true, laterType: SyncMessageType.REMIND_LATER };
  }

  /** Saves one attribute. The fields of this object keep their old values: to see the new one, fetch the conversation again. */
  set(attribute: string, value: unknown) {
    const { conversation } = this;
    return saveInTurn(conversation, async () => {
      conversation.set(attribute, value);
      try {
        return await conversation.save();
      } catch (error) {
        // Otherwise the refused value would be sent again with the next attribute.
        conversation._reset();
        throw error;
      }
    });
  }

  /**
   * Makes the user's other devices load the conversation again. Other members ignore it. It is also how the link learns of what was changed on
   * the storage side.
   */
  async tellOwnDevices() {
    await this.set('refresh', String(Date.now())).catch(() => {});
  }

  unblockMembers(clientIds: string[]) {
    return this.refreshing(this.conversation.unblockMembers(clientIds));
  }

  unmute() {
    return this.refreshing(this.conversation.unmute());
  }

  unmuteMembers(clientIds: string[]) {
    return this.refreshing(this.conversation.unmuteMembers(clientIds));
  }

  /** Handlers of message events get the message in its normalised form. */
  on(event: EventName, handler: Handler) {
    const { conversation } = this;
    listenersOf(conversation).add(conversation, event, handler, (payload?: unknown, context?: unknown) => {
      this.updateConversation(this.conversation);
      if (MESSAGE_EVENTS.includes(event)) handler(normaliseMessage(payload as Message, this), context);
      else handler(payload);
    });
  }

  /**
   * Removes a handler, even if another wrapper of the same conversation added it. Without a handler, all handlers of the event are removed.
   */
  off(event: EventName, handler?: Handler) {
    listenersOf(this.conversation).remove(event, handler);
  }

  async transferOwner(clientId: string) {
    await storedConversation(this.id).save({ c: clientId });
    await this.tellOwnDevices();
  }

  updateNotification({ oldMessage, content, isActive = true }: { oldMessage: object; content: string; isActive?: boolean }) {
    return Cloud.run('updateNotification', { oldMessage, content, isActive });
  }

  deleteMessage({ message }: { message: object }) {
    return Cloud.run('deleteMessage', { message });
  }
}

interface AddOptions {
  clientIds: string[];
  memberInfo: MemberInfo[];
  invitor: { userId: string; name: string };
  verification?: string;
}
