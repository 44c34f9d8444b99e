import { ConversationUtils } from '../../../im/ConversationUtils';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';

/** Shows a group as the service has it now. One that is gone, or that the user was taken out of, leads back to the list. */
export async function fetchGroup(session: ChatSessionStore) {
  const found = await ConversationUtils.getConversationById(session.id);
  if (!found?.members.includes(userInfo!.userId)) {
    session.leaveForList();
    throw new Error(`No member of ${session.id} any more`);
  }
  session.setConversation(found);
  return found;
}

export const refreshGroup = (session: ChatSessionStore) => fetchGroup(session).catch((error) => console.log('[groups]', error));
