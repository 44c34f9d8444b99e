import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { TagChip } from '../../../ui/filter/TagChip';
import { PickedButton } from '../../../ui/people/PickedBar';
import { PickerBar } from '../../../ui/people/PickerBar';
import { EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { type GoodsPickerParams, GoodsPickerStore, type GoodsRow } from './GoodsPickerStore';
import { GoodsRowView } from './GoodsRow';

const keyOf = (row: GoodsRow) => ('sort' in row ? `sort ${row.section}` : row.item.id);

/** Picks one item for a form. */
@observer
export class SelectGoodsScreen extends BaseScreen<GoodsPickerParams> {
  store = new GoodsPickerStore(this.params);

  renderList = () => (
    <FlatList
      initialNumToRender={20}
      data={this.store.rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => <GoodsRowView row={item} store={this.store} />}
      ListEmptyComponent={<EmptyView emptyText="没有物品" />}
      keyboardShouldPersistTaps="handled"
    />
  );

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <SearchBarView ref={store.onSearchBarRef} keepsPunctuation placeholder="搜索" onSubmit={store.onSubmit} />
        <View style={styles.page}>
          <Loaded key={store.searches} data={store.data} load={store.load}>
            {this.renderList}
          </Loaded>
        </View>
        <PickerBar>
          <View style={styles.picked}>
            {store.selected && (
              <TagChip title={store.selected.name} checked checkedBackgroundColor="#DBF2FF" checkedTextColor="#17aaFF" fontSize={13} />
            )}
          </View>
          <PickedButton count={store.selected ? 1 : 0} capacity={1} onConfirm={store.onConfirm} />
        </PickerBar>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picked: { flex: 1, alignItems: 'flex-start' },
});
