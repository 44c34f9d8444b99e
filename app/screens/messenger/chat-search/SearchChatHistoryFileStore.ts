import { action, observable } from 'mobx';
import { MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import type { MessageRow } from '../../../im/store/rows';
import { navigate } from '../../../navigation/NavigationService';
import { newestOnly } from '../../../services/newestOnly';
import { searchChat } from './searchChat';

/** The files of a conversation. */
export class SearchChatHistoryFileStore {
  @observable.ref accessor messages: MessageRow[] = [];

  private begin = newestOnly();

  constructor(private readonly conversation: Conversation) {}

  /** The files whose names contain the search text, or all. */
  initMsg = async (filter = '') => {
    const isNewest = this.begin();
    const messages = await searchChat(this.conversation, { type: [MsgType.FILE], keywords: filter });
    if (isNewest()) this.show(messages);
  };

  onCancel = () => this.initMsg();

  onPress = (message: MessageRow) => navigate('DocViewerScreen', { msg: message });

  @action private show(messages: MessageRow[]) {
    this.messages = messages;
  }
}
