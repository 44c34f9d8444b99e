import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ConversationUtils } from '../../im/ConversationUtils';
import type { MessageRow } from '../../im/store/rows';
import { PageEventType } from '../../im/syncTypes';
import { BaseScreen, type ScreenProperties } from '../../navigation/BaseScreen';
import type { HeaderOptions } from '../../navigation/routeTypes';
import { EmptyView } from '../../ui/views/EmptyView';
import { OnEvent } from '../../ui/views/OnEvent';
import { OnFocus } from '../../ui/views/OnFocus';
import { UpwardList, type UpwardListHandle } from '../../ui/views/UpwardList';
import { FilterViewUI, LaterHandleViewUI } from './bars';
import { HeadRightView } from './HeadRightView';
import { HeadTitleView } from './HeadTitleView';
import { MessageCardView } from './MessageCardView';
import { OrgMessageListStore, type OrgMessageListParams } from './OrgMessageListStore';

const FIRST_CARDS = 15;
/** Below the newest card. */
const END_SPACE = 50;

const options: HeaderOptions = ({ navigation, route }) => ({
  headerTitle: () => <HeadTitleView conversation={(route.params as OrgMessageListParams | undefined)?.conversation} />,
  headerRight: () => <HeadRightView navigation={navigation} />,
});

const keyOf = ({ id }: MessageRow) => id;
const timeOf = (record?: MessageRow) => record && ConversationUtils.formatChatDate(record.timestamp);

@observer
export class OrgMessageListScreen extends BaseScreen<OrgMessageListParams> {
  static options = options;

  store = new OrgMessageListStore(this.props.navigation);
  private list: UpwardListHandle | null = null;
  private itemHeightMap = new Map<string, number>();
  /** So many cards are drawn at once: the place of a searched notice follows from the height of all below it. */
  private cardsAtOnce = FIRST_CARDS;

  componentDidMount() {
    void this.store.start(this.params);
  }

  componentDidUpdate({ route }: ScreenProperties<OrgMessageListParams>) {
    const { params } = this.props.route;
    if (params && params !== route.params) this.store.takeParams(params);
    this.scrollToItem();
  }

  componentWillUnmount() {
    this.store.stop();
  }

  private cardsFrom(id: string) {
    const { shownList } = this.store;
    const at = shownList.findIndex((record) => record.id === id);
    return at < 0 ? [] : shownList.slice(at);
  }

  private scrollToItem = () => {
    const { searchedMessageId, isLoading, endSearch } = this.store;
    if (!searchedMessageId || isLoading) return;
    const heights = this.cardsFrom(searchedMessageId).map(({ id }) => this.itemHeightMap.get(id));
    if (heights.includes(undefined)) return;
    endSearch();
    const distance = heights.reduce<number>((sum, height) => sum + height!, END_SPACE);
    if (heights.length) requestAnimationFrame(() => this.list?.scrollTo(distance - windowHeight * 0.75));
  };

  private renderCard = (record: MessageRow, index: number) => {
    const { shownList } = this.store;
    const time = timeOf(record);
    return (
      <View
        onLayout={({ nativeEvent }) => {
          this.itemHeightMap.set(record.id, nativeEvent.layout.height);
          this.scrollToItem();
        }}
      >
        <MessageCardView
          record={record}
          time={time === timeOf(shownList[index - 1]) ? undefined : time}
          isLastCard={index === shownList.length - 1}
          store={this.store}
        />
      </View>
    );
  };

  render() {
    const { store } = this;
    const { shownList, isLoading, isWaitHandle, curSelectedCategory, searchedMessageId } = store;
    if (searchedMessageId) this.cardsAtOnce = Math.max(this.cardsAtOnce, this.cardsFrom(searchedMessageId).length + 1);
    return (
      <View style={styles.page}>
        <OnFocus run={store.markRead} />
        <OnEvent name={PageEventType.HEAD_TITLE_SELECT} run={store.onPageTitleSelectListen} />
        <OnEvent name={PageEventType.MESSAGE_CATEGORY_SELECT} run={store.onMessageCategorySelectListen} />
        <OnEvent name={PageEventType.WAIT_HANDLE_CLICK} run={store.onWaitHandleClickListen} />
        {isWaitHandle && <LaterHandleViewUI onAllHandleListen={store.onAllHandleListen} onCloseListen={store.onWaitHandleCloseListen} />}
        {curSelectedCategory && <FilterViewUI name={curSelectedCategory.name} onCloseListen={store.onFilterCloseListen} />}
        {shownList.length ? (
          <UpwardList
            key={`${store.conversation?.id} ${curSelectedCategory?.name} ${isWaitHandle}`}
            ref={(list) => void (this.list = list)}
            items={shownList}
            keyOf={keyOf}
            renderItem={this.renderCard}
            loadOlder={store.onLoadListen}
            initialNumToRender={this.cardsAtOnce}
            onEndReachedThreshold={0.5}
            contentContainerStyle={styles.list}
          />
        ) : (
          <EmptyView loading={isLoading} emptyText="暂时没有消息哦~" style={styles.page} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(247,248,250,1)' },
  // The list is drawn upside down.
  list: { paddingTop: END_SPACE },
});
