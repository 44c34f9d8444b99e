import { observer } from 'mobx-react';
import { createRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { Conversation } from '../../../im/Conversation';
import type { MessageRow as Message } from '../../../im/store/rows';
import { keepPlace } from '../../../native/keepPlace';
import { PullToRefresh } from '../../../native/PullToRefresh';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { ChatHistoryConTextStore, LoadingStatus } from './ChatHistoryConTextStore';
import { messageText } from './messageLine';
import { MessageRow } from './MessageRow';
import { sendersOf } from './senders';

interface ConTextParams {
  conversation: Conversation;
  message: Message;
  title: string;
}

/** Shows a found message with the messages before and after it. */
@observer
export class ChatHistoryConTextScreen extends BaseScreen<ConTextParams> {
  static options = ({ route }: ScreenProps) => ({ title: route.params?.title });

  store = new ChatHistoryConTextStore(this.params.message);
  private list = createRef<FlatList>();
  private senderOf = sendersOf(this.params.conversation);
  private stopKeeping?: () => void;

  componentDidMount() {
    this.stopKeeping = keepPlace(this.list.current!, { atStart: true });
  }

  componentWillUnmount() {
    this.stopKeeping?.();
  }

  renderMessage = ({ item, index }: { item: Message; index: number }) => (
    <>
      {index === 0 && this.store.preLoadingStatus === LoadingStatus.NothingMore && <NoMore />}
      <MessageRow sender={this.senderOf(item.from)} timestamp={item.timestamp} isMarked={item.id === this.params.message.id}>
        <Text style={styles.text}>{messageText(item, this.params.conversation.memberInfo)}</Text>
      </MessageRow>
    </>
  );

  render() {
    const { messages, preLoadingStatus, laterLoadingStatus, getPreMessages, getLaterMessages } = this.store;
    return (
      <FlatList
        ref={this.list}
        data={messages}
        extraData={preLoadingStatus}
        renderItem={this.renderMessage}
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        refreshControl={
          <PullToRefresh refreshing={preLoadingStatus === LoadingStatus.Loading} onRefresh={() => getPreMessages(messages[0])} />
        }
        onEndReached={() => getLaterMessages(messages.at(-1)!)}
        onEndReachedThreshold={0.1}
        ListFooterComponent={laterLoadingStatus === LoadingStatus.NothingMore ? <NoMore /> : <More />}
        style={styles.page}
        contentContainerStyle={styles.list}
      />
    );
  }
}

const NoMore = () => <Text style={styles.end}>- 没有更多 -</Text>;

const More = () => (
  <View style={styles.more}>
    <ActivityIndicator size="small" color={theme.color_text_placeholder} />
    <Text style={styles.end}>加载更多...</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  list: { paddingBottom: FooterHeight },
  text: { fontSize: 15, lineHeight: 22, color: theme.color_text_base },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  end: { paddingVertical: 12, textAlign: 'center', fontSize: 13, color: theme.color_text_caption },
});
