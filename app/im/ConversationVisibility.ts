import { ask } from './IMConnectionMonitor';

const ATTRIBUTE = 'rmConversationMembers';

/** Fails if the service doesn't know one of the conversations, but still changes the others. */
async function change(conversations: { id: string }[], next: (hiddenBy: string[]) => string[]) {
  if (!conversations.length) return;
  const found = (await ask(async () => velkuIM.IMClient?.getAttributes(conversations.map(({ id }) => id)))) ?? [];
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

/** Hides conversations from the user's list, and shows them again, on all of their devices. */
export const ConversationVisibility = {
  rmConversations: (conversations: { id: string }[]) => change(conversations, (hiddenBy) => [...hiddenBy, userInfo!.userId]),

  showConversations: (conversations: { id: string }[]) =>
    change(conversations, (hiddenBy) => hiddenBy.filter((id) => id !== userInfo!.userId)),
};
