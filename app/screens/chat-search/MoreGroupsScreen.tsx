import { observer } from 'mobx-react';
import { BaseScreen } from '../../navigation/BaseScreen';
import { GroupRow } from './GroupRow';
import { MoreResultsHeader } from './MoreResultsHeader';
import { MoreGroupsPageStore, type MoreGroupsParams } from './MoreResultsStores';
import { ResultList } from './ResultList';
import { ResultsPage } from './ResultsPage';

@observer
export class MoreGroupsScreen extends BaseScreen<MoreGroupsParams> {
  store = new MoreGroupsPageStore(this.params);

  render() {
    const { searchString, groupList, onChange, onPressConversation } = this.store;
    return (
      <ResultsPage>
        <MoreResultsHeader searchString={searchString} onChange={onChange} />
        <ResultList
          title="群聊"
          rows={groupList}
          keyOf={({ id }) => id}
          renderRow={(group) => <GroupRow group={group} searchString={searchString} onPress={onPressConversation} />}
        />
      </ResultsPage>
    );
  }
}
