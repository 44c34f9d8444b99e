import { Object as StoredObject } from 'leancloud-storage/core';

/** The stored object behind a conversation: the way to its owner, to changes of one list entry, and to its end. */
export const storedConversation = (id: string) => StoredObject.createWithoutData('_Conversation', id);
