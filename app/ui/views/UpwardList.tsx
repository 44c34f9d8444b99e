import { useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  VirtualizedList,
  type NativeScrollEvent,
  type VirtualizedListProps,
} from 'react-native';
import { keepPlace } from '../../native/keepPlace';

/** So near to the newest item, a reader sees it come in. */
const NEAR = 60;

export interface UpwardListHandle {
  scrollToNewest(): void;
  /** Scrolls to this distance from the newest item. */
  scrollTo(distance: number): void;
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
  /** Runs near the oldest item. Its failure is its own. */
  loadOlder(): unknown;
  /** What `fills` says until the list is laid out. */
  fillsAtFirst?: boolean;
}

/** How many items came in at the end since one that was the last. */
function countSince<Item>(items: readonly Item[], keyOf: (item: Item) => string, key: string) {
  const at = items.findLastIndex((item) => keyOf(item) === key);
  return at < 0 ? 0 : items.length - 1 - at;
}

/** A list that opens at its newest item, at the bottom, and grows upwards. A short one begins at the top. */
export function UpwardList<Item>(props: UpwardListProps<Item>) {
  const { ref, items, keyOf, renderItem, loadOlder, fillsAtFirst, contentContainerStyle, ...others } = props;
  const list = useRef<VirtualizedList<Item>>(null);
  const heights = useRef({ list: 0, content: fillsAtFirst ? Infinity : 0 });
  const [isLoading, setIsLoading] = useState(false);
  /** While older items are read: the newest one that has been seen. */
  const [lastSeen, setLastSeen] = useState<string>();

  useEffect(() => keepPlace(list.current!), []);

  const scrollToNewest = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useImperativeHandle(
    ref,
    () => ({
      scrollToNewest,
      scrollTo: (distance) => list.current?.scrollToOffset({ offset: Math.max(0, distance), animated: true }),
      fills: () => heights.current.content > heights.current.list,
    }),
    [],
  );

  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const isAway = nativeEvent.contentOffset.y > NEAR;
    if (isAway === Boolean(lastSeen)) return;
    setLastSeen(isAway && items.length ? keyOf(items.at(-1)!) : undefined);
  };

  const load = async () => {
    if (isLoading || !items.length) return;
    setIsLoading(true);
    await Promise.resolve(loadOlder()).catch(() => {});
    setIsLoading(false);
  };

  const unseen = lastSeen ? countSince(items, keyOf, lastSeen) : 0;
  return (
    <View style={styles.page}>
      <VirtualizedList<Item>
        initialNumToRender={15}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        {...others}
        ref={list}
        // It runs upwards from the newest item, so that whatever is added above it moves nothing.
        inverted
        data={items}
        getItemCount={() => items.length}
        getItem={(_, index) => items[items.length - 1 - index]}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => renderItem(item, items.length - 1 - index)}
        // What comes in below moves nothing either, unless the newest items are in sight.
        maintainVisibleContentPosition={lastSeen ? { minIndexForVisible: 0 } : undefined}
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
