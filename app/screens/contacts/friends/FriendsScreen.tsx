import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { navigate } from '../../../navigation/NavigationService';
import { openPrivateChat } from '../../../stores/openChat';
import { PersonRow } from '../../../ui/people/PersonRow';
import { FriendsStore } from './FriendsStore';
import { SearchableList } from './SearchableList';

@observer
export class FriendsScreen extends BaseScreen {
  store = new FriendsStore();

  render() {
    const { friendList, getFriendList } = this.store;
    return (
      <>
        <HeaderButton title="添加好友" onPress={() => navigate('MyFriendAddFriendScreen')} />
        <SearchableList
          data={friendList}
          keyOf={({ id }) => id}
          onSearch={getFriendList}
          renderRow={({ friendId, friendName, avatar, remark }) => (
            <PersonRow
              avatar={avatar}
              name={friendName}
              brief={remark}
              hasNext
              onPress={() => openPrivateChat({ id: friendId, name: friendName, avatar })}
            />
          )}
        />
      </>
    );
  }
}
