import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { FoundMessages } from './FoundMessages';
import { HistoryFilterPanel } from './HistoryFilterPanel';
import { HistoryKinds } from './HistoryKinds';
import { SearchChatHistoryStore } from './SearchChatHistoryStore';

@observer
export class SearchChatHistoryScreen extends BaseScreen<ChatSessionParams> {
  session = this.params.session;
  store = new SearchChatHistoryStore(this.session);

  render() {
    const { store } = this;
    const { messages, isWhole, searchString, isShowFilter, summary } = store;
    return (
      <View style={styles.page}>
        <SearchBarView
          placeholder="搜索"
          inputLengthLimit={1000}
          keepsPunctuation
          asTyped
          onChange={store.onChange}
          onSubmit={store.onSubmit}
          onCancel={store.onCancel}
        />
        <TouchableOpacity accessibilityRole="button" aria-expanded={isShowFilter} style={styles.conditions} onPress={store.onPressFilter}>
          <Icon name="Pathfuzhi" size={14} color={theme.color_text_caption} />
          <Text style={styles.filter}>筛选</Text>
          <Text numberOfLines={1} style={styles.summary}>
            {summary}
          </Text>
          <Icon name={isShowFilter ? 'shangjiantou' : 'xialajiantou1'} size={12} color={theme.color_icon_base} />
        </TouchableOpacity>
        <View style={styles.page}>
          {messages?.length ? (
            <FoundMessages
              conversation={this.session.conversation}
              messages={messages}
              searchString={searchString}
              onPress={store.onPressChatItem}
            />
          ) : (
            <>
              {messages && (
                <Text style={styles.nothing}>{isWhole ? '没有找到相关的聊天记录' : '更早的聊天记录还没有加载完，请稍后再搜索'}</Text>
              )}
              <HistoryKinds session={this.session} />
            </>
          )}
          {isShowFilter && <HistoryFilterPanel store={store} />}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  conditions: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  filter: { fontSize: 14, color: theme.color_text_paragraph },
  nothing: { paddingTop: 40, textAlign: 'center', fontSize: 14, color: theme.color_text_caption },
  summary: { flex: 1, fontSize: 14, color: theme.brand_primary },
});
