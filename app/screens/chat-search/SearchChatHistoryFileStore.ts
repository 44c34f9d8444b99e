import { leancloud } from '@velku/im';
import { action, observable } from 'mobx';
import type { MessageRow } from '../../im/store/rows';
import { navigate } from '../../navigation/NavigationService';
import { newestOnly } from '../../services/newestOnly';
import { searchOpenChat } from './searchOpenChat';

/** The files of the open conversation. */
export class SearchChatHistoryFileStore {
  @observable.ref accessor messages: MessageRow[] = [];

  private begin = newestOnly();

  /** Those whose names hold the text; without one, all. */
  initMsg = async (filter = '') => {
    const isNewest = this.begin();
    const messages = await searchOpenChat({ type: [leancloud.MsgType.FILE], keywords: filter });
    if (isNewest()) this.show(messages);
  };

  onCancel = () => this.initMsg();

  onPress = (message: MessageRow) => navigate('DocViewerScreen', { msg: message });

  @action private show(messages: MessageRow[]) {
    this.messages = messages;
  }
}
