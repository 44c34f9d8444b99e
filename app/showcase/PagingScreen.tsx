import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../navigation/BaseScreen';
import { FilterHeader } from '../navigation/FilterHeader';
import { PersonResourceType } from '../services/contacts/personKinds';
import { InfoLibApi, type ResourcePerson } from '../services/parents/InfoLibApi';
import { FilterPage } from '../ui/filter/FilterPage';
import { type FilterParams, FilterStore } from '../ui/filter/FilterStore';
import { TagsView } from '../ui/filter/TagsView';
import { CountLine, ListPage, ListStore, RefreshLargeList, type RequestOf, Selection } from '../ui/paging';
import { CheckMark } from '../ui/rows/CheckMark';
import { theme } from '../ui/theme';
import { AvatarView } from '../ui/views/AvatarView';
import { EmptyType, EmptyView } from '../ui/views/EmptyView';

interface PeopleFilter {
  type?: PersonResourceType;
}

class PeopleStore extends ListStore<ResourcePerson, PeopleFilter> {
  fetch = InfoLibApi.getResource;

  request(): RequestOf<typeof InfoLibApi.getResource> {
    return { type: PersonResourceType.student, ...this.params, name: this.searchString };
  }
}

/** A list as the app's screens build it, over a real endpoint: log in before opening it. */
export class PagingScreen extends BaseScreen {
  store = new PeopleStore();

  openFilter = () => {
    const { params, setFilter } = this.store;
    this.props.navigation.navigate('筛选', { filter: params, callBack: setFilter } satisfies FilterParams<PeopleFilter>);
  };

  render() {
    const { store } = this;
    return (
      <>
        <FilterHeader store={store} openFilter={this.openFilter} />
        <ListPage
          store={store}
          search={{ placeholder: '请输入姓名' }}
          renderHead={() => <CountLine title="总数(人):" count={store.total} />}
          rowHeight={64}
          renderRow={renderPerson}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} emptyText="没有找到相关人员" />}
        />
      </>
    );
  }
}

const kinds = [
  { id: PersonResourceType.student, name: '学员' },
  { id: PersonResourceType.parent, name: '家长' },
  { id: PersonResourceType.employee, name: '员工' },
];

@observer
export class PagingFilterScreen extends BaseScreen<FilterParams<PeopleFilter>> {
  store = new FilterStore(this.params.filter, this.params.callBack!);

  render() {
    return (
      <FilterPage store={this.store}>
        <TagsView tagTitle="人员类型" tagData={kinds} {...this.store.one('type')} last />
      </FilterPage>
    );
  }
}

const renderPerson = ({ name, phone }: ResourcePerson) => (
  <View style={styles.row}>
    <AvatarView name={name} size={40} inThumb />
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.detail}>{phone}</Text>
  </View>
);

interface Numbered {
  id: number;
}

const manyPeople = [{ items: Array.from({ length: 5000 }, (_, index): Numbered => ({ id: index + 1 })) }];

const Count = observer(({ selection }: { selection: Selection<Numbered> }) => (
  <CountLine title="已选择(人):" count={selection.rows.length} />
));

/** Five thousand rows at once, each of which can be ticked. */
export class LongListScreen extends Component {
  selection = new Selection<Numbered>();

  renderRow = (_: unknown, person: Numbered) => (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={this.selection.has(person)}
      style={styles.row}
      onPress={() => this.selection.toggle(person)}
    >
      <CheckMark state={this.selection.has(person) ? 'all' : ''} />
      <Text style={[styles.name, styles.ticked]}>第{person.id}位</Text>
    </TouchableOpacity>
  );

  render() {
    return (
      <>
        <Count selection={this.selection} />
        <RefreshLargeList data={manyPeople} allLoaded heightForIndexPath={() => 64} renderIndexPath={this.renderRow} />
      </>
    );
  }
}

const styles = StyleSheet.create({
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
  ticked: { marginLeft: theme.h_spacing_lg },
  detail: { fontSize: 14, color: theme.color_text_caption },
});
