import { memo, type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { holdable } from '../../../../native/holdable';
import type { ChatBubble } from '../../../../stores/chatBubbles';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import type { Bounds } from '../../../../ui/views/AnchoredLayer';
import { FileBubble } from './bubbles/FileBubble';
import { NoticeBubble } from './bubbles/NoticeBubble';
import { PictureBubble } from './bubbles/PictureBubble';
import { TextBubble } from './bubbles/TextBubble';
import { VoiceBubble, type VoiceState } from './bubbles/VoiceBubble';
import { SendMark } from './SendMark';
import type { ChatViewProps } from './types';

const LONG_PRESS = 300;

/** What rows need from the view. The object never changes, so that only rows with a changed message are redrawn. */
export interface RowActions {
  props(): ChatViewProps;
  press(message: ChatBubble): void;
  hold(message: ChatBubble, bounds: Bounds): void;
  /** A press beside the bubble. */
  pressRow(message: ChatBubble): void;
  holdRow(message: ChatBubble): void;
}

interface MessageRowProps {
  message: ChatBubble;
  isOwn: boolean;
  /** Set only in chats of two. */
  isRead?: boolean;
  voice: VoiceState;
  /** Set only while messages are being selected. */
  isChosen?: boolean;
  actions: RowActions;
}

function content({ message, isOwn, voice, actions }: MessageRowProps): ReactNode {
  const { leftMessageTextStyle, rightMessageTextStyle, voiceRightLoadingColor } = actions.props();
  const textStyle = isOwn ? rightMessageTextStyle : leftMessageTextStyle;
  switch (message.type) {
    case 'text':
      return <TextBubble text={message.content} style={textStyle} />;
    case 'image':
      return <PictureBubble {...message.content} />;
    case 'video':
      return <PictureBubble {...message.content} uri={message.content.poster} isVideo />;
    case 'voice': {
      const loadingColor = isOwn ? voiceRightLoadingColor : undefined;
      return <VoiceBubble {...message.content} state={voice} isOwn={isOwn} textStyle={textStyle} loadingColor={loadingColor} />;
    }
    case 'file':
      return <FileBubble {...message.content} />;
    case 'notification':
      return <NoticeBubble text={message.content} />;
  }
}

const pictures = ['image', 'video'];
const names: Record<string, string> = { image: '图片', video: '视频', voice: '语音' };

function Bubble(props: MessageRowProps) {
  const { message, isOwn, isChosen, actions } = props;
  const bubble = useRef<View>(null);
  const hold = () => bubble.current?.measureInWindow((x, y, width, height) => actions.hold(message, { x, y, width, height }));
  const background = isOwn ? actions.props().rightMessageBackground : '#fff';
  return (
    <Pressable
      ref={bubble}
      {...holdable}
      accessibilityLabel={names[message.type]}
      disabled={isChosen !== undefined}
      delayLongPress={LONG_PRESS}
      style={[holdable.style, styles.bubble, !pictures.includes(message.type) && { backgroundColor: background }]}
      onPress={() => actions.press(message)}
      onLongPress={hold}
    >
      {content(props)}
    </Pressable>
  );
}

function Conversed(props: MessageRowProps) {
  const { message, isOwn, isRead, isChosen, actions } = props;
  const { showUserName, renderAvatar, pressAvatar, resendMessage } = actions.props();
  const name = !isOwn && showUserName && message.chatInfo.nickName;
  return (
    <Pressable
      accessible={false}
      style={[styles.row, isOwn && styles.own]}
      delayLongPress={LONG_PRESS}
      onPress={() => actions.pressRow(message)}
      onLongPress={() => actions.holdRow(message)}
    >
      <Pressable accessibilityLabel={message.chatInfo.nickName} onPress={() => pressAvatar(isOwn, message.targetId)}>
        {renderAvatar(message)}
      </Pressable>
      <View style={[styles.column, isOwn && styles.ownColumn]}>
        {!!name && (
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        )}
        <View style={[styles.line, isOwn && styles.own]}>
          <Bubble {...props} />
          {isOwn && <SendMark status={message.sendStatus} isRead={isRead} onResend={() => resendMessage(message)} />}
        </View>
      </View>
      {isChosen !== undefined && (
        <View style={[styles.choice, isOwn ? styles.choiceOfOwn : styles.choiceOfOther]}>
          <Icon name={isChosen ? 'tongguo' : 'weixuanzhong'} size={22} color={isChosen ? theme.brand_primary : undefined} />
        </View>
      )}
    </Pressable>
  );
}

export const MessageRow = memo(function MessageRow(props: MessageRowProps) {
  const { message, actions } = props;
  return (
    <View style={styles.message}>
      {message.renderTime && actions.props().renderMessageTime(message.time)}
      {message.type === 'system' ? <Text style={styles.system}>{message.content}</Text> : <Conversed {...props} />}
    </View>
  );
});

const styles = StyleSheet.create({
  message: { paddingVertical: 7 },
  system: { fontSize: 12, lineHeight: 18, color: '#8a95a0', textAlign: 'center', paddingHorizontal: 40 },
  row: { flexDirection: 'row', paddingHorizontal: 12, gap: 8 },
  own: { flexDirection: 'row-reverse' },
  column: { flex: 1, alignItems: 'flex-start', marginRight: 44 },
  ownColumn: { alignItems: 'flex-end', marginRight: 0, marginLeft: 12 },
  name: { fontSize: 12, lineHeight: 16, color: '#8a95a0', marginBottom: 3 },
  line: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%', gap: 6 },
  bubble: { flexShrink: 1, borderRadius: 8, overflow: 'hidden' },
  choice: { position: 'absolute', top: 9 },
  choiceOfOwn: { left: 12 },
  choiceOfOther: { right: 12 },
});
