import type { Conversation } from './Conversation';
import { ask } from './IMConnectionMonitor';
import { storedConversation } from './storedConversation';

const ATTRIBUTE = 'rmConversationMembers';

/** The service changes the list itself, because several people may change it at the same moment. */
async function save(conversation: Conversation, isHidden: boolean) {
  const { userId } = userInfo!;
  if (!isHidden && !conversation.rmConversationMembers?.includes(userId)) return;
  const stored = storedConversation(conversation.id);
  if (isHidden) stored.add(ATTRIBUTE, userId);
  else stored.remove(ATTRIBUTE, userId);
  await stored.save();
  const told = conversation.tellOwnDevices();
  // Many can come back at once after a holiday, and the service leaves some of so many commands without an answer.
  if (isHidden) await told;
}

/** Fails if the service doesn't know one of the conversations, but still changes the others. */
async function change(conversations: { id: string }[], isHidden: boolean) {
  if (!conversations.length) return;
  const found = (await ask(async () => velkuIM.IMClient?.getAttributes(conversations.map(({ id }) => id)))) ?? [];
  const saves = found.map((conversation) => save(conversation, isHidden));
  await Promise.allSettled(saves);
  await Promise.all(saves);
  const missing = conversations.find(({ id }) => !found.some((conversation) => conversation.id === id));
  if (missing) throw new Error(`No conversation ${missing.id}`);
}

/** Hides conversations from the user's list, and shows them again, on all of their devices. */
export const ConversationVisibility = {
  rmConversations: (conversations: { id: string }[]) => change(conversations, true),
  showConversations: (conversations: { id: string }[]) => change(conversations, false),
};
