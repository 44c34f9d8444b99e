import { requireConnection } from '../IMConnectionMonitor';
import { fetchList, insertConversations, noteListed } from './conversationList';
import {
  deleteConversation,
  getConversations,
  initUnreadMsg,
  keepConversation,
  noteNews,
  selectChangedConversations,
  selectConversationById,
  selectConversations,
  selectGroups,
  updateConversationFields,
} from './conversations';
import { fetchMissing, hasWholeHistory, loadMessages, loadWholePage, selectMessages, syncMessageAt, syncMessages } from './history';
import {
  deleteAllMessages,
  deleteMessage,
  getMessageById,
  insertConversationClearAt,
  insertMessage,
  selectArrived,
  selectUnsent,
} from './messages';
import { formatMessage, getSubsetsFromObj } from './rows';
import { getChatHistory, getGroup, getLaterMessages, getPreMessages, getSingleChatHistory } from './search';
import { conversationsOf, messagesOf, userDatabase } from './userDatabase';

/** The signed-in user's conversations and messages, as stored on the phone. */
export const ChatLocalDb = {
  initConversationModel: () => conversationsOf(userDatabase().sql),
  initMessageModel: () => messagesOf(userDatabase().sql),
  checkConnection: requireConnection,

  getConversations,
  insertConversations,
  keepConversation,
  fetchList,
  noteListed,
  noteNews,
  selectConversationById,
  selectConversations,
  selectChangedConversations,
  selectGroups,
  updateConversationFields,
  deleteConversation,
  initUnreadMsg,

  insertMessage,
  getMessageById,
  selectUnsent,
  selectArrived,
  deleteMessage,
  deleteAllMessages,
  insertConversationClearAt,

  selectMessages,
  loadMessages,
  loadWholePage,
  fetchMissing,
  hasWholeHistory,
  syncMessages,
  syncMessageAt,

  getGroup,
  getSingleChatHistory,
  getChatHistory,
  getLaterMessages,
  getPreMessages,

  getSubsetsFromObj,
  formatMessage,
};
