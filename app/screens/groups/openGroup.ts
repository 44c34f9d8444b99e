import { ConversationUtils } from '../../im/ConversationUtils';
import { navigate } from '../../navigation/NavigationService';
import { ChatSessionStore } from '../../stores/ChatSessionStore';

/** The conversation that all these screens work on. */
export const openGroup = () => ChatSessionStore.conversation!;

/** Shows it as the service has it now. One that is gone, or that the user was taken out of, leads back to the list. */
export async function fetchGroup() {
  const { id } = openGroup();
  const found = await ConversationUtils.getConversationById(id);
  const isStillOpen = openGroup().id === id;
  if (!found?.members.includes(userInfo!.userId)) {
    if (isStillOpen) navigate('ChatHomeScreen');
    throw new Error(`No member of ${id} any more`);
  }
  if (isStillOpen) ChatSessionStore.setConversation(found);
  return found;
}

export const refreshGroup = () => fetchGroup().catch((error) => console.log('[groups]', error));
