import type { Conversation as ServiceConversation } from 'leancloud-realtime/im';
import { type EventName, EventType, MsgType, SYSTEM_MEMBER } from '../im/constants';
import { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import { ConversationVisibility } from '../im/ConversationVisibility';
import { gathered } from '../im/gathered';
import type { IMClientWrapper } from '../im/IMClientWrapper';
import IMConnectionMonitor from '../im/IMConnectionMonitor';
import { follow } from '../im/Listeners';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { lessAndLess } from '../im/serviceLimits';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { AnyConversation } from '../im/store/messages';
import { formatMessage, type MessageRow } from '../im/store/rows';
import { SyncMessageType } from '../im/syncTypes';
import { duringLogin } from '../services/session/login';
import { getUserInfo, saveTenantAndUserInfo } from '../services/session/userEnv';
import { noteLeaving } from '../ui/organisations/OrganisationStore';
import { chatSessions } from './chatSessions';
import { tellOfMessage } from './messageNotices';
import { outgoing } from './OutgoingMessages';
import { reminders } from './reminders';

interface ConversationList {
  getConversationsFromLocal(): Promise<void>;
  getConversationTopIds(): Promise<void>;
}

type InfoChange = { attributes: Record<string, unknown>; updatedBy: string };

/** Sync messages delete and hide chats, so they are obeyed only from the service and from the user's other devices. */
const mayCommand = ({ from }: NormalisedMessage, { system }: { system?: boolean }, userId: string) =>
  system || from === SYSTEM_MEMBER || from === userId;

/** Updates the list with what has changed in the conversations, and with what the user has missed since the last time. */
export async function fetchAll(list: Pick<ConversationList, 'getConversationsFromLocal'>) {
  const conversations = await ChatLocalDb.fetchList(false, () => list.getConversationsFromLocal());
  await list.getConversationsFromLocal();
  if (!remarksList) ConversationUtils.getRemarksList(true).catch(() => {});
  void ConversationUtils.completeOwnEntries(conversations);
  await reminders.catchUp(conversations.flatMap((conversation) => conversation.reminders ?? []));
}

/** Reads the user's own name and their remarks again, which they have changed on another phone. */
async function readNames() {
  const { userInfo } = await duringLogin(getUserInfo(true));
  await saveTenantAndUserInfo({ userInfo });
  await ConversationUtils.getRemarksList(true);
}

/** Updates the phone's store and the conversation list with the service's events. Returns a function that stops it. */
export function followMessenger(client: IMClientWrapper, list: ConversationList) {
  /** Conversations with new messages that the list doesn't show yet. */
  const news = new Set<string>();

  /** Fetches conversations and updates the list. If the link is down this fails, and everything is fetched when it is back. */
  async function fetch(conversations: AnyConversation[], forceShow?: boolean) {
    if (IMConnectionMonitor.checkConnection()) throw new Error('Connection lost');
    await ChatLocalDb.insertConversations(conversations, forceShow);
    await list.getConversationsFromLocal();
  }

  /** Written in groups, because thousands of messages can arrive at once after a holiday. */
  const messages = ChatLocalDb.initMessageModel();
  const writeRows = gathered((rows: MessageRow[]) => messages.bulkPutData(rows));
  const store = (message: NormalisedMessage) => writeRows([formatMessage(message)]);

  const refetch = gathered((conversations: AnyConversation[]) => fetch(conversations));

  async function remove(conversation: AnyConversation) {
    await ChatLocalDb.deleteConversation(conversation);
    await list.getConversationsFromLocal();
  }

  /** Shows conversations with new messages, also those that the user had removed from the list. */
  const showNews = gathered(async () => {
    const ids = [...news];
    if (!ids.length) return;
    news.clear();
    try {
      const rows = await ChatLocalDb.initConversationModel().selectDataWithIds(ids);
      const shown = new Set(rows.filter(({ isShow }) => isShow).map(({ id }) => id));
      const conversations = ids.map((id) => ({ id }));
      await ConversationVisibility.showConversations(conversations.filter(({ id }) => !shown.has(id))).catch(() => {});
      await fetch(conversations, true);
    } catch (error) {
      for (const id of ids) news.add(id);
      throw error;
    }
  });

  /** Updates the list at once. What it doesn't show is only fetched for a new message. */
  const note = gathered(async (counted: { conversation: Conversation; isNews: boolean }[]) => {
    const unshown = await ChatLocalDb.noteNews(counted.map(({ conversation }) => conversation));
    await list.getConversationsFromLocal();
    for (const { conversation, isNews } of counted) if (isNews && unshown.includes(conversation)) news.add(conversation.id);
  });

  async function onUnreadCounts(conversations: Conversation[], isOwn = false) {
    // The service counts reminders as unread messages, but no chat shows them.
    const counted = conversations.filter(
      ({ unreadMessagesCount, lastMessage }) => !unreadMessagesCount || lastMessage?.type !== MsgType.LATER_REMIND,
    );
    const system = counted.filter((conversation) => conversation.system);
    const read = system.filter(({ unreadMessagesCount }) => !unreadMessagesCount);
    for (const conversation of system) if (!read.includes(conversation)) news.add(conversation.id);
    const others = counted.filter((conversation) => !conversation.system);
    await note(others.map((conversation) => ({ conversation, isNews: isOwn || conversation.unreadMessagesCount > 0 })));
    await showNews([]);
    if (read.length) await refetch(read);
  }

  async function onSync(message: NormalisedMessage, conversation: AnyConversation) {
    switch (message.laterType) {
      case SyncMessageType.REMIND_LATER_WINDOW:
        return reminders.receive(message);
      case SyncMessageType.LEAVE_OFFICE:
        noteLeaving();
        return remove(conversation);
      case SyncMessageType.ORG_NAME_UPDATE:
        return refetch([conversation]);
      case SyncMessageType.SET_TOP:
        await Promise.all([list.getConversationTopIds(), readNames()]);
        return;
      case SyncMessageType.DELETE:
        await ChatLocalDb.updateConversationFields({ id: message.conversationId! }, { isShow: false });
        return list.getConversationsFromLocal();
    }
  }

  const changedByOthers = new Set<string>();
  const timeToFollow = lessAndLess();

  /** Fetches what others have changed. Dozens of people can join a group at once, and the user's own questions need an answer meanwhile. */
  async function followOthers({ id }: AnyConversation) {
    const isWaiting = changedByOthers.size > 0;
    changedByOthers.add(id);
    if (isWaiting) return;
    await duringLogin(timeToFollow());
    const ids = [...changedByOthers];
    changedByOthers.clear();
    await refetch(ids.map((changed) => ({ id: changed })));
    for (const changed of ids) chatSessions.get(changed)?.refresh();
  }

  async function onMessage(message: NormalisedMessage, conversation: ServiceConversation) {
    const isOwn = message.from === client.id;
    if (message.type === MsgType.LATER_REMIND) return mayCommand(message, conversation, client.id) && onSync(message, conversation);
    if (message.type === MsgType.GROUP_VERIFY && isOwn) return;
    await store(message);
    // A group's own lines tell who has come or gone. No event of the service tells their names, nor this phone of its own changes.
    if (message.type === MsgType.SYSTEM && conversation.get('isGroup')) followOthers(conversation).catch(() => {});
    // For messages of other people the list is updated by the event for unread counts.
    if (isOwn) await onUnreadCounts([new Conversation(conversation)], true);
    else await tellOfMessage(message, conversation.id);
  }

  const handlers: Partial<Record<EventName, (...payload: any[]) => Promise<unknown>>> = {
    [EventType.MESSAGE]: onMessage,
    [EventType.MESSAGE_UPDATE]: store,
    [EventType.MESSAGE_RECALL]: async (message: NormalisedMessage, conversation: AnyConversation) => {
      await store(message);
      await refetch([conversation]);
    },
    [EventType.UNREAD_MESSAGES_COUNT_UPDATE]: onUnreadCounts,
    [EventType.INVITED]: (_, conversation: Conversation) => refetch([conversation]),
    [EventType.KICKED]: async ({ kickedBy }: { kickedBy: string }, conversation: Conversation) => {
      const chat = chatSessions.get(conversation.id);
      if (kickedBy !== client.id) chat?.tellRemoved();
      chat?.leaveForList();
      await remove(conversation);
    },
    [EventType.CONVERSATION_INFO_UPDATED]: async ({ attributes, updatedBy }: InfoChange, conversation: Conversation) => {
      const concernsOnlyOther = attributes.refresh && updatedBy !== client.id;
      if (concernsOnlyOther) return;
      if (updatedBy !== client.id) return followOthers(conversation);
      await refetch([conversation]);
      // The conversation may have been pinned on the user's other phone.
      if (attributes.refresh) await list.getConversationTopIds();
    },
    [EventType.DISCONNECT]: ChatLocalDb.noteListed,
    [EventType.RECONNECT]: async () => {
      outgoing().resume();
      await showNews([]);
      await fetchAll(list);
    },
  };

  const quietly = Object.entries(handlers).map(([event, handler]) => [
    event,
    (...payload: unknown[]) => handler(...payload).catch(() => {}),
  ]);
  const stopFollowing = follow(client, Object.fromEntries(quietly));
  reminders.start(client.id);
  return () => {
    reminders.stop();
    stopFollowing();
  };
}
