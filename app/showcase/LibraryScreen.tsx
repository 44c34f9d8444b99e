import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { BaseScreen } from '../navigation/BaseScreen';
import { ListTabs } from '../navigation/ListTabs';
import type { ScreenProps } from '../navigation/routeTypes';
import { InfoLibApi, type InfoListFilter, type InfoPubRecord } from '../services/parents/InfoLibApi';
import { FilterPage } from '../ui/filter/FilterPage';
import { type FilterParams, FilterStore } from '../ui/filter/FilterStore';
import { TagsView } from '../ui/filter/TagsView';
import { CountLine, ListPage, ListStore, ListTabsStore, Selection } from '../ui/paging';
import { CheckMark } from '../ui/rows/CheckMark';
import { PillTabBar } from '../ui/tabs/PillTabBar';
import { theme } from '../ui/theme';
import { EmptyView } from '../ui/views/EmptyView';

class ParentListStore extends ListStore<InfoPubRecord, InfoListFilter> {
  byOffset = true;
  pageSize = 50;
  selection = new Selection<InfoPubRecord>();
  protected readonly toast = '加载中...';

  constructor(readonly fetch: typeof InfoLibApi.offsetUnallotedList) {
    super();
  }

  request(): InfoListFilter {
    const name = this.searchString;
    return { ...this.params, search: name ? { name } : undefined };
  }
}

const ParentList = ({ store }: { store: ParentListStore; tabLabel: string }) => (
  <ListPage
    store={store}
    search={{ placeholder: '请输入家长姓名' }}
    renderHead={() => <CountLine title="记录总数(条)：" count={store.total} />}
    rowHeight={65}
    renderRow={(parent) => (
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={store.selection.has(parent)}
        style={styles.row}
        onPress={() => store.selection.toggle(parent)}
      >
        <CheckMark state={store.selection.has(parent) ? 'all' : ''} />
        <Text style={styles.name}>{parent.name.name}</Text>
        <Text>{parent.signedStatus ? '已签约' : '未签约'}</Text>
      </TouchableOpacity>
    )}
    renderEmpty={() => <EmptyView emptyText="暂时没有信息哦~" />}
  />
);

class LibraryStore extends ListTabsStore<ParentListStore> {
  constructor(private readonly navigation: ScreenProps['navigation']) {
    super([new ParentListStore(InfoLibApi.offsetUnallotedList), new ParentListStore(InfoLibApi.offsetAllocatedList)]);
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    this.navigation.navigate('家长筛选', { filter: params, callBack: setFilter } satisfies FilterParams<InfoListFilter>);
  };
}

/** Two lists in tabs, each with its own search, filter and ticks; the header's button belongs to the one that is shown. */
export function LibraryScreen({ navigation }: ScreenProps) {
  const [store] = useState(() => new LibraryStore(navigation));
  const [unallotted, allotted] = store.lists;
  return (
    <ListTabs store={store} renderTabBar={(pages) => <PillTabBar {...pages} leftIcon="weifenpei" rightIcon="yifenpei" />}>
      <ParentList tabLabel="未分配" store={unallotted} />
      <ParentList tabLabel="已分配" store={allotted} />
    </ListTabs>
  );
}

const signedStates = [
  { id: 0, name: '未签约' },
  { id: 1, name: '已签约' },
];

@observer
export class LibraryFilterScreen extends BaseScreen<FilterParams<InfoListFilter>> {
  store = new FilterStore(this.params.filter, this.params.callBack!);

  render() {
    return (
      <FilterPage store={this.store}>
        <TagsView tagTitle="签约状态" tagData={signedStates} {...this.store.one('signedStatus')} last />
      </FilterPage>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  name: { flex: 1, fontSize: 16 },
});
