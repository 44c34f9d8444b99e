import type { Conversation } from '../../../im/Conversation';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { IMStore } from '../../../stores/IMStore';

/** What the list and its title need to know of an organisation's conversation. */
export type Organisation = Pick<Conversation, 'id' | 'name' | 'orgInfo'>;

export const isOrganisation = ({ system, creator }: Pick<Conversation, 'system' | 'creator'>) => system && creator === 'org';

/** The organisations in the message list, the latest first. */
export const selectOrganisations = async () => (await ChatLocalDb.selectConversations()).filter(isOrganisation);

/** Puts an organisation back into the message list if the user had removed it there. */
export async function showAgain(conversation: Conversation) {
  const row = await ChatLocalDb.selectConversationById(conversation.id);
  if (row?.isShow) return;
  await ChatLocalDb.insertConversations([conversation], true);
  await IMStore.getConversationsFromLocal();
}
