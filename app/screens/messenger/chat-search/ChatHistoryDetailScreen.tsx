import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type ChatHistoryDetailParams, ChatHistoryDetailStore } from './ChatHistoryDetailStore';
import { FoundMessages } from './FoundMessages';
import { MoreResultsHeader } from './MoreResultsHeader';
import { ResultsPage } from './ResultsPage';

/** Shows the messages found in one conversation. */
@observer
export class ChatHistoryDetailScreen extends BaseScreen<ChatHistoryDetailParams> {
  store = new ChatHistoryDetailStore(this.params);

  render() {
    const { foundFor, conversation, name, messages, onPressChatItem } = this.store;
    return (
      <ResultsPage>
        <MoreResultsHeader search={this.store} prefix={name} placeholder="查找聊天记录" />
        <FoundMessages name={name} conversation={conversation} messages={messages} searchString={foundFor} onPress={onPressChatItem} />
      </ResultsPage>
    );
  }
}
