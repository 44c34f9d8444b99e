import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { PickerBar } from '../../../ui/people/PickerBar';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { SvgView } from '../../../ui/views/SvgView';
import { PickerList } from './PickerList';
import { type DepartmentRow, type SelectDepartmentParams, SelectDepartmentStore } from './SelectDepartmentStore';

const Department = observer(({ row: { node, depth, isActive }, store }: { row: DepartmentRow; store: SelectDepartmentStore }) => {
  const isChecked = store.ticks.has(node);
  return (
    <View style={[styles.row, { paddingLeft: theme.h_spacing_lg + 15 * depth }]}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={node.name}
        aria-checked={isChecked}
        style={styles.tick}
        onPress={() => store.ticks.toggle(node)}
      >
        <SvgView checked={isChecked} />
        <Text numberOfLines={1} style={styles.name}>
          {node.name}
        </Text>
      </TouchableOpacity>
      {isActive !== undefined && (
        <TouchableOpacity accessibilityRole="button" style={styles.fold} onPress={() => store.toggleFold(node)}>
          <SvgView checked={isActive} name={['shangjiantou', 'xialajiantou1']} color={['#17aaFF', '#17aaFF']} />
          <Text style={styles.foldText}>{isActive ? '收起' : '展开'}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
});

const Footer = observer(({ store }: { store: SelectDepartmentStore }) => (
  <PickerBar>
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel="全选"
      aria-checked={store.isAllSelected}
      style={styles.all}
      onPress={store.toggleAll}
    >
      <SvgView checked={store.isAllSelected} />
      <Text style={styles.name}>全选</Text>
    </TouchableOpacity>
    <Text style={styles.count}>已选择{store.selectedNumber}:部门</Text>
    <LGButton colors={['#1aaaF3', '#45C9FF']} style={styles.confirm} disabled={!store.dataCourse} onPress={store.onConfirm}>
      确定
    </LGButton>
  </PickerBar>
));

/** Ticks departments in their tree. */
@observer
export class SelectDepartmentScreen extends BaseScreen<SelectDepartmentParams> {
  store = new SelectDepartmentStore(this.params);

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <SearchBarView keepsPunctuation placeholder="请输入部门名称" onChange={store.onSearchChange} onCancel={store.onCancel} />
        <PickerList
          data={store.rows}
          load={store.fetch}
          keyOf={({ node }) => node.id}
          renderRow={(row) => <Department row={row} store={store} />}
        />
        <Footer store={store} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
    backgroundColor: theme.fill_base,
  },
  tick: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, fontSize: 16, color: theme.color_text_base },
  fold: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 15 },
  foldText: { fontSize: 14, color: '#17aaFF' },
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { flex: 1, fontSize: 14, color: theme.color_text_paragraph },
  confirm: { width: 90 },
});
