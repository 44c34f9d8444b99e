import { observer } from 'mobx-react';
import { AppState, StyleSheet, View } from 'react-native';
import type { ConversationRow as Row } from '../../../im/store/rows';
import { PullToRefresh } from '../../../native/PullToRefresh';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { ChatEvents } from '../../../stores/chatEvents';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { OnEvent } from '../../../ui/views/OnEvent';
import { openRow } from '../../../ui/views/openRow';
import { PopoverMenu } from '../../../ui/views/PopoverMenu';
import { ChatHomeStore } from './ChatHomeStore';
import { ConversationRow, ROW_HEIGHT } from './ConversationRow';

const renderMenu = () => (
  <View style={{ paddingRight: theme.h_spacing_lg }}>
    <PopoverMenu
      label="更多"
      entries={[
        { icon: 'saoyisao', text: '扫一扫', onPress: () => navigate('ScannerScreen') },
        { icon: 'chuangjianqunliao', text: '创建群聊', onPress: () => navigate('SelectContactsScreen') },
        { icon: 'tianjiahaoyou1', text: '添加好友', onPress: () => navigate('FriendAddScreen') },
      ]}
    >
      <Icon name="tianjia1" size={23} color="#000" />
    </PopoverMenu>
  </View>
);

@observer
export class ChatHomeScreen extends BaseScreen {
  store = new ChatHomeStore();
  private stopListening: (() => void)[] = [];

  componentDidMount() {
    const { store } = this;
    const wake = AppState.addEventListener('change', (state) => state === 'active' && void store.initData());
    this.stopListening = [this.props.navigation.addListener('focus', store.onFocus), () => wake.remove()];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  renderRow = ({ item: row, index }: { item: Row; index: number }) => (
    <ConversationRow row={row} isPinned={index < this.store.conversationListObj.top.length} store={this.store} />
  );

  render() {
    const { conversationListObj, isKnown, isRefreshing, load, onRefresh, onSearchContactGroup } = this.store;
    const { top, normal } = conversationListObj;
    return (
      <View style={styles.page}>
        <Header headerRight={renderMenu} />
        <OnEvent name={ChatEvents.chatHomeRefresh} run={this.store.initData} />
        <AutoFocusSearchBar placeholder="搜索" onPress={onSearchContactGroup} />
        <FlatList
          data={[...top, ...normal]}
          extraData={load}
          renderItem={this.renderRow}
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
          ListEmptyComponent={<EmptyView loading={!isKnown} emptyText="暂时没有消息哦~" />}
          contentContainerStyle={!(top.length + normal.length) && styles.empty}
          windowSize={7}
          maxToRenderPerBatch={5}
          onScrollBeginDrag={() => openRow.close()}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  empty: { flexGrow: 1 },
});
