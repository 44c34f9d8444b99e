import { observer } from 'mobx-react';
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { ContactSearchRecord } from '../../../im/FriendApi';
import type { ChatHistoryEntry, FoundGroup } from '../../../im/store/search';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FriendRow, keyOfFriend } from './FriendRow';
import { GroupRow } from './GroupRow';
import { HistoryRow } from './HistoryRow';
import { ResultList, ResultTitle } from './ResultList';
import type { SearchContactGroupStore } from './SearchContactGroupStore';

interface SearchTabProps {
  tabLabel: string;
  store: SearchContactGroupStore;
}

const MOST = 3;

const renderEmpty = () => <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="可切换分类搜索" />;

const rowsOf = ({ searchString, onCreateConversation, onPressConversation, onPressChatHistory }: SearchContactGroupStore) => ({
  friend: (friend: ContactSearchRecord) => (
    <FriendRow key={keyOfFriend(friend)} friend={friend} searchString={searchString} onPress={onCreateConversation} />
  ),
  group: (group: FoundGroup) => <GroupRow key={group.id} group={group} searchString={searchString} onPress={onPressConversation} />,
  history: (entry: ChatHistoryEntry) => (
    <HistoryRow key={entry.conversation.id} entry={entry} searchString={searchString} onPress={onPressChatHistory} />
  ),
});

interface SectionProps<Row> {
  title: string;
  rows: readonly Row[];
  renderRow: (row: Row) => ReactElement;
  more: string;
  onMore: () => void;
}

function Section<Row>({ title, rows, renderRow, more, onMore }: SectionProps<Row>) {
  if (!rows.length) return null;
  return (
    <>
      <ResultTitle>{title}</ResultTitle>
      {rows.slice(0, MOST).map(renderRow)}
      {rows.length > MOST && (
        <TouchableOpacity accessibilityRole="button" style={styles.more} onPress={onMore}>
          <Icon name="search" size={12} color={theme.brand_primary} />
          <Text style={styles.moreText}>{more}</Text>
        </TouchableOpacity>
      )}
    </>
  );
}

export const SearchAllTabView = observer(({ store }: SearchTabProps) => {
  if (store.isEmpty) return renderEmpty();
  const { friendList, groupList, chatHistory, onMoreFriend, onMoreGroup, onMoreChatHistory } = store;
  const row = rowsOf(store);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.all}
    >
      <Section title="联系人" rows={friendList} renderRow={row.friend} more="更多联系人" onMore={onMoreFriend} />
      <Section title="群组" rows={groupList} renderRow={row.group} more="更多群聊" onMore={onMoreGroup} />
      <Section title="聊天记录" rows={chatHistory} renderRow={row.history} more="更多聊天记录" onMore={onMoreChatHistory} />
    </ScrollView>
  );
});

export const SearchGroupTabView = observer(({ store }: SearchTabProps) => (
  <ResultList rows={store.groupList} keyOf={({ id }) => id} renderRow={rowsOf(store).group} renderEmpty={renderEmpty} />
));

export const SearchFriendTabView = observer(({ store }: SearchTabProps) => (
  <ResultList rows={store.friendList} keyOf={keyOfFriend} renderRow={rowsOf(store).friend} renderEmpty={renderEmpty} />
));

export const SearchChatHistoryTabView = observer(({ store }: SearchTabProps) => (
  <ResultList
    rows={store.chatHistory}
    keyOf={({ conversation }) => conversation.id}
    renderRow={rowsOf(store).history}
    renderEmpty={renderEmpty}
  />
));

const styles = StyleSheet.create({
  all: { paddingBottom: FooterHeight },
  more: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  moreText: { fontSize: 14, color: theme.brand_primary },
});
