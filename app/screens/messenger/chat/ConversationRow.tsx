import { Modal } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { MsgType } from '../../../im/constants';
import { lastMessageOf, otherOf } from '../../../im/conversationLooks';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { meetMember } from '../../../im/people';
import type { ConversationRow as Row } from '../../../im/store/rows';
import { goesWithScreen } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';
import { SwipeRow } from '../../../ui/touch/gestures';
import { AvatarView } from '../../../ui/views/AvatarView';
import { Badge } from '../../../ui/views/Badge';
import type { ChatHomeStore } from './ChatHomeStore';

const IconBellOff = require('@tabler/icons-react-native/IconBellOff').default;

export const ROW_HEIGHT = 70;

interface ConversationRowProps {
  row: Row;
  isPinned: boolean;
  store: ChatHomeStore;
}

function Summary({ row }: { row: Row }) {
  const { unreadMessagesCount, muted } = row;
  const lastMessage = lastMessageOf(row);
  if (!lastMessage) return null;
  if (lastMessage.type === MsgType.NOTIFICATION) {
    const isNews = lastMessage.from !== userInfo?.userId && unreadMessagesCount > 0 && !muted;
    return (
      <Text numberOfLines={1} style={styles.summary}>
        {isNews && <Text style={styles.mention}>[有人@我]</Text>}
        【群公告】
      </Text>
    );
  }
  const summary = ConversationUtils.getConversationSummary({ ...row, lastMessage });
  return (
    <Text numberOfLines={1} style={styles.summary}>
      {summary}
    </Text>
  );
}

/** A row of the conversation list. It is redrawn only if what it shows has changed. */
export const ConversationRow = observer(({ row, isPinned, store }: ConversationRowProps) => {
  const { id, lastMessage, muted, unreadMessagesCount: unread } = row;
  const name = ConversationUtils.getConversationName(row);
  useEffect(() => {
    const other = !row.isGroup && !row.system && otherOf(row);
    if (other) void meetMember(row, other.id);
  }, [row]);
  const actions = [
    isPinned
      ? { text: '取消置顶', color: '#8A9BB0', onPress: () => store.onCancelConversationList(id) }
      : { text: '置顶', color: theme.brand_primary, onPress: () => store.onTopConversationList(id) },
    { text: '移除', color: '#FF5A5F', onPress: () => store.removeConversation(row) },
  ];
  return (
    <SwipeRow actions={actions}>
      <TouchableHighlight
        accessibilityRole="button"
        underlayColor={theme.fill_tap}
        onPress={() => store.onPressConversation(row)}
        onLongPress={() => goesWithScreen(Modal.operation(actions))}
      >
        <View style={[styles.row, isPinned && styles.pinned]}>
          <AvatarView uri={ConversationUtils.getConvUri(row)} name={name} size={45} inThumb />
          <View style={styles.body}>
            <View style={styles.words}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Summary row={row} />
            </View>
            <View style={styles.state}>
              <Text style={styles.time}>{lastMessage && ConversationUtils.formatChatListDate(lastMessage.timestamp)}</Text>
              {muted ? (
                <View role="img" aria-label="免打扰">
                  <IconBellOff size={16} color={theme.color_icon_base} />
                </View>
              ) : (
                unread > 0 && <Badge status="error" value={unread} />
              )}
            </View>
          </View>
          {isPinned && <View role="img" aria-label="置顶" style={styles.corner} />}
        </View>
      </TouchableHighlight>
    </SwipeRow>
  );
});

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  pinned: { backgroundColor: '#F3F6FA' },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderTopWidth: 10,
    borderLeftWidth: 10,
    borderTopColor: '#A9C7E8',
    borderLeftColor: 'transparent',
  },
  body: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    paddingVertical: 13,
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  words: { flex: 1, justifyContent: 'space-between', marginRight: theme.h_spacing_md },
  name: { fontSize: 16, lineHeight: 22, color: theme.color_text_base },
  summary: { fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
  mention: { color: '#FF190C' },
  state: { alignItems: 'flex-end', justifyContent: 'space-between' },
  time: { fontSize: 12, lineHeight: 20, color: theme.color_text_placeholder },
});
