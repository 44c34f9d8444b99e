import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { meetInView } from '../../../im/people';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { PersonRow } from '../../../ui/people/PersonRow';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../ui/views/FlatList';
import { OnFocus } from '../../../ui/views/OnFocus';
import { GroupMemberListStore } from './GroupMemberListStore';
import type { GroupMember } from './members';
import { RoleName } from './RoleName';

const renderMember = ({ item }: { item: GroupMember }) => (
  <PersonRow avatar={item.avatar} name={item.showName} extra={<RoleName identify={item.identify} />} />
);

interface GroupMembersParams extends ChatSessionParams {
  canAdd: boolean;
}

@observer
export class GroupMembersScreen extends BaseScreen<GroupMembersParams> {
  session = this.params.session;
  store = new GroupMemberListStore(this.session);

  render() {
    const { found, onSubmit, onCancel, refreshConversion } = this.store;
    return (
      <>
        {this.params.canAdd && (
          <HeaderButton title="添加" onPress={() => navigate('SelectContactsScreen', { conversation: this.session.conversation })} />
        )}
        <OnFocus run={refreshConversion} />
        <AutoFocusSearchBar placeholder="搜索" isFocus={false} onSubmit={onSubmit} onCancel={onCancel} />
        <FlatList
          data={found}
          onViewableItemsChanged={meetInView}
          renderItem={renderMember}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.list}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({ list: { paddingBottom: FooterHeight } });
