import { Object as StoredObject } from 'leancloud-storage/core';

/** The storage object of a conversation. It is needed to change its owner, edit single list entries and delete it. */
export const storedConversation = (id: string) => StoredObject.createWithoutData('_Conversation', id);
