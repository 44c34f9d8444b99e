import { useRef, type ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { theme } from '../../ui/theme';
import { SearchBarView } from '../../ui/views';
import { PERSONS_PER_SCREEN } from './PersonRow';

interface SearchableListProps<Row> {
  data: Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  isRefreshing: boolean;
  /** Hears every change; an empty text asks for everything, as pulling the list down does. */
  onSearch: (text: string) => void;
}

/** A list below the search bar that filters it while the user types. */
export function SearchableList<Row>({ data, keyOf, renderRow, isRefreshing, onSearch }: SearchableListProps<Row>) {
  const searchBar = useRef<SearchBarView>(null);
  const refresh = () => {
    searchBar.current?.clearText();
    onSearch('');
  };
  return (
    <View style={styles.page}>
      <SearchBarView ref={searchBar} placeholder="搜索" inputLengthLimit={1000} onChange={onSearch} onCancel={() => onSearch('')} />
      <FlatList
        initialNumToRender={PERSONS_PER_SCREEN}
        data={data}
        keyExtractor={keyOf}
        renderItem={({ item }) => renderRow(item)}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight },
});
