import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { MessageRow } from '../../../im/store/rows';
import { navigate } from '../../../navigation/NavigationService';
import { oneByOne, TypedSearch } from './TypedSearch';

export interface ChatHistoryDetailParams {
  conversation: Conversation;
  messages: MessageRow[];
  searchString: string;
}

export class ChatHistoryDetailStore extends TypedSearch<MessageRow> {
  readonly conversation: Conversation;
  readonly name: string;

  constructor({ conversation, messages, searchString }: ChatHistoryDetailParams) {
    super(
      oneByOne((text) => ChatLocalDb.getChatHistory(text, conversation)),
      searchString,
      messages,
    );
    this.conversation = conversation;
    this.name = ConversationUtils.getConversationName(conversation);
  }

  get messages() {
    return this.found;
  }

  onPressChatItem = (message: MessageRow) =>
    navigate('ChatHistoryConTextScreen', { title: this.name, conversation: this.conversation, message });
}
