import { ConversationUtils } from '../../../im/ConversationUtils';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';

/** Fetches a group or chat again. If a group no longer exists, or the user is no longer a member, returns to the conversation list. */
export async function fetchGroup(session: ChatSessionStore) {
  const found = await ConversationUtils.getConversationById(session.id);
  if (!found?.members.includes(userInfo!.userId)) {
    if (session.conversation.isGroup) {
      session.tellRemoved(!found);
      session.leaveForList();
    }
    throw new Error(`No member of ${session.id} any more`);
  }
  session.setConversation(found);
  // The service tells only the other phones what this one has changed.
  ChatLocalDb.keepConversation(found).catch(() => {});
  return found;
}

export const refreshGroup = (session: ChatSessionStore) => fetchGroup(session).catch((error) => console.log('[groups]', error));
