import type { Ref } from 'react';
import { type ChatBubble, keyOf } from '../../../../stores/chatBubbles';
import { UpwardList, type UpwardListHandle } from '../../../../ui/views/UpwardList';
import type { VoiceState } from './bubbles/VoiceBubble';
import { MessageRow, type RowActions } from './MessageRow';
import type { ChatViewProps } from './types';

interface MessageListProps {
  ref: Ref<UpwardListHandle>;
  view: ChatViewProps;
  actions: RowActions;
  /** The voice that plays or loads. */
  voice: { id?: string; state: VoiceState };
  chosen?: ReadonlySet<string>;
  onDrag(): void;
}

export function MessageList({ ref, view, actions, voice, chosen, onDrag }: MessageListProps) {
  const { messageList, chatType, userProfile, lastReadAt, inverted, loadHistory, onEndReachedThreshold } = view;

  const renderItem = (item: ChatBubble) => {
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

  return (
    <UpwardList
      ref={ref}
      testID="messages"
      items={messageList}
      keyOf={keyOf}
      renderItem={renderItem}
      loadOlder={loadHistory}
      fillsAtFirst={inverted}
      contentContainerStyle={{ paddingVertical: 6 }}
      onScrollBeginDrag={onDrag}
      onEndReachedThreshold={onEndReachedThreshold}
    />
  );
}
