import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { InfoLibApi, type ResourcePerson } from '../services/InfoLibApi';
import { PersonResourceType } from '../services/personKinds';
import { createAsyncIterator, PagedListStore, RefreshLargeList } from '../ui/paging';
import { theme } from '../ui/theme';
import { AvatarView, SearchBarView } from '../ui/views';
import { EmptyType, EmptyView } from '../ui/views/EmptyView';

class PeopleStore extends PagedListStore<ResourcePerson, { name?: string }> {
  createIterator() {
    this.$iterator = createAsyncIterator(InfoLibApi.getResource, { type: PersonResourceType.student, ...this.params });
  }
}

/** A paged list as the app's screens build it, over a real endpoint: log in before opening it. */
@observer
export class PagingScreen extends Component {
  store = new PeopleStore();

  componentDidMount() {
    void this.store.initIterator();
  }

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <SearchBarView
          ref={store.onSearchBarRef}
          placeholder="请输入姓名"
          onSubmit={(name) => void store.onSearch({ name })}
          onCancel={() => store.onCancel('name')}
        />
        <RefreshLargeList
          data={store.wrappedData}
          allLoaded={store.allLoaded}
          heightForIndexPath={() => 64}
          renderIndexPath={({ row }) => <PersonRow name={store.pageData[row].name} detail={store.pageData[row].phone} />}
          renderEmpty={() => <EmptyView loading={store.loading} emptyType={EmptyType.EmptyTypeNoOrder} emptyText="没有找到相关人员" />}
          onRefresh={store.onRefresh}
          onLoading={store.onLoading}
        />
      </View>
    );
  }
}

const PersonRow = ({ name, detail }: { name: string; detail: string }) => (
  <View style={styles.row}>
    <AvatarView name={name} size={40} inThumb />
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.detail}>{detail}</Text>
  </View>
);

const manyPeople = [{ items: Array.from({ length: 5000 }, (_, index) => `第${index + 1}位`) }];

/** Five thousand rows at once. */
export const LongListScreen = () => (
  <RefreshLargeList
    data={manyPeople}
    allLoaded
    heightForIndexPath={() => 64}
    renderIndexPath={({ row }) => <PersonRow name={manyPeople[0].items[row]} detail="13800138000" />}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  name: { flex: 1, fontSize: 16 },
  detail: { fontSize: 14, color: theme.color_text_caption },
});
