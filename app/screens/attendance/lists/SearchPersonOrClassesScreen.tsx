import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Icon } from '../../../ui/icons';
import { ListStore } from '../../../ui/paging';
import { AttendanceStatisticsApi, type PersonDay, type PersonSearch } from '../AttendanceStatisticsApi';
import { PersonDayList } from './PersonDayList';

type SearchParams = Omit<PersonSearch, 'name'>;

/** Finds nobody before a name was entered. */
class PersonSearchStore extends ListStore<PersonDay, SearchParams> {
  protected readonly pageSize = 20;
  protected readonly idOf = ({ userId }: PersonDay) => userId;

  protected readonly fetch = (search: PersonSearch, page: number, size: number) =>
    search.name ? AttendanceStatisticsApi.getPersonCardRecord(search, page, size) : Promise.resolve({ total: 0, data: [] });

  constructor(private readonly place: SearchParams) {
    super();
  }

  protected request = (): PersonSearch => ({ ...this.place, name: this.searchString });
}

const renderEmpty = () => (
  <View style={styles.empty}>
    <Icon name="tongyongtouxiang" size={30} />
    <Text style={styles.caption}>人员</Text>
  </View>
);

/** Looks for somebody by name, on the day and in the department that the manager was looking at. */
@observer
export class SearchPersonOrClassesScreen extends BaseScreen<SearchParams> {
  store = new PersonSearchStore(this.params);

  private renderHead = () => (this.store.pageData.length ? <Text style={styles.head}>人员</Text> : null);

  render() {
    return (
      <PersonDayList
        store={this.store}
        day={this.params.dateTime}
        search={{ placeholder: '请输入人员姓名', autoFocus: true }}
        renderHead={this.renderHead}
        renderEmpty={renderEmpty}
      />
    );
  }
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', paddingTop: 100, gap: 8, backgroundColor: '#fff' },
  caption: { fontSize: 14, color: '#9B9B9B' },
  head: { paddingHorizontal: 15, fontSize: 13, lineHeight: 32, color: '#9B9B9B', backgroundColor: '#fff' },
});
