import type { Conversation as ServiceConversation, Message, Realtime } from 'leancloud-realtime/im';
import { Cloud } from 'leancloud-storage/core';
import { EventType, MsgType, SYSTEM_MEMBER, type EventName } from './constants';
import { Conversation } from './Conversation';
import IMConnectionMonitor from './IMConnectionMonitor';
import { Listeners, type Handler } from './Listeners';
import { addMembers } from './members';
import type { GroupVerifyFields, MemberInfo } from './messages';
import { normaliseMessage, type NormalisedMessage } from './normaliseMessage';
import { tellReadAgain } from './reads';

type ServiceClient = Awaited<ReturnType<Realtime['createIMClient']>>;

/** What the handler of an event receives. */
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

export interface NewConversation {
  members: string[];
  memberInfo?: MemberInfo[];
  name?: string;
  isGroup?: boolean;
  isNamed?: boolean;
  /** Gives back the conversation that these people have already. */
  unique?: boolean;
  transient?: boolean;
  tempConv?: boolean;
  tempConvTTL?: number;
  isActive?: boolean;
  isSys?: boolean;
  rmConversationMembers?: string[];
  refresh?: string;
  requestUserList?: string[];
  needVerify?: boolean;
  isMutedAll?: boolean;
  onlyManagersPermission?: boolean;
  managers?: string[];
}

const JOIN_REQUESTS = '入群申请';
const PAGE = 500;
const MOST_BY_ID = 999;
/** So many reminders may follow the newest notice. */
const MOST_SYNCED = 20;

const LINK_EVENTS: string[] = [EventType.DISCONNECT, EventType.OFFLINE, EventType.ONLINE, EventType.RECONNECT, EventType.RECONNECT_ERROR];

const wrap = (conversation: unknown) => new Conversation(conversation as ServiceConversation);

/**
 * A conversation of the service with its newest message. Reminders and renames travel in it as well: they are not shown, and
 * the service counts them as unread.
 */
async function withNotices(found: { unreadMessagesCount: unknown }) {
  const conversation = wrap(found);
  const count = conversation.unreadMessagesCount;
  const { value } = await conversation.createMessagesIterator(Math.min(count + MOST_SYNCED, 100)).next();
  const isSync = ({ type }: NormalisedMessage) => type === MsgType.LATER_REMIND;
  const newest = value.map((message: Message) => normaliseMessage(message));
  const lastMessage = newest.findLast((message) => !isSync(message));
  const unreadMessagesCount = count && count - newest.slice(-count).filter(isSync).length;
  return Object.assign(conversation, { lastMessage, lastMessageAt: lastMessage?.timestamp, unreadMessagesCount });
}

function adapt(event: string, handler: Handler): Handler {
  if (LINK_EVENTS.includes(event)) return () => handler();
  switch (event) {
    case EventType.UNREAD_MESSAGES_COUNT_UPDATE:
      return (conversations: ServiceConversation[]) => handler(conversations.map(wrap));
    case EventType.MESSAGE:
    case EventType.MESSAGE_RECALL:
      return (message: Message, conversation) => handler(normaliseMessage(message), conversation);
    case EventType.MESSAGE_UPDATE:
      return (message: Message, conversation) => handler(normaliseMessage(message), wrap(conversation));
    default:
      return (payload, conversation) => handler(payload, conversation && wrap(conversation));
  }
}

/** The signed-in person at the messaging service. */
export class IMClientWrapper {
  readonly id: string;
  private listeners = new Listeners();

  constructor(readonly Client: ServiceClient) {
    this.id = Client.id;
    (Client as any).on(EventType.UNREAD_MESSAGES_COUNT_UPDATE, tellReadAgain);
  }

  /** Proves who is calling; nothing while the link is down. */
  async sessionToken(): Promise<string | undefined> {
    if (IMConnectionMonitor.checkConnection()) return undefined;
    return (this.Client as any)._sessionManager.getSessionToken();
  }

  /** The service's client would open the session again on the next link, if this one drops or somebody else has logged in on it. */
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
    // Of a conversation that existed before, the client now remembers the attributes asked for, not the real ones.
    return (await this.getConversation(id, true))!;
  }

  getQuery() {
    return this.Client.getQuery();
  }

  /** All active conversations, and those of the service; the newest first. */
  async getConversationList(excludedIds: string[] = [], nameFilter?: string) {
    const found: Conversation[] = [];
    for (let full = true; full;) {
      const query = this.getQuery()
        .withLastMessagesRefreshed()
        .containsMembers([this.id])
        .notContainsIn('objectId', excludedIds)
        .equalTo('isActive', true)
        .ascending('createdAt')
        .skip(found.length)
        .limit(PAGE);
      if (nameFilter) query.contains('name', nameFilter);
      const page = await query.find();
      found.push(...page.map(wrap));
      full = page.length === PAGE;
    }
    const all = new Map([...found, ...(await this.getSysConversations())].map((conversation) => [conversation.id, conversation]));
    return [...all.values()].sort((left, right) => Number(right.lastMessageAt ?? 0) - Number(left.lastMessageAt ?? 0));
  }

  async getConversation(id: string, noCache?: boolean) {
    const conversation = await this.Client.getConversation(id, noCache);
    return conversation ? wrap(conversation) : undefined;
  }

  async getConversations(ids: string[]) {
    const wanted = ids.filter(Boolean);
    if (!wanted.length) return [];
    const found = await this.getQuery().withLastMessagesRefreshed().containedIn('objectId', wanted).limit(MOST_BY_ID).find();
    return Promise.all(found.map((conversation) => (conversation.system ? withNotices(conversation) : wrap(conversation))));
  }

  /** The same without their messages, in one question whatever they are. */
  async getAttributes(ids: string[]) {
    return (await this.getQuery().containedIn('objectId', ids).limit(MOST_BY_ID).find()).map(wrap);
  }

  /** Which of these the person belongs to now. The service names no members of its own conversations. */
  async getJoined(ids: string[]) {
    const queries = [this.getQuery().containsMembers([this.id]), this.getQuery().equalTo('sys', true).equalTo('joined', true)];
    const found = await Promise.all(queries.map((query) => query.containedIn('objectId', ids).limit(MOST_BY_ID).find()));
    return new Set(found.flat().map(({ id }) => id));
  }

  /** Work notices and join requests, each with its newest message. What cannot be read now is left out. */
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

  /** Without a handler, all that were added for the event go. */
  off<Name extends EventName>(event: Name, handler?: EventHandler<Name>) {
    this.listeners.remove(event, handler);
  }

  once(event: EventName, handler: Handler, context?: unknown) {
    (this.Client as any).once(event, handler, context);
  }

  async getPrivateConversation(userId: string) {
    const query = this.getQuery().containsMembers([this.id, userId]).notEqualTo('isGroup', true);
    return (await query.limit(1).find()).map(wrap).at(0);
  }

  /** Where somebody hears of friend requests. */
  async getNewFriendConversationById(userId: string) {
    const query = this.getQuery().containsMembers([SYSTEM_MEMBER, userId]);
    return (await query.limit(1).find()).map(wrap).at(0);
  }

  /** Admits the person of a join request and tells the other managers. */
  async agreeGroupRequest(message: NormalisedMessage) {
    const { groupConvId, userInfo: person } = message as GroupVerifyFields;
    const group = (await this.getConversation(groupConvId))!;
    const known = group.memberInfo?.some(({ id }) => id === person.id);
    await addMembers(group.conversation, [person.id], known ? [] : [person]);
    await Cloud.run('updateVerifiedMsg', { oldMessage: message, toClients: group.managers });
  }
}
