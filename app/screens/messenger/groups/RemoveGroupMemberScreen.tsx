import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { PersonRow } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../ui/views/FlatList';
import type { GroupMember } from './members';
import { RemoveGroupMemberStore, type RemoveMemberParams } from './RemoveGroupMemberStore';
import { RoleName } from './RoleName';

const ConfirmButton = observer(function ConfirmButton({ store }: { store: RemoveGroupMemberStore }) {
  const { length } = store.delIds;
  return (
    <AppHeaderButtons>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!length}
        hitSlop={9}
        style={[styles.button, !length && styles.pale]}
        onPress={store.confirm}
      >
        <Text style={styles.buttonText}>{length ? `删除(${length})` : '删除'}</Text>
      </TouchableOpacity>
    </AppHeaderButtons>
  );
});

/** Chooses the members to remove. The screen that opened this one asks for confirmation and removes them. */
@observer
export class RemoveGroupMemberScreen extends BaseScreen<RemoveMemberParams> {
  store = new RemoveGroupMemberStore(this.params);

  renderMember = ({ item: { id, avatar, showName, identify } }: { item: GroupMember }) => (
    <PersonRow
      avatar={avatar}
      name={showName}
      extra={<RoleName identify={identify} />}
      checked={this.store.delIds.includes(id)}
      onPress={() => this.store.onPressItem(id)}
    />
  );

  render() {
    const { found, delIds, onSubmit, onCancel } = this.store;
    return (
      <>
        <Header headerRight={() => <ConfirmButton store={this.store} />} />
        <AutoFocusSearchBar placeholder="搜索" onSubmit={onSubmit} onCancel={onCancel} />
        <FlatList
          data={found}
          extraData={delIds}
          renderItem={this.renderMember}
          contentContainerStyle={styles.list}
          automaticallyAdjustKeyboardInsets
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingBottom: FooterHeight },
  button: {
    marginHorizontal: theme.h_spacing_sm,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: theme.brand_error,
  },
  pale: { opacity: 0.4 },
  buttonText: { fontSize: 13, color: '#fff' },
});
