import { awaitConnection } from './IMConnectionMonitor';

const ATTRIBUTE = 'rmConversationMembers';

/** One id that the service does not know fails the call; the others are saved all the same. */
async function change(conversations: { id: string }[], next: (hiddenBy: string[]) => string[]) {
  if (!conversations.length) return;
  await awaitConnection();
  const found = (await velkuIM.IMClient?.getAttributes(conversations.map(({ id }) => id))) ?? [];
  const saves = found.map(async (conversation) => {
    const hiddenBy = conversation.rmConversationMembers ?? [];
    const changed = next(hiddenBy);
    if (changed.length !== hiddenBy.length) await conversation.set(ATTRIBUTE, changed);
  });
  await Promise.allSettled(saves);
  await Promise.all(saves);
  const missing = conversations.find(({ id }) => !found.some((conversation) => conversation.id === id));
  if (missing) throw new Error(`No conversation ${missing.id}`);
}

/** Takes conversations off the user's list, and puts them back, on all of the user's devices. */
export const ConversationVisibility = {
  rmConversations: (conversations: { id: string }[]) => change(conversations, (hiddenBy) => [...hiddenBy, userInfo!.userId]),

  showConversations: (conversations: { id: string }[]) =>
    change(conversations, (hiddenBy) => hiddenBy.filter((id) => id !== userInfo!.userId)),
};
