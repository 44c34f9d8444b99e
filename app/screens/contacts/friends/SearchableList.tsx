import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PullToRefresh } from '../../../native/PullToRefresh';
import { PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';
import { SearchBarView } from '../../../ui/views/SearchBarView';

interface SearchableListProps<Row> {
  /** Missing until it is loaded. */
  data: Row[] | undefined;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Called with the text after every change; an empty text means everything. It resolves when the list has been loaded. */
  onSearch: (text: string) => Promise<unknown>;
}

/** A list below the search bar that filters it while the user types. Pulling it down ends the search. */
export function SearchableList<Row>({ data, keyOf, renderRow, onSearch }: SearchableListProps<Row>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const searchBar = useRef<SearchBarView>(null);
  const sought = useRef('');

  const search = (text: string) => {
    sought.current = text;
    return onSearch(text);
  };
  const refresh = async () => {
    searchBar.current?.clearText();
    setRefreshing(true);
    await search('');
    setRefreshing(false);
  };
  return (
    <View style={styles.page}>
      <SearchBarView
        ref={searchBar}
        placeholder="搜索"
        inputLengthLimit={1000}
        keepsPunctuation
        onChange={search}
        onCancel={() => search('')}
      />
      {/* In the chat above, a friendship may have ended, or a group have been left. */}
      <Loaded data={data} load={() => onSearch(sought.current)} loadsOnFocus>
        {(rows) => (
          <FlatList
            initialNumToRender={PERSONS_PER_SCREEN}
            data={rows}
            keyExtractor={keyOf}
            renderItem={({ item }) => renderRow(item)}
            refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            style={styles.page}
            contentContainerStyle={styles.list}
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight },
});
