import { ParentApntItemView } from '../../crm/ParentApntItemView';
import { BaseScreen } from '../../navigation/BaseScreen';
import { Header } from '../../navigation/ScreenFrame';
import type { ParentVisitRecord } from '../../services/crm/VisitRecord';
import { FilterButton } from '../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../ui/paging';
import { AppHeaderButtons } from '../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import { OnEvent } from '../../ui/views/OnEvent';
import { listedRow } from './listedRow';
import type { ApntFilterParams } from './ParentApntFilterScreen';
import { ParentApntListStore } from './ParentApntListStore';

const HEIGHT = 80;
const row = listedRow(HEIGHT);

/** All appointments with a parent. */
export class ParentApntRecordScreen extends BaseScreen<{ parentId: string; disableEdit?: boolean }> {
  store = new ParentApntListStore(this.params.parentId!);

  openFilter = () => {
    const { params, setFilter } = this.store;
    this.props.navigation.navigate('ParentApntFilterScreen', { ...params, callBack: setFilter } satisfies ApntFilterParams);
  };

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.hasFilters} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  renderRow = (visit: ParentVisitRecord) => (
    <ParentApntItemView
      item={visit}
      disableEdit={this.params.disableEdit}
      parentId={this.params.parentId}
      delCallback={this.store.dropRow}
      style={row}
    />
  );

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={this.renderFilterButton} />
        <OnEvent name="ParentVisitNoti" run={store.reload} />
        <ListPage
          store={store}
          search={{ placeholder: '请输入邀约人姓名' }}
          renderHead={() => <CountLine title="记录总数(条):" count={store.total} />}
          rowHeight={HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="暂时还没有记录哦~" />}
        />
      </>
    );
  }
}
