import type { Conversation as ServiceConversation, Message, Realtime } from 'leancloud-realtime/im';
import { Cloud } from 'leancloud-storage/core';
import { type EventName, EventType, MsgType, SYSTEM_MEMBER } from './constants';
import { Conversation } from './Conversation';
import type { ATTRIBUTES } from './ConversationFields';
import IMConnectionMonitor from './IMConnectionMonitor';
import { type Handler, Listeners } from './Listeners';
import { addMembers } from './members';
import type { GroupVerifyFields } from './messages';
import { type NormalisedMessage, normaliseMessage } from './normaliseMessage';
import { tellReadAgain } from './reads';
import { inParts, mayLookUp } from './serviceLimits';
import { withoutDissolved } from './storedConversation';
import { SyncMessageType } from './syncTypes';

type ServiceClient = Awaited<ReturnType<Realtime['createIMClient']>>;
type ConversationQuery = ReturnType<ServiceClient['getQuery']>;

/** The arguments that each event hands to its handlers. */
interface Payloads {
  [EventType.MESSAGE]: [NormalisedMessage, ServiceConversation];
  [EventType.MESSAGE_RECALL]: [NormalisedMessage, ServiceConversation];
  [EventType.MESSAGE_UPDATE]: [NormalisedMessage, Conversation];
  [EventType.UNREAD_MESSAGES_COUNT_UPDATE]: [Conversation[]];
  [EventType.CONVERSATION_INFO_UPDATED]: [{ attributes: Record<string, any>; updatedBy: string }, Conversation];
  [EventType.INVITED]: [{ invitedBy: string }, Conversation];
  [EventType.KICKED]: [{ kickedBy: string }, Conversation];
}

type EventHandler<Name extends EventName> = (...payload: Name extends keyof Payloads ? Payloads[Name] : any[]) => unknown;

/** The app's own attributes can be given, too. */
interface NewConversation extends Partial<Pick<Conversation, keyof typeof ATTRIBUTES>> {
  members: string[];
  /** Returns the existing conversation of these people instead of making another one. */
  unique?: boolean;
  transient?: boolean;
  tempConv?: boolean;
  tempConvTTL?: number;
}

const JOIN_REQUESTS = '入群申请';
/** Large groups are long: what else comes over a slow line gets through between small pages. */
export const PAGE = 50;
const MOST_BY_ID = 999;
/** How many sync messages may come after the newest notice at most. */
const MOST_SYNCED = 20;

const LINK_EVENTS: string[] = [EventType.DISCONNECT, EventType.OFFLINE, EventType.ONLINE, EventType.RECONNECT, EventType.RECONNECT_ERROR];

const wrap = (conversation: unknown) => new Conversation(conversation as ServiceConversation);

/**
 * Adds the newest visible message to a system conversation. Reminders and other sync messages arrive in it too; the service counts them as
 * unread, although no list shows them.
 */
async function withNotices(found: { unreadMessagesCount: unknown }) {
  const conversation = wrap(found);
  const count = conversation.unreadMessagesCount;
  const { value } = await conversation.createMessagesIterator(Math.min(count + MOST_SYNCED, 100)).next();
  const isSync = ({ type }: NormalisedMessage) => type === MsgType.LATER_REMIND;
  const newest = value.map((message: Message) => normaliseMessage(message, conversation));
  const lastMessage = newest.findLast((message) => !isSync(message));
  // The phone's own number, if the service did not count, has no sync messages in it.
  const { ownCounts } = (found as any)._client;
  const counted = count - (ownCounts?.get(conversation.id) ?? 0);
  const missed = counted > 0 ? newest.slice(-counted).filter(isSync) : [];
  return Object.assign(conversation, {
    lastMessage,
    lastMessageAt: lastMessage?.timestamp,
    unreadMessagesCount: count && count - missed.length,
    reminders: (ownCounts ? newest : missed).filter(({ laterType }) => laterType === SyncMessageType.REMIND_LATER_WINDOW),
    // Who comes back to the organisation gets new notices after that.
    hasLeft: newest.slice(newest.indexOf(lastMessage!) + 1).some(({ laterType }) => laterType === SyncMessageType.LEAVE_OFFICE),
  });
}

