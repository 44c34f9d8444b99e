import { type ReactElement, type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type CellRendererProps,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  VirtualizedList,
  type VirtualizedListProps,
} from 'react-native';
import { keepPlace } from '../../native/keepPlace';
import { SafeRow } from './SafeRow';

/** Within this distance of the newest item the reader sees new ones come in. */
const NEAR = 60;
/** How many items below `startAt` are drawn at first, and how many more whenever the reader comes near the end. */
const STEP = 15;
/** Where `startAt` is placed: at this share of the screen's height, from the bottom. */
const START_HEIGHT = 0.75;

export interface UpwardListHandle {
  scrollToNewest(): void;
  /** Whether there is more than the screen holds. */
  fills(): boolean;
}

interface UpwardListProps<Item> extends Omit<
  VirtualizedListProps<Item>,
  'ref' | 'data' | 'renderItem' | 'keyExtractor' | 'inverted' | 'getItem' | 'getItemCount' | 'onScroll' | 'onEndReached'
> {
  ref?: Ref<UpwardListHandle>;
  /** The oldest first. */
  items: readonly Item[];
  keyOf(item: Item): string;
  renderItem(item: Item, index: number): ReactElement;
  /** Called near the oldest item. It has to handle its own failures. */
  loadOlder(): unknown;
  /** Instead of the newest item the list shows this one first, high on the screen. */
  startAt?: string;
  /** The answer of `fills` before the list is laid out. */
  fillsAtFirst?: boolean;
}

const placeOf = <Item,>(items: readonly Item[], keyOf: (item: Item) => string, key?: string) =>
  key === undefined ? -1 : items.findLastIndex((item) => keyOf(item) === key);

/** Wraps the cells. A wanted one reports how far it ends from the newest item when it is first laid out. */
function cellsWith<Item>(isWanted: (item: Item) => boolean, tell: (distance: number) => void) {
  let isTold = false;
  return function Cell(props: CellRendererProps<Item>) {
    const onLayout = (event: LayoutChangeEvent) => {
      props.onLayout?.(event);
      if (isTold || !isWanted(props.item)) return;
      isTold = true;
      const { y, height } = event.nativeEvent.layout;
      tell(y + height);
    };
    return <View {...props} onLayout={onLayout} />;
  };
}

/** A list that opens at its newest item, at the bottom, and grows upwards. A short one begins at the top. */
export function UpwardList<Item>(props: UpwardListProps<Item>) {
  const { ref, items, keyOf, renderItem, loadOlder, startAt, fillsAtFirst, contentContainerStyle, ...others } = props;
  const list = useRef<VirtualizedList<Item>>(null);
  const heights = useRef({ list: 0, content: fillsAtFirst ? Infinity : 0 });
  const offset = useRef(0);
  const [isLoading, setIsLoading] = useState(false);
  /** The newest item that the reader had seen when they scrolled up. */
  const [lastSeen, setLastSeen] = useState<string>();
  /** The newest item that is drawn, or undefined when all are. */
  const [drawnTo, setDrawnTo] = useState(() => {
    const place = placeOf(items, keyOf, startAt);
    return place >= 0 && place + STEP < items.length - 1 ? keyOf(items[place + STEP]) : undefined;
  });
  const [StartingCell] = useState(() => (startAt ? cellsWith<Item>((item) => keyOf(item) === startAt, start) : undefined));

  const isCut = drawnTo !== undefined;
  const place = placeOf(items, keyOf, drawnTo);
  const drawn = place < 0 ? items : items.slice(0, place + 1);

  useEffect(() => keepPlace(list.current!, { atStart: isCut }), [isCut]);

  function start(distance: number) {
    // Browsers tell of the cells before they tell of the list.
    requestAnimationFrame(() => {
      const offset = Math.max(0, distance - heights.current.list * START_HEIGHT);
      list.current?.scrollToOffset({ offset, animated: true });
    });
  }

  const scrollToNewest = useCallback(() => {
    setDrawnTo(undefined);
    requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
  }, []);
  useImperativeHandle(ref, () => ({ scrollToNewest, fills: () => heights.current.content > heights.current.list }), [scrollToNewest]);

  const drawNewer = () => {
    const last = items.length - 1;
    // The last items are added in this render, and the list must still keep its place.
    setDrawnTo(place < 0 || place === last ? undefined : keyOf(items[Math.min(place + STEP, last)]));
  };

  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const { y } = nativeEvent.contentOffset;
    const isDownward = y < offset.current;
    offset.current = y;
    if (isCut && isDownward && y < heights.current.list) drawNewer();
    const isAway = isCut || y > NEAR;
    if (isAway === Boolean(lastSeen)) return;
    setLastSeen(isAway && items.length ? keyOf(items.at(-1)!) : undefined);
  };

  const load = async () => {
    if (isLoading || !items.length) return;
    setIsLoading(true);
    await Promise.resolve(loadOlder()).catch(() => {});
    setIsLoading(false);
  };

  const placeSeen = placeOf(items, keyOf, lastSeen);
  const unseen = placeSeen < 0 ? 0 : items.length - 1 - placeSeen;
  return (
    <View style={styles.page}>
      <VirtualizedList<Item>
        initialNumToRender={startAt ? STEP + 5 : STEP}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        {...others}
        ref={list}
        // The list is drawn upside down, so that items added above don't move it.
        inverted
        data={drawn}
        getItemCount={() => drawn.length}
        getItem={(_, index) => drawn[drawn.length - 1 - index]}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => <SafeRow record={item} draw={() => renderItem(item, drawn.length - 1 - index)} />}
        CellRendererComponent={StartingCell}
        // New items don't move the list either, unless the newest ones are in sight.
        maintainVisibleContentPosition={isCut || lastSeen ? { minIndexForVisible: 0 } : undefined}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => (heights.current.list = nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => (heights.current.content = height)}
        onEndReached={load}
        ListFooterComponent={isLoading ? <ActivityIndicator style={styles.loading} color="#9aa5af" /> : null}
      />
      {unseen > 0 && (
        <TouchableOpacity accessibilityRole="button" style={styles.unseen} onPress={scrollToNewest}>
          <Text style={styles.unseenText}>↓ {unseen}条新消息</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  loading: { paddingVertical: 10 },
  unseen: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    borderRadius: 16,
    paddingHorizontal: 12,
    paddingVertical: 7,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px #0000002a',
  },
  unseenText: { fontSize: 13, color: '#17aaff' },
});
