import { observer } from 'mobx-react';
import { type ReactElement, type Ref, type RefObject, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type FlatListProps, StyleSheet, Text, View } from 'react-native';
import { PullToRefresh } from '../../native/PullToRefresh';
import { theme } from '../theme';
import { tellChanged } from '../touch/lastTouch';
import { FlatList } from '../views/FlatList';
import type { PagedList } from './PagedListStore';
import { useLoadMore } from './useLoadMore';

interface IndexPath {
  section: number;
  row: number;
}

interface Entry<Item> extends IndexPath {
  item: Item;
  key: string;
}

type Draw = () => ReactElement | null;

interface RefreshLargeListProps<Item> extends Omit<FlatListProps<Entry<Item>>, 'data' | 'renderItem' | 'onRefresh' | 'style'> {
  ref?: Ref<Required<PagedList>>;
  /** Pass the same array until the rows change. */
  data: { items: Item[] }[];
  /** Rows have fixed heights, so that the list can scroll to any place without drawing the rows above it. */
  heightForIndexPath: (path: IndexPath, item: Item) => number;
  /** Keep it the same function between renders: then a row is drawn again only when its own data changes. */
  renderIndexPath: (path: IndexPath, item: Item) => ReactElement | null;
  renderHeader?: Draw;
  renderEmpty?: Draw;
  allLoaded?: boolean;
  /** Both are called with the list, and have to call its `endRefresh` or `endLoading` when they are done. */
  onRefresh?: (list: PagedList) => void;
  onLoading?: (list: PagedList) => void;
}

/** Draws one part of the list, and only that part again when its data changes. */
export const Drawn = observer(({ draw }: { draw: Draw }) => draw());

interface RowProps extends IndexPath {
  item: any;
  draw: RefreshLargeListProps<any>['renderIndexPath'];
}

const Row = observer(({ section, row, item, draw }: RowProps) => draw({ section, row }, item));

/** Rows are keyed by `id`, or by their place where two have the same one. */
function entriesOf<Item>(data: { items: Item[] }[]) {
  const keys = new Set<string>();
  return data.flatMap(({ items }, section) =>
    items.map((item, row): Entry<Item> => {
      const place = `${section}-${row}`;
      const { id } = Object(item);
      const own = `${section}:${id}`;
      const key = id === undefined || keys.has(own) ? place : own;
      keys.add(key);
      return { section, row, item, key };
    }),
  );
}

/**
 * Tells `DoubleTapGuard` when other rows take the place of the old ones, for example after a tap on a folder. Rows added at the end don't
 * count.
 */
function useMovedRows(entries: Entry<unknown>[], list: RefObject<FlatList | null>) {
  const before = useRef<Entry<unknown>[]>(undefined);
  useLayoutEffect(() => {
    const isMoved = !before.current || before.current.some(({ key }, index) => key !== entries[index]?.key);
    if (isMoved) tellChanged(list.current?.getNativeScrollRef() as View | undefined);
    before.current = entries;
  }, [entries, list]);
}

/** The next page loads when the end is nearer than this share of the list's height. */
const NEAR_END = 0.5;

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

  const entries = useMemo(() => entriesOf(data), [data]);
  useMovedRows(entries, flatList);
  const offsets = useMemo(() => {
    const ends = [0];
    for (const entry of entries) ends.push(ends[ends.length - 1] + heightForIndexPath(entry, entry.item));
    return ends;
  }, [entries, heightForIndexPath]);

  const more = useLoadMore({
    rows: entries,
    hasRoom: offsets[entries.length] < height,
    canLoad: !!onLoading && !allLoaded && entries.length > 0,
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
      automaticallyAdjustKeyboardInsets
      {...rest}
      {...more.pull}
      ref={flatList}
      style={styles.list}
      contentContainerStyle={[!entries.length && styles.empty, rest.contentContainerStyle]}
      data={entries}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { section, row, item }, index }) => (
        <View style={{ height: offsets[index + 1] - offsets[index] }}>
          <Row section={section} row={row} item={item} draw={renderIndexPath} />
        </View>
      )}
      getItemLayout={(_, index) => ({ index, offset: offsets[index], length: offsets[index + 1] - offsets[index] })}
      ListHeaderComponent={renderHeader && <Drawn draw={renderHeader} />}
      ListEmptyComponent={renderEmpty && <Drawn draw={renderEmpty} />}
      ListFooterComponent={
        entries.length ? (
          // On Android a list that is shorter than the screen cannot be pulled, so a tap loads more as well.
          <Text style={styles.footer} onPress={allLoaded ? undefined : more.load}>
            {allLoaded ? '已全部加载完毕' : onLoading && more.title}
          </Text>
        ) : null
      }
      onScroll={(event) => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        // Browsers don't report the end of the list when it is reached by a quick swipe.
        if (contentSize.height - contentOffset.y < (1 + NEAR_END) * layoutMeasurement.height) more.reachEnd();
        more.pull.onScroll?.(event);
        rest.onScroll?.(event);
      }}
      onLayout={(event) => {
        setHeight(event.nativeEvent.layout.height);
        rest.onLayout?.(event);
      }}
      refreshControl={onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      onEndReached={more.load}
      onEndReachedThreshold={NEAR_END}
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
