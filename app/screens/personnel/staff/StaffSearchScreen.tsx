import { observer } from 'mobx-react';
import { View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { PersonRow, PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ReloadView } from '../../../ui/views/ReloadView';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import type { FoundStaff } from '../api';
import { StaffSearchStore } from './StaffSearchStore';

const renderRow = ({ item: { id, name, uri, phone } }: { item: FoundStaff }) => (
  <PersonRow avatar={uri} name={name} brief={phone} hasNext onPress={() => navigate('OfficialStaffDetailScreen', { id })} />
);

@observer
export class StaffSearchScreen extends BaseScreen<{ orgId: string }> {
  store = new StaffSearchStore();

  renderFound() {
    const { memberList, hasFailed, getMember } = this.store;
    if (hasFailed) return <ReloadView onReload={() => getMember()} />;
    return (
      <FlatList
        initialNumToRender={PERSONS_PER_SCREEN}
        data={memberList}
        keyExtractor={({ id }) => id}
        renderItem={renderRow}
        ListEmptyComponent={memberList && <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="没有找到相关结果" />}
        automaticallyAdjustKeyboardInsets
      />
    );
  }

  render() {
    const { onChange, getMember, onBlur, clear, renew } = this.store;
    return (
      <View style={{ flex: 1 }}>
        <OnFocus run={renew} />
        <SearchBarView
          autoFocus
          keepsPunctuation
          placeholder="请输入姓名"
          onChange={onChange}
          onSubmit={getMember}
          onBlur={onBlur}
          onCancel={clear}
        />
        {this.renderFound()}
      </View>
    );
  }
}
