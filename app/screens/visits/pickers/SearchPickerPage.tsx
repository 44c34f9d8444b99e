import { observer } from 'mobx-react';
import { type ReactElement, type ReactNode, useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshLargeList } from '../../../ui/paging';
import { SearchBarView } from '../../../ui/views';
import { ReloadView } from '../../../ui/views/ReloadView';
import type { SearchPickerStore } from './SearchPickerStore';

interface SearchPickerPageProps<Row extends { id: string }> {
  store: SearchPickerStore<Row>;
  placeholder: string;
  /** How many there are. */
  count?: ReactNode;
  rowHeight: number;
  /** The same function at each drawing. */
  renderRow: (row: Row, isLast: boolean) => ReactElement;
  renderEmpty: () => ReactElement;
  /** The list can be pulled to load anew. */
  refreshes?: boolean;
  /** The bar below the list. */
  children?: ReactNode;
}

/** A picker below its header: search, count, everything that can be chosen. */
export const SearchPickerPage = observer(<Row extends { id: string }>(props: SearchPickerPageProps<Row>) => {
  const { store, placeholder, count, rowHeight, renderRow, renderEmpty, refreshes, children } = props;
  useEffect(() => void store.fetch(), [store]);
  const height = useCallback(() => rowHeight, [rowHeight]);
  const render = useCallback(
    ({ row: index }: { row: number }, row: Row) => renderRow(row, index === store.data!.length - 1),
    [renderRow, store],
  );
  return (
    <View style={styles.page}>
      <SearchBarView
        ref={store.onSearchBarRef}
        keepsPunctuation
        placeholder={placeholder}
        onChange={store.onSearchChange}
        onSubmit={store.onSubmit}
        onCancel={store.onCancel}
        onBlur={store.onBlur}
      />
      {count}
      {store.data || store.isLoading ? (
        <RefreshLargeList
          data={store.sections}
          heightForIndexPath={height}
          renderIndexPath={render}
          renderEmpty={() => (store.data ? renderEmpty() : null)}
          onRefresh={refreshes ? store.onRefresh : undefined}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets={!children}
        />
      ) : (
        <View style={styles.page}>
          <ReloadView text="列表没有加载出来" onReload={store.fetch} />
        </View>
      )}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