function adapt(event: string, handler: Handler): Handler {
  if (LINK_EVENTS.includes(event)) return () => handler();
  switch (event) {
    case EventType.UNREAD_MESSAGES_COUNT_UPDATE:
      return (conversations: ServiceConversation[]) => handler(conversations.map(wrap));
    case EventType.MESSAGE:
    case EventType.MESSAGE_RECALL:
      return (message: Message, conversation) => handler(normaliseMessage(message, conversation), conversation);
    case EventType.MESSAGE_UPDATE:
      return (message: Message, conversation) => handler(normaliseMessage(message, conversation), wrap(conversation));
    default:
      return (payload, conversation) => handler(payload, conversation && wrap(conversation));
  }
}

/** The messaging client of the signed-in user. */
export class IMClientWrapper {
  readonly id: string;
  private listeners = new Listeners();

  constructor(readonly Client: ServiceClient) {
    this.id = Client.id;
    (Client as any).on(EventType.UNREAD_MESSAGES_COUNT_UPDATE, tellReadAgain);
  }

  /** The token with which the storage side recognises the user. Undefined while the link is down. */
  async sessionToken(): Promise<string | undefined> {
    if (IMConnectionMonitor.checkConnection()) return undefined;
    return (this.Client as any)._sessionManager.getSessionToken();
  }

  /** Closes the client for good. By itself it would open its session again on the next link, even when another user has logged in. */
  close() {
    (this.Client as any)._open = () => new Promise(() => {});
    return this.Client.close();
  }

  async createConversation({ members, isGroup, tempConv, tempConvTTL, ...options }: NewConversation) {
    const group = { needVerify: false, isMutedAll: false, onlyManagersPermission: false, managers: [this.id] };
    const { id } = await this.Client.createConversation({
      unique: true,
      isActive: true,
      isSys: false,
      rmConversationMembers: [],
      refresh: '',
      requestUserList: [],
      ...(isGroup && group),
      ...options,
      isGroup,
      members,
      _tempConv: tempConv,
      _tempConvTTL: tempConvTTL,
    });
    // If the conversation existed before, the client now has the attributes given above in its cache instead of the real ones.
    return (await this.getConversation(id, true))!;
  }

  getQuery() {
    return this.Client.getQuery();
  }

  /** The user's active conversations and their system conversations, the newest first. */
  async getConversationList(excludedIds: string[] = [], nameFilter?: string) {
    const found: Conversation[] = [];
    for (let page: Conversation[] | undefined; !page || page.length === PAGE;)
      found.push(...(page = await this.getPage(found.length, 0, nameFilter)));
    const wanted = found.filter(({ id }) => !excludedIds.includes(id));
    const all = new Map([...wanted, ...(await this.getSysConversations())].map((conversation) => [conversation.id, conversation]));
    return [...all.values()].sort((left, right) => Number(right.lastMessageAt ?? 0) - Number(left.lastMessageAt ?? 0));
  }

  private changedSince(time: Date) {
    const changes = ['lm', 'updatedAt'].map((field) => this.getQuery().greaterThan(field, time));
    const query: any = changes[0].constructor;
    return query.or(...changes) as (typeof changes)[0];
  }

  /** A page of the user's active conversations that have changed since a time, the newest first. */
  async getPage(skip: number, since = 0, nameFilter?: string) {
    const query = since ? this.changedSince(new Date(since)) : this.getQuery();
    query
      .withLastMessagesRefreshed()
      .containsMembers([this.id])
      .notEqualTo('sys', true)
      .equalTo('isActive', true)
      .descending('lm')
      .skip(skip)
      .limit(PAGE);
    if (nameFilter) query.contains('name', nameFilter);
    return (await query.find()).map(wrap);
  }

  private async findByIds(ids: string[], narrow = (query: ConversationQuery) => query) {
    const find = (part: string[]) => narrow(this.getQuery()).containedIn('objectId', part).limit(part.length).find();
    return (await inParts(ids, find)).flat();
  }

