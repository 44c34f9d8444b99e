import { observer } from 'mobx-react';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PERSONS_PER_SCREEN } from '../../../../ui/people/PersonRow';
import { FlatList } from '../../../../ui/views/FlatList';
import { Loaded } from '../../../../ui/views/Loaded';
import { SearchBarView } from '../../../../ui/views/SearchBarView';
import type { StaffListStore, StaffRow } from './StaffListStore';

interface StaffListProps {
  store: StaffListStore;
  renderRow: (row: StaffRow) => ReactElement;
  /** The bar below the list. */
  children: ReactNode;
}

function keyOf(row: StaffRow) {
  if ('group' in row) return `department ${row.section}`;
  return 'user' in row ? row.user.userId : `found ${row.found.userId}`;
}

/** A staff picker: the search, and below it the departments or the people found. */
export const StaffList = observer(({ store, renderRow, children }: StaffListProps) => (
  <View style={styles.page}>
    <SearchBarView
      ref={store.onSearchBarRef}
      keepsPunctuation
      placeholder="搜索"
      showCancelButton={store.searchBarFocus}
      onFocus={store.onFocus}
      onChange={store.setSearchString}
      onCancel={store.onCancel}
    />
    <Loaded data={store.isLoaded || undefined} load={store.initData}>
      {() => (
        <FlatList
          initialNumToRender={PERSONS_PER_SCREEN}
          data={store.rows}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderRow(item)}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.page}
        />
      )}
    </Loaded>
    {children}
  </View>
));

const styles = StyleSheet.create({ page: { flex: 1 } });
