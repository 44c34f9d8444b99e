import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { PickerList } from './PickerList';
import type { PickerParams } from './PickerParams';
import { PickFooter } from './PickFooter';
import { type RoleRow, SelectRoleStore } from './SelectRoleStore';
import { TickRow } from './TickRow';

const keyOf = (row: RoleRow) => ('role' in row ? row.role.id : row.group.name);

const Row = observer(({ row, store }: { row: RoleRow; store: SelectRoleStore }) => {
  if ('role' in row) {
    const { role } = row;
    return <TickRow name={role.name} isChecked={store.ticks.has(role)} onPress={() => store.ticks.toggle(role)} />;
  }
  const { group, isOpen } = row;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={group.name}
      aria-expanded={isOpen}
      style={styles.group}
      onPress={() => store.toggleSection(group)}
    >
      <Text style={styles.name}>{group.name}</Text>
      <Icon name={isOpen ? 'shangjiantou' : 'xialajiantou1'} size={15} color="#17AAFF" />
      <Text style={styles.fold}>{isOpen ? '收起' : '展开'}</Text>
    </TouchableOpacity>
  );
});

/** Ticks what somebody works as. */
@observer
export class SelectRoleScreen extends BaseScreen<PickerParams> {
  store = new SelectRoleStore(this.params);

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <SearchBarView keepsPunctuation placeholder="请输入角色" onSubmit={store.onSubmit} onCancel={store.onCancel} />
        <PickerList data={store.rows} load={store.initData} keyOf={keyOf} renderRow={(row) => <Row row={row} store={store} />} />
        <PickFooter count={store.selectedNumber} disabled={!store.rows} onConfirm={store.onConfirm} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  group: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: theme.h_spacing_lg,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.fill_base,
  },
  name: { flex: 1, fontSize: 16, color: theme.color_text_base },
  fold: { fontSize: 14, color: '#17AAFF' },
});