  async getConversation(id: string, noCache?: boolean) {
    // Whoever looks through many chats doesn't wait: the service has told this client of their changes meanwhile.
    const isAsked = noCache && mayLookUp();
    const found = isAsked
      ? await this.findByIds([id], (query) => query.withLastMessagesRefreshed())
      : [await this.Client.getConversation(id)];
    const conversations = found.filter(Boolean).map(wrap);
    return (noCache ? await withoutDissolved(conversations) : conversations).at(0);
  }

  async getConversations(ids: string[]) {
    const found = await this.findByIds(ids.filter(Boolean).slice(0, MOST_BY_ID), (query) => query.withLastMessagesRefreshed());
    return Promise.all(
      found.map((conversation) =>
        conversation.system
          ? withNotices(conversation)
          : // The service gives anybody a group by its id, also those who were just put out of it.
            Object.assign(wrap(conversation), { hasLeft: !conversation.members.includes(this.id) }),
      ),
    );
  }

  /** How many messages the user hasn't read, as far as the service has told. */
  unreadOf = (id: string): number => (this.Client as any)._conversationCache.get(id)?.unreadMessagesCount ?? 0;

  /** Returns which of these conversations still exist, but without the user. */
  async getLeft(ids: string[]) {
    return (await this.findByIds(ids, (query) => query.notContainsIn('m', [this.id]))).map(({ id }) => id);
  }

  /** Fetches conversations without their newest messages. */
  async getAttributes(ids: string[]) {
    return (await this.findByIds(ids)).map(wrap);
  }

  /**
   * Returns which of these conversations the user still belongs to. System conversations don't list their members, so they are asked for
   * separately.
   */
  async getJoined(ids: string[]) {
    const found = await Promise.all([
      this.findByIds(ids, (query) => query.containsMembers([this.id])),
      this.findByIds(ids, (query) => query.equalTo('sys', true).equalTo('joined', true)),
    ]);
    return new Set(found.flat().map(({ id }) => id));
  }

  /** The user's system conversations (work notices and join requests) with their newest messages. Those that fail to load are left out. */
  async getSysConversations() {
    const queries = [
      this.getQuery().equalTo('sys', true).equalTo('joined', true).limit(100),
      this.getQuery().equalTo('sys', true).equalTo('name', JOIN_REQUESTS),
    ];
    const found = await Promise.allSettled(queries.map((query) => query.find()));
    const conversations = new Set(found.flatMap((result) => (result.status === 'fulfilled' ? result.value : [])));
    return (await Promise.allSettled([...conversations].map(withNotices))).flatMap((result) =>
      result.status === 'fulfilled' ? result.value : [],
    );
  }

  on<Name extends EventName>(event: Name, handler: EventHandler<Name>) {
    this.listeners.add(this.Client, event, handler, adapt(event, handler));
  }

  /** Without a handler, all handlers of the event are removed. */
  off<Name extends EventName>(event: Name, handler?: EventHandler<Name>) {
    this.listeners.remove(event, handler);
  }

  once(event: EventName, handler: Handler, context?: unknown) {
    (this.Client as any).once(event, handler, context);
  }

  async getPrivateConversation(userId: string) {
    const query = this.getQuery().containsMembers([this.id, userId]).sizeEqualTo('m', 2).notEqualTo('isGroup', true);
    return (await query.limit(1).find()).map(wrap).at(0);
  }

  /** The conversation in which a user gets friend requests. */
  async getNewFriendConversationById(userId: string) {
    const query = this.getQuery().containsMembers([SYSTEM_MEMBER, userId]);
    return (await query.limit(1).find()).map(wrap).at(0);
  }

  /** Adds the person who asked to join a group, and tells its other managers. */
  async agreeGroupRequest(message: NormalisedMessage) {
    const { groupConvId, userInfo: person } = message as GroupVerifyFields;
    const group = (await this.getConversation(groupConvId, true))!;
    const known = group.memberInfo?.some(({ id }) => id === person.id);
    await addMembers(group, [person.id], known ? [] : [person]);
    await Cloud.run('updateVerifiedMsg', { oldMessage: message, toClients: group.managers });
  }
}
