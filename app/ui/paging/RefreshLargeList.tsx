import { observer } from 'mobx-react';
import { useImperativeHandle, useMemo, useRef, useState, type ReactElement, type Ref } from 'react';
import { FlatList, StyleSheet, Text, View, type FlatListProps } from 'react-native';
import { PullToRefresh } from '../../native/PullToRefresh';
import { theme } from '../theme';
import type { PagedList } from './PagedListStore';
import { useLoadMore } from './useLoadMore';

interface IndexPath {
  section: number;
  row: number;
}

type Draw = () => ReactElement | null;

interface RefreshLargeListProps<Row> extends Omit<FlatListProps<IndexPath>, 'data' | 'renderItem' | 'onRefresh' | 'style'> {
  ref?: Ref<Required<PagedList>>;
  data: { items: Row[] }[];
  /** Rows have fixed heights, so that a long list knows every place without drawing what lies before it. */
  heightForIndexPath: (path: IndexPath) => number;
  renderIndexPath: (path: IndexPath) => ReactElement | null;
  renderHeader?: Draw;
  renderEmpty?: Draw;
  allLoaded?: boolean;
  /** Both get the list, and end what they have begun with its `endRefresh` and `endLoading`. */
  onRefresh?: (list: PagedList) => void;
  onLoading?: (list: PagedList) => void;
}

/** Each part follows what it shows: a change in one item redraws one row. */
const Drawn = observer(({ draw }: { draw: Draw }) => draw());

/** The paged list view: pull down to refresh, reach the end for the next page. */
export function RefreshLargeList<Item>({
  ref,
  data,
  heightForIndexPath,
  renderIndexPath,
  renderHeader,
  renderEmpty,
  allLoaded = false,
  onRefresh,
  onLoading,
  ...rest
}: RefreshLargeListProps<Item>) {
  const [refreshing, setRefreshing] = useState(false);
  const [height, setHeight] = useState(0);
  const flatList = useRef<FlatList>(null);

  const paths = useMemo(() => data.flatMap(({ items }, section) => items.map((_, row) => ({ section, row }))), [data]);
  const offsets = useMemo(() => {
    const ends = [0];
    for (const path of paths) ends.push(ends[ends.length - 1] + heightForIndexPath(path));
    return ends;
  }, [paths, heightForIndexPath]);

  const more = useLoadMore({
    rows: paths.length,
    hasRoom: offsets[paths.length] < height,
    canLoad: !!onLoading && !allLoaded && paths.length > 0,
    onLoad: () => onLoading!(list),
  });
  const list = useRef({
    endRefresh: () => setRefreshing(false),
    endLoading: more.endLoading,
    scrollTo: ({ y }: { y: number }, animated = true) => flatList.current?.scrollToOffset({ offset: y, animated }),
  }).current;
  useImperativeHandle(ref, () => list, [list]);

  const refresh = () => {
    setRefreshing(true);
    onRefresh!(list);
  };

  return (
    <FlatList
      windowSize={7}
      {...rest}
      {...more.pull}
      ref={flatList}
      style={styles.list}
      contentContainerStyle={[!paths.length && styles.empty, rest.contentContainerStyle]}
      data={paths}
      keyExtractor={({ section, row }) => `${section}-${row}`}
      renderItem={({ item }) => (
        <View style={{ height: heightForIndexPath(item) }}>
          <Drawn draw={() => renderIndexPath(item)} />
        </View>
      )}
      getItemLayout={(_, index) => ({ index, offset: offsets[index], length: offsets[index + 1] - offsets[index] })}
      ListHeaderComponent={renderHeader && <Drawn draw={renderHeader} />}
      ListEmptyComponent={renderEmpty && <Drawn draw={renderEmpty} />}
      ListFooterComponent={
        paths.length ? <Text style={styles.footer}>{allLoaded ? '已全部加载完毕' : onLoading && more.title}</Text> : null
      }
      onScroll={(event) => {
        more.pull.onScroll?.(event);
        rest.onScroll?.(event);
      }}
      onLayout={(event) => {
        setHeight(event.nativeEvent.layout.height);
        rest.onLayout?.(event);
      }}
      refreshControl={onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      onEndReached={more.load}
      onEndReachedThreshold={0.5}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { flexGrow: 1 },
  footer: {
    minHeight: 20 + 2 * theme.v_spacing_lg,
    lineHeight: 20,
    paddingVertical: theme.v_spacing_lg,
    textAlign: 'center',
    fontSize: 14,
    color: theme.color_text_caption,
  },
});
