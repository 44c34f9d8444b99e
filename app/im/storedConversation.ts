import { Object as StoredObject, Query } from 'leancloud-storage/core';
import type { Conversation } from './Conversation';

/** The storage object of a conversation. It is needed to change its owner, edit single list entries and delete it. */
export const storedConversation = (id: string) => StoredObject.createWithoutData('_Conversation', id);

/** Reads a field of a stored conversation. The link answers from a cache that doesn't see what the storage side writes. */
export const readStored = (id: string, field: string) => new Query<StoredObject>('_Conversation').select(field).get(id);

/** The last line of a group that its owner has dissolved. */
export const DISSOLVED = '群聊已经解散';

const NOT_FOUND = 101;

/** Any member can make the service say that line, so the storage side is asked. */
const isDissolved = async ({ id, isGroup, lastMessage }: Conversation) =>
  isGroup &&
  lastMessage?.text === DISSOLVED &&
  readStored(id, 'name').then(
    () => false,
    ({ code }) => code === NOT_FOUND,
  );

/** Leaves out the groups that were dissolved, which the link still has in its cache. */
export async function withoutDissolved(found: Conversation[]) {
  const areGone = await Promise.all(found.map(isDissolved));
  return found.filter((_, place) => !areGone[place]);
}
