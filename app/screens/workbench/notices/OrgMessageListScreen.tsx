import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { MessageRow } from '../../../im/store/rows';
import { PageEventType } from '../../../im/syncTypes';
import { BaseScreen, type ScreenProperties } from '../../../navigation/BaseScreen';
import type { HeaderOptions } from '../../../navigation/routeTypes';
import { EmptyView } from '../../../ui/views/EmptyView';
import { OnEvent } from '../../../ui/views/OnEvent';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ReloadView } from '../../../ui/views/ReloadView';
import { UpwardList } from '../../../ui/views/UpwardList';
import { FilterViewUI, LaterHandleViewUI } from './bars';
import { HeadRightView } from './HeadRightView';
import { HeadTitleView } from './HeadTitleView';
import { MessageCardView } from './MessageCardView';
import { type OrgMessageListParams, OrgMessageListStore } from './OrgMessageListStore';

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

  componentDidMount() {
    void this.store.start(this.params);
  }

  componentDidUpdate({ route }: ScreenProperties<OrgMessageListParams>) {
    const { params } = this.props.route;
    if (params && params !== route.params) this.store.takeParams(params);
    this.store.endFoundSearch();
  }

  componentWillUnmount() {
    this.store.stop();
  }

  private renderCard = (record: MessageRow, index: number) => {
    const { shownList } = this.store;
    return (
      <MessageCardView
        record={record}
        hasTime={timeOf(record) !== timeOf(shownList[index - 1])}
        isLastCard={index === shownList.length - 1}
        store={this.store}
      />
    );
  };

  render() {
    const { store } = this;
    const { shownList, isLoading, isAsking, isWaitHandle, curSelectedCategory, searchedMessageId } = store;
    const isSearching = isLoading && searchedMessageId;
    return (
      <View style={styles.page}>
        <OnFocus run={store.markRead} />
        <OnEvent name={PageEventType.HEAD_TITLE_SELECT} run={store.onPageTitleSelectListen} />
        <OnEvent name={PageEventType.MESSAGE_CATEGORY_SELECT} run={store.onMessageCategorySelectListen} />
        <OnEvent name={PageEventType.WAIT_HANDLE_CLICK} run={store.onWaitHandleClickListen} />
        {isWaitHandle && <LaterHandleViewUI onAllHandleListen={store.onAllHandleListen} onCloseListen={store.onWaitHandleCloseListen} />}
        {curSelectedCategory && <FilterViewUI name={curSelectedCategory.name} onCloseListen={store.onFilterCloseListen} />}
        {shownList.length && !isSearching ? (
          <UpwardList
            key={`${store.conversation?.id} ${curSelectedCategory?.name} ${isWaitHandle}`}
            items={shownList}
            keyOf={keyOf}
            renderItem={this.renderCard}
            loadOlder={store.onLoadListen}
            startAt={searchedMessageId}
            onScrollBeginDrag={store.endSearch}
            onEndReachedThreshold={0.5}
            contentContainerStyle={styles.list}
          />
        ) : store.isMissing && !isAsking ? (
          <ReloadView onReload={store.reload} style={styles.page} />
        ) : (
          <EmptyView loading={isAsking} emptyText="暂时没有消息哦~" style={styles.page} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(247,248,250,1)' },
  // Since the list is drawn upside down, this is the space below the newest card.
  list: { paddingTop: 50 },
});
