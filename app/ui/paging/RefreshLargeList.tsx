import { useMemo, useRef, useState, type ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet, Text, View, type FlatListProps } from 'react-native';
import { theme } from '../theme';
import type { PagedList } from './PagedListStore';

interface IndexPath {
  section: number;
  row: number;
}

interface RefreshLargeListProps<Row> extends Omit<FlatListProps<IndexPath>, 'data' | 'renderItem' | 'onRefresh' | 'style'> {
  data: { items: Row[] }[];
  /** Rows have fixed heights, so that a long list knows every place without drawing what lies before it. */
  heightForIndexPath: (path: IndexPath) => number;
  renderIndexPath: (path: IndexPath) => ReactElement | null;
  renderEmpty?: () => ReactElement | null;
  allLoaded?: boolean;
  onRefresh?: (list: PagedList) => void;
  onLoading?: (list: PagedList) => void;
}

/** The paged list view: pull down to refresh, reach the end for the next page. */
export function RefreshLargeList<Row>({
  data,
  heightForIndexPath,
  renderIndexPath,
  renderEmpty,
  allLoaded,
  onRefresh,
  onLoading,
  ...rest
}: RefreshLargeListProps<Row>) {
  const [refreshing, setRefreshing] = useState(false);
  const [loading, setLoading] = useState(false);
  const list = useRef<PagedList>({ endRefresh: () => setRefreshing(false), endLoading: () => setLoading(false) }).current;

  const paths = useMemo(() => data.flatMap(({ items }, section) => items.map((_, row) => ({ section, row }))), [data]);
  const offsets = useMemo(() => {
    const ends = [0];
    for (const path of paths) ends.push(ends[ends.length - 1] + heightForIndexPath(path));
    return ends;
    // Heights are fixed: a new function gives the same ones.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [paths]);

  const refresh = () => {
    setRefreshing(true);
    onRefresh?.(list);
  };
  const loadMore = () => {
    if (loading || allLoaded || !paths.length || !onLoading) return;
    setLoading(true);
    onLoading(list);
  };

  return (
    <FlatList
      {...rest}
      style={styles.list}
      data={paths}
      keyExtractor={({ section, row }) => `${section}-${row}`}
      renderItem={({ item }) => <View style={{ height: heightForIndexPath(item) }}>{renderIndexPath(item)}</View>}
      getItemLayout={(_, index) => ({ index, offset: offsets[index], length: offsets[index + 1] - offsets[index] })}
      ListEmptyComponent={renderEmpty}
      ListFooterComponent={
        paths.length ? <Text style={styles.footer}>{allLoaded ? '已全部加载完毕' : loading ? '正在加载数据...' : ''}</Text> : null
      }
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: { textAlign: 'center', fontSize: 14, color: theme.color_text_caption, paddingVertical: theme.v_spacing_lg },
});
