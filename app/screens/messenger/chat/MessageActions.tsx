import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, Text, View } from 'react-native';
import { awaitConnection } from '../../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { dropRecording } from '../../../native/recordings';
import { navigate } from '../../../navigation/NavigationService';
import { schoolNow } from '../../../services/utils/schoolTime';
import type { ChatBubble } from '../../../stores/chatBubbles';
import { refreshChatHome } from '../../../stores/chatEvents';
import { codesToCharacters } from '../../../ui/emoji/emojiCodes';
import { attempt } from '../../../ui/loading/attempt';
import type { PopItem } from '../../../ui/views/PopView';
import type { ChatScreenStore } from './ChatScreenStore';

const RECALL_TIME = 300_000;
const NOTICE_RECALL_TIME = 86_400_000;
const GREY = '#d8d8d8';

const icons = {
  删除: require('@tabler/icons-react-native/IconTrash').default,
  撤回: require('@tabler/icons-react-native/IconArrowBackUp').default,
  复制: require('@tabler/icons-react-native/IconCopy').default,
};

function popItem(label: keyof typeof icons, onPress: () => unknown): PopItem {
  const Picture = icons[label];
  const title = (
    <View style={styles.item}>
      <Picture size={15} color={GREY} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
  return { title, onPress };
}

/** What happens when a bubble is pressed or held. */
export class MessageActions {
  constructor(private screen: ChatScreenStore) {}

  onMessagePress = async (kind: string, id: string, payload: any, { tavroId }: ChatBubble) => {
    switch (kind) {
      case 'voice':
        return this.screen.playback.press(id, payload);
      case 'image':
        return this.screen.previewImage(payload);
      case 'video':
        return this.screen.previewVideo(payload);
      case 'notification':
        return navigate('GroupNotificationDetailScreen', { id: tavroId!, session: this.screen.session });
      case 'file': {
        const row = await ChatLocalDb.getMessageById(id);
        if (row) navigate('DocViewerScreen', { msg: row.toJSON() });
      }
    }
  };

  setPopItems = (kind: string, _isOwn: boolean, text: string, bubble: ChatBubble) => {
    const isOwn = bubble.targetId === userInfo!.userId;
    const age = schoolNow() - Number(bubble.time);
    const isSent = bubble.sendStatus > 0;
    const isFailed = bubble.sendStatus < 0;
    const copy = popItem('复制', () => setStringAsync(codesToCharacters(text)));
    const recall = popItem('撤回', () => this.recallMessage(bubble));
    const remove = popItem('删除', () => this.delNoticeMessage(bubble));
    if (kind === 'notification') return !isOwn ? [] : age > NOTICE_RECALL_TIME ? [remove] : [remove, recall];
    return [
      ...(kind === 'text' ? [copy] : []),
      ...(isOwn && isSent && age <= RECALL_TIME ? [recall] : []),
      // Messages that could not be sent can only be removed like this.
      ...(isFailed ? [remove] : []),
    ];
  };

  /** If the recall fails, the message stays as it is. */
  recallMessage = ({ id, time }: ChatBubble) =>
    attempt('撤回中', async () => {
      const { session } = this.screen;
      const { conversation } = session;
      await awaitConnection();
      await conversation.recall({ id, timestamp: Number(time) });
      await session.recalled(id, Number(time));
      await ChatLocalDb.insertConversations([conversation]);
      refreshChatHome();
    });

  /** Deletes the message from this phone only. */
  delNoticeMessage = async ({ id, type, content }: ChatBubble) => {
    this.screen.session.hide(id);
    await ChatLocalDb.deleteMessage(id);
    if (type === 'voice') dropRecording(content.uri);
  };
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 5 },
  label: { fontSize: 12, color: GREY },
});
