import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import type { OperationHistoryEntry } from '../../../services/students/OperationHistoryEntry';
import type { StuSignedType } from '../../../services/students/StudentRecord';
import { theme } from '../../../ui/theme';
import { EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ReloadView } from '../../../ui/views/ReloadView';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { HistoryItemView } from './HistoryItemView';
import { StuOperationHistoryStore } from './StuOperationHistoryStore';

const Entry = observer(({ store, entry, index }: { store: StuOperationHistoryStore; entry: OperationHistoryEntry; index: number }) => (
  <HistoryItemView
    recordItem={entry}
    isFirst={index === 0}
    isLast={index === store.pageData.length - 1}
    checked={store.unfolded.has(entry)}
    setDescriptionAction={store.setDescriptionAction}
  />
));

/** Everything that was done to a student. */
@observer
export class StuOperationHistoryScreen extends BaseScreen<{ stuId: string; stuSignedType?: StuSignedType }> {
  store = new StuOperationHistoryStore(this.params.stuId);

  componentDidMount() {
    void this.store.initIterator();
  }

  openFilter = () =>
    navigate('StuOperationHistoryFilterScreen', {
      ...this.store.params,
      stuSignedType: this.params.stuSignedType,
      callBack: (startTime, endTime, status) => this.store.setFilter({ startTime, endTime, status }),
    });

  onListRef = (list: FlatList | null) =>
    this.store.onListRef(list && { scrollTo: ({ y }, animated) => list.scrollToOffset({ offset: y, animated }) });

  render() {
    const { store } = this;
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <OnFocus run={store.loadMissing} />
        <SearchBarView
          ref={store.onSearchBarRef}
          placeholder="请输入操作人姓名"
          keepsPunctuation
          onChange={store.onSearchChange}
          onSubmit={store.onSubmit}
          onCancel={store.onCancel}
          onBlur={store.onBlur}
        />
        <FlatList
          ref={this.onListRef}
          data={store.pageData}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <Entry store={store} entry={item} index={index} />}
          ListEmptyComponent={
            store.isMissing && !store.loading ? (
              <ReloadView onReload={store.loadMissing} />
            ) : (
              <EmptyView emptyText="暂时没有数据~" loading={store.loading} />
            )
          }
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          style={styles.list}
          contentContainerStyle={styles.entries}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: theme.fill_base },
  entries: { flexGrow: 1, paddingTop: 20, paddingBottom: FooterHeight },
});
