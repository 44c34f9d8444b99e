import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { GroupRow } from './GroupRow';
import { MoreResultsHeader } from './MoreResultsHeader';
import { MoreGroupsPageStore, type MoreGroupsParams } from './MoreResultsStores';
import { ResultList } from './ResultList';
import { ResultsPage } from './ResultsPage';

@observer
export class MoreGroupsScreen extends BaseScreen<MoreGroupsParams> {
  store = new MoreGroupsPageStore(this.params);

  render() {
    const { foundFor, groupList, onPressConversation } = this.store;
    return (
      <ResultsPage>
        <MoreResultsHeader search={this.store} />
        <ResultList
          title="群聊"
          rows={groupList}
          keyOf={({ id }) => id}
          renderRow={(group) => <GroupRow group={group} searchString={foundFor} onPress={onPressConversation} />}
        />
      </ResultsPage>
    );
  }
}
