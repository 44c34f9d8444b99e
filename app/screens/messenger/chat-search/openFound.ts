import { Toast } from '@ant-design/react-native';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { ContactSearchRecord } from '../../../im/FriendApi';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ConversationRow } from '../../../im/store/rows';
import type { ChatHistoryEntry } from '../../../im/store/search';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { openConversation, openPrivateChat } from '../../../stores/openChat';
import { LazyRequest } from '../../../ui/loading/attempt';

/** Fetches a conversation and opens it. If the user has none like that any more, it is deleted from the phone too. */
const openCurrent = (row: ConversationRow, open: (conversation: Conversation) => unknown, searchAgain: () => void) =>
  LazyRequest(async () => {
    const screen = screenInFront();
    const conversation = await ConversationUtils.getOwnConversation(row.id);
    if (conversation) return screen.isInFront() ? open(conversation) : undefined;
    await ChatLocalDb.deleteConversation(row);
    Toast.fail('该会话不存在', 2, searchAgain, false);
  }, '加载中');

export const openFoundContact = ({ id, sysName, avatar }: ContactSearchRecord) => openPrivateChat({ id, name: sysName, avatar });

export const openFoundGroup = (row: ConversationRow, searchAgain: () => void, leaveSearch = () => {}) =>
  openCurrent(
    row,
    (group) => {
      group.read().catch(() => {});
      leaveSearch();
      openConversation(group);
    },
    searchAgain,
  );

/** Opens a single match within its chat history, and several as a list. */
export const openFoundHistory = ({ conversation: row, message, count }: ChatHistoryEntry, searchString: string, searchAgain: () => void) =>
  openCurrent(
    row,
    async (conversation) => {
      const title = ConversationUtils.getConversationName(conversation);
      if (count === 1) return navigate('ChatHistoryConTextScreen', { conversation, message, title });
      const messages = await ChatLocalDb.getChatHistory(searchString, conversation);
      navigate('ChatHistoryDetailScreen', { conversation, messages, searchString });
    },
    searchAgain,
  );
