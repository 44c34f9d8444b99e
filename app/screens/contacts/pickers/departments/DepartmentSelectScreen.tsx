import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { theme } from '../../../../ui/theme';
import { FlatList } from '../../../../ui/views/FlatList';
import { Loaded } from '../../../../ui/views/Loaded';
import { SearchBarView } from '../../../../ui/views/SearchBarView';
import { SvgView } from '../../../../ui/views/SvgView';
import { ConfirmChoiceBar } from '../ConfirmChoiceBar';
import { type DepartmentRecord, type DepartmentSelectParams, DepartmentSelectStore } from './DepartmentSelectStore';

const ROW_HEIGHT = 45;
const ROWS_PER_SCREEN = Math.ceil(windowHeight / ROW_HEIGHT);

interface DepartmentItemProps {
  department: DepartmentRecord;
  store: DepartmentSelectStore;
  isLast: boolean;
}

const DepartmentItem = observer(({ department, store, isLast }: DepartmentItemProps) => {
  const isChecked = store.selection.has(department);
  return (
    <TouchableHighlight
      accessibilityRole={store.params.multiple ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      underlayColor={theme.fill_tap}
      onPress={() => store.check(department)}
    >
      <View style={styles.row}>
        <SvgView checked={isChecked} />
        <View style={[styles.line, isLast && styles.last]}>
          <Text numberOfLines={1} style={styles.name}>
            {department.name}
            {department.number !== undefined && ` (${department.number}人)`}
          </Text>
        </View>
      </View>
    </TouchableHighlight>
  );
});

/** Chooses departments of the current organisation. */
@observer
export class DepartmentSelectScreen extends BaseScreen<DepartmentSelectParams> {
  store = new DepartmentSelectStore(this.params);

  render() {
    const { store } = this;
    const { departListData, selection, selectAllFlag } = store;
    return (
      <View style={styles.page}>
        <SearchBarView keepsPunctuation placeholder="搜索" onChange={store.onSubmit} onSubmit={store.onSubmit} onCancel={store.onCancel} />
        <View style={styles.page}>
          <Loaded data={store.departments} load={store.fetchData}>
            {() => (
              <FlatList
                initialNumToRender={ROWS_PER_SCREEN}
                data={departListData}
                keyExtractor={({ id }) => id}
                renderItem={({ item, index }) => (
                  <DepartmentItem department={item} store={store} isLast={index === departListData.length - 1} />
                )}
                keyboardShouldPersistTaps="handled"
                showsVerticalScrollIndicator={false}
              />
            )}
          </Loaded>
        </View>
        <ConfirmChoiceBar
          count={selection.rows.length}
          single={!store.params.multiple}
          isAllChosen={selectAllFlag}
          onToggleAll={store.selectedAll}
          onConfirm={store.allotAction}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 25, backgroundColor: theme.fill_base },
  line: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  last: { borderBottomWidth: 0 },
  name: { fontSize: 16, lineHeight: 24, color: theme.color_text_base },
});
