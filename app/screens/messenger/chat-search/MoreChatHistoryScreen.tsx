import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HistoryRow } from './HistoryRow';
import { MoreResultsHeader } from './MoreResultsHeader';
import { MoreChatHistoryPageStore, type MoreChatHistoryParams } from './MoreResultsStores';
import { ResultList } from './ResultList';
import { ResultsPage } from './ResultsPage';

@observer
export class MoreChatHistoryScreen extends BaseScreen<MoreChatHistoryParams> {
  store = new MoreChatHistoryPageStore(this.params);

  render() {
    const { foundFor, chatHistory, onPressChatHistory } = this.store;
    return (
      <ResultsPage>
        <MoreResultsHeader search={this.store} />
        <ResultList
          title="聊天记录"
          rows={chatHistory}
          keyOf={({ conversation }) => conversation.id}
          renderRow={(entry) => <HistoryRow entry={entry} searchString={foundFor} onPress={onPressChatHistory} />}
        />
      </ResultsPage>
    );
  }
}
