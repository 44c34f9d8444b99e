import { observer } from 'mobx-react';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { navigate } from '../../../navigation/NavigationService';
import { GroupRow } from './GroupRow';
import { MyGroupsStore } from './MyGroupsStore';
import { SearchableList } from './SearchableList';

@observer
export class MyGroupsScreen extends BaseScreen {
  store = new MyGroupsStore();

  render() {
    const { groupList, getGroupList, onPressConversation } = this.store;
    return (
      <>
        <HeaderButton title="创建群聊" onPress={() => navigate('SelectContactsScreen')} />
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
