import { observer } from 'mobx-react';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { GroupRow } from './GroupRow';
import { MyGroupsStore } from './MyGroupsStore';
import { SearchableList } from './SearchableList';

const createGroup = () => (
  <AppHeaderButtons>
    <Item title="创建群聊" onPress={() => navigate('SelectContactsScreen')} />
  </AppHeaderButtons>
);

@observer
export class MyGroupsScreen extends BaseScreen {
  store = new MyGroupsStore();

  render() {
    const { groupList, getGroupList, onPressConversation } = this.store;
    return (
      <>
        <Header headerRight={createGroup} />
        <SearchableList
          data={groupList}
          keyOf={({ id }) => id}
          onSearch={getGroupList}
          renderRow={(group) => (
            <GroupRow
              name={ConversationUtils.getConversationName(group)}
              size={group.members.length}
              onPress={() => onPressConversation(group)}
            />
          )}
        />
      </>
    );
  }
}
