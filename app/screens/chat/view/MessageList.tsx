import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View, VirtualizedList, type NativeScrollEvent } from 'react-native';
import { keepPlace } from '../../../native/keepPlace';
import type { VoiceState } from './bubbles/VoiceBubble';
import { MessageRow, type RowActions } from './MessageRow';
import { keyOf, type ChatBubble } from '../../../stores/chatBubbles';
import type { ChatViewProps } from './types';

/** So near to the newest message, a reader sees it come in. */
const NEAR = 60;

export interface MessageListHandle {
  scrollToNewest(): void;
  /** Whether there are more messages than the screen holds. */
  fills(): boolean;
}

interface MessageListProps {
  ref: Ref<MessageListHandle>;
  view: ChatViewProps;
  actions: RowActions;
  /** The voice that plays or loads. */
  voice: { id?: string; state: VoiceState };
  chosen?: ReadonlySet<string>;
  onDrag(): void;
}

type Messages = readonly ChatBubble[];

const countOf = (messages: Messages) => messages.length;
/** The list runs upwards from the newest message, so that whatever is added above it moves nothing. */
const itemAt = (messages: Messages, index: number) => messages[messages.length - 1 - index];

/** How many messages came in at the end since a message that was the last. */
function countSince(messages: Messages, key?: string) {
  const at = messages.findLastIndex((message) => keyOf(message) === key);
  return at < 0 ? 0 : messages.length - 1 - at;
}

export function MessageList({ ref, view, actions, voice, chosen, onDrag }: MessageListProps) {
  const { messageList, chatType, userProfile, lastReadAt, inverted, loadHistory, onEndReachedThreshold } = view;
  const list = useRef<VirtualizedList<ChatBubble>>(null);
  const heights = useRef({ list: 0, content: inverted ? Infinity : 0 });
  const [isLoading, setIsLoading] = useState(false);
  /** While older messages are read: the newest one that has been seen. */
  const [lastSeen, setLastSeen] = useState<string>();

  useEffect(() => keepPlace(list.current!), []);

  const scrollToNewest = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useImperativeHandle(ref, () => ({ scrollToNewest, fills: () => heights.current.content > heights.current.list }), []);

  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const isAway = nativeEvent.contentOffset.y > NEAR;
    if (isAway === Boolean(lastSeen)) return;
    setLastSeen(isAway ? keyOf(messageList.at(-1)!) : undefined);
  };

  const loadOlder = async () => {
    if (isLoading || !messageList.length) return;
    setIsLoading(true);
    await Promise.resolve(loadHistory()).catch(() => {});
    setIsLoading(false);
  };

  const renderItem = ({ item }: { item: ChatBubble }) => {
    const isOwn = item.targetId === userProfile.id;
    return (
      <MessageRow
        message={item}
        isOwn={isOwn}
        isRead={isOwn && chatType === 'friend' ? Number(item.time) <= Number(lastReadAt ?? 0) : undefined}
        voice={voice.id === keyOf(item) ? voice.state : undefined}
        isChosen={chosen?.has(keyOf(item))}
        actions={actions}
      />
    );
  };

  const unseen = lastSeen ? countSince(messageList, lastSeen) : 0;
  return (
    <View style={styles.page}>
      <VirtualizedList
        ref={list}
        testID="messages"
        inverted
        data={messageList}
        getItemCount={countOf}
        getItem={itemAt}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={15}
        windowSize={7}
        // What comes in below moves nothing either, unless the newest messages are in sight.
        maintainVisibleContentPosition={lastSeen ? { minIndexForVisible: 0 } : undefined}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        scrollEventThrottle={50}
        onScroll={onScroll}
        onScrollBeginDrag={onDrag}
        onLayout={({ nativeEvent }) => (heights.current.list = nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => (heights.current.content = height)}
        onEndReached={loadOlder}
        onEndReachedThreshold={onEndReachedThreshold}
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
  // A short chat begins at the top.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 6 },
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
