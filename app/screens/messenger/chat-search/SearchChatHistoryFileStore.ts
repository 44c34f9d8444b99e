import { MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import type { MessageRow } from '../../../im/store/rows';
import { navigate } from '../../../navigation/NavigationService';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { searchChat } from './searchChat';

/** The files of a conversation whose names contain the search text, or all. */
export class SearchChatHistoryFileStore extends RecordStore<MessageRow[], [filter?: string]> {
  constructor(conversation: Conversation) {
    super('加载中', (keywords) => searchChat(conversation, { type: [MsgType.FILE], keywords }));
  }

  get messages() {
    return this.data;
  }

  initMsg = this.load;

  onCancel = () => this.initMsg();

  onPress = (message: MessageRow) => navigate('DocViewerScreen', { msg: message });
}
