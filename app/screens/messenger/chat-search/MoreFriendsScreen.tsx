import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FriendRow, keyOfFriend } from './FriendRow';
import { MoreResultsHeader } from './MoreResultsHeader';
import { MoreFriendsPageStore, type MoreFriendsParams } from './MoreResultsStores';
import { ResultList } from './ResultList';
import { ResultsPage } from './ResultsPage';

@observer
export class MoreFriendsScreen extends BaseScreen<MoreFriendsParams> {
  store = new MoreFriendsPageStore(this.params);

  render() {
    const { foundFor, friendList, onCreateConversation } = this.store;
    return (
      <ResultsPage>
        <MoreResultsHeader search={this.store} />
        <ResultList
          title="联系人"
          rows={friendList}
          keyOf={keyOfFriend}
          renderRow={(friend) => <FriendRow friend={friend} searchString={foundFor} onPress={onCreateConversation} />}
        />
      </ResultsPage>
    );
  }
}
