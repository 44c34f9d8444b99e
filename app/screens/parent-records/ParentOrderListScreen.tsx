import { OrderRow } from '../../crm/OrderRow';
import { BaseScreen } from '../../navigation/BaseScreen';
import { Header } from '../../navigation/ScreenFrame';
import type { ParentOrder } from '../../services/crm/OrderRecord';
import { FilterButton } from '../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../ui/paging';
import { AppHeaderButtons } from '../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import { listedRow } from './listedRow';
import type { OrderFilterParams } from './ParentOrderFilterScreen';
import { ParentOrderListStore } from './ParentOrderListStore';

const HEIGHT = 70;
const row = listedRow(HEIGHT);

const renderRow = (order: ParentOrder) => <OrderRow order={order} avatar={order.avatar} style={row} />;

/** All orders of a parent's children. */
export class ParentOrderListScreen extends BaseScreen<{ id: string; isUnsigned?: boolean }> {
  store = new ParentOrderListStore(this.params.id!);

  openFilter = () => {
    const { params, setFilter } = this.store;
    const { isUnsigned } = this.params;
    this.props.navigation.navigate('ParentOrderFilterScreen', { ...params, isUnsigned, callback: setFilter } satisfies OrderFilterParams);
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
        <ListPage
          store={store}
          search={{ placeholder: '请输入学员姓名' }}
          renderHead={() => <CountLine title="记录条）:" count={store.total} />}
          rowHeight={HEIGHT}
          renderRow={renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} emptyText="暂时还没有记录哦~" />}
        />
      </>
    );
  }
}
