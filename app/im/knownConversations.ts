import type { Plugin } from 'leancloud-realtime/im';
import { EventType } from './constants';
import { gathered } from './gathered';
import { inParts } from './serviceLimits';
import { conversationsOf, userDatabase } from './store/userDatabase';

/** In so many conversations the service counts the unread messages when a session opens: in those with the newest ones. */
const MOST_COUNTED = 50;

/** How many messages were unread when the phone last heard of its conversations. */
const selectUnread = async (userId: string) =>
  userInfo?.userId === userId
    ? userDatabase().sql<{ id: string; unread: number; mentioned: number }>(
        `SELECT id, unread, row ->> 'unreadMessagesMentioned' mentioned FROM conversation WHERE unread > 0 AND isShow = 1`,
      )
    : [];

/**
 * The SDK fetches each conversation when it first hears of it, with all members, before it tells of the message. This plugin gives it those
 * that the phone has stored.
 */
export const knownConversations: Plugin = {
  name: 'known-conversations',
  onIMClientCreate(client: any) {
    const cached = (id: string) => client._conversationCache.get(id);
    async function prepare(ids: string[]) {
      const unknown = ids.filter((id) => !cached(id));
      if (!unknown.length || userInfo?.userId !== client.id) return;
      const rows = await conversationsOf(userDatabase().sql)
        .selectDataWithIds(unknown)
        .catch(() => []);
      for (const { lastMessage, unreadMessagesCount, unreadMessagesMentioned, ...row } of rows) {
        const conversation = row.system ? undefined : await client.parseConversation(row);
        if (conversation && !cached(row.id)) client._conversationCache.set(row.id, conversation);
      }
    }

    const { getConversation, getConversations, _dispatchUnreadMessage: dispatch } = client;
    /** Many new groups can be heard of at once, and the service answers only so many questions. */
    const fetchUnknown = gathered<string>(
      async (ids) => void (await inParts([...new Set(ids)], (part) => getConversations.call(client, part))),
    );
    client.getConversations = async (ids: string[], noCache?: boolean) => {
      if (noCache) return getConversations.call(client, ids, noCache);
      await prepare(ids);
      const unknown = ids.filter((id) => !cached(id));
      if (unknown.length) await fetchUnknown(unknown);
      return ids.map(cached);
    };
    client.getConversation = async (id: string, noCache?: boolean) =>
      noCache ? getConversation.call(client, id, noCache) : (await client.getConversations([id]))[0];

    /** Must be read before the list is fetched, which would overwrite it. */
    let before = selectUnread(client.id).catch(() => []);
    /** The phone's own numbers hold for the conversations that the service had no room for. */
    async function countOthers(counted: { cid: string }[]) {
      const others = (await before).filter(({ id }) => !counted.some(({ cid }) => cid === id));
      const conversations = await client.getConversations(others.map(({ id }) => id));
      for (const [index, { unread, mentioned }] of others.entries()) {
        const conversation = conversations[index];
        if (!conversation || conversation.unreadMessagesCount) continue;
        client.ownCounts.set(conversation.id, unread);
        conversation._setUnreadMessagesMentioned(mentioned);
        conversation.unreadMessagesCount = unread;
      }
    }

    // The SDK tells only of numbers that have changed. One message can have been read elsewhere and another have come.
    client._dispatchUnreadMessage = async (command: any) => {
      const counts: { cid: string; unread: number }[] = command.unreadMessage.convs;
      const isFull = counts.length >= MOST_COUNTED;
      if (isFull) client.ownCounts ??= new Map();
      await client.getConversations(counts.map(({ cid }) => cid));
      const same = counts.filter(({ cid, unread }) => cached(cid)?.unreadMessagesCount === unread).map(({ cid }) => cached(cid));
      await dispatch.call(client, command);
      if (same.length) client.emit(EventType.UNREAD_MESSAGES_COUNT_UPDATE, same);
      if (isFull) await countOthers(counts);
      before = Promise.resolve([]);
    };
  },
};
