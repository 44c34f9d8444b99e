import { ConversationUtils } from '../../../im/ConversationUtils';
import type { ContactSearchRecord } from '../../../im/FriendApi';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ConversationRow } from '../../../im/store/rows';
import type { ChatHistoryEntry } from '../../../im/store/search';
import { navigate } from '../../../navigation/NavigationService';
import { openConversation, openPrivateChat, openStored } from '../../../stores/openChat';

export const openFoundContact = ({ id, sysName, avatar }: ContactSearchRecord) => openPrivateChat({ id, name: sysName, avatar });

export const openFoundGroup = (row: ConversationRow, searchAgain: () => void, leaveSearch = () => {}) =>
  openStored(row, searchAgain, (group) => {
    group.read().catch(() => {});
    leaveSearch();
    openConversation(group);
  });

/** Opens a single match within its chat history, and several as a list. */
export const openFoundHistory = ({ conversation: row, message, count }: ChatHistoryEntry, searchString: string, searchAgain: () => void) =>
  openStored(row, searchAgain, async (conversation) => {
    const title = ConversationUtils.getConversationName(conversation);
    if (count === 1) return navigate('ChatHistoryConTextScreen', { conversation, message, title });
    const messages = await ChatLocalDb.getChatHistory(searchString, conversation);
    navigate('ChatHistoryDetailScreen', { conversation, messages, searchString });
  });
