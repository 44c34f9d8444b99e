import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { openPrivateChat } from '../../../stores/openChat';
import { PersonRow } from '../../../ui/people/PersonRow';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { FriendsStore } from './FriendsStore';
import { SearchableList } from './SearchableList';

const addFriend = () => (
  <AppHeaderButtons>
    <Item title="添加好友" onPress={() => navigate('MyFriendAddFriendScreen')} />
  </AppHeaderButtons>
);

@observer
export class FriendsScreen extends BaseScreen {
  store = new FriendsStore();

  render() {
    const { friendList, getFriendList } = this.store;
    return (
      <>
        <Header headerRight={addFriend} />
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
