import { VisitRow } from '../../crm/VisitRow';
import { BaseScreen } from '../../navigation/BaseScreen';
import { Header } from '../../navigation/ScreenFrame';
import type { ParentVisitRecord } from '../../services/crm/VisitRecord';
import { FilterButton } from '../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../ui/paging';
import { AppHeaderButtons } from '../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import { OnEvent } from '../../ui/views/OnEvent';
import { listedRow } from './listedRow';
import type { VisitFilterParams } from './ParentVisitFilterScreen';
import { ParentVisitListStore } from './ParentVisitListStore';

const HEIGHT = 75;
const row = listedRow(HEIGHT);

const renderRow = (visit: ParentVisitRecord) => <VisitRow visit={visit} style={row} />;

/** All visits of a parent. */
export class ParentVisitListScreen extends BaseScreen<{ id: string }> {
  store = new ParentVisitListStore(this.params.id!);

  openFilter = () => {
    const { params, setFilter } = this.store;
    this.props.navigation.navigate('ParentVisitFilterScreen', { ...params, callBack: setFilter } satisfies VisitFilterParams);
  };

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.hasFilters} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={this.renderFilterButton} />
        <OnEvent name="ParentVisitNoti" run={store.reload} />
        <ListPage
          store={store}
          search={{ placeholder: '请输入接待人姓名' }}
          renderHead={() => <CountLine title="记录总数(条):" count={store.total} />}
          rowHeight={HEIGHT}
          renderRow={renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="暂时还没有记录哦~" />}
        />
      </>
    );
  }
}
