import { openOrder } from '../../../crm/orders/orderParts';
import type { OrderRecord } from '../../../services/orders/OrderRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnOrdersChanged } from '../shared/OnOrdersChanged';
import { MyOrderItem, ORDER_HEIGHT } from './MyOrderItem';
import type { MyOrderListStore } from './MyOrderListStore';

const renderRow = (order: OrderRecord) => <MyOrderItem orderDetail={order} onPress={() => openOrder(order, false)} />;

export const MyOrderList = ({ store }: { store: MyOrderListStore; tabLabel: string }) => (
  <>
    <OnOrdersChanged run={store.renewQuietly} />
    <ListPage
      store={store}
      search={{ placeholder: '请输入学员姓名/订单名称' }}
      renderHead={() => (store.pageData.length ? <CountLine title="订单总数(条): " count={store.total} /> : null)}
      rowHeight={ORDER_HEIGHT}
      renderRow={renderRow}
      renderEmpty={() => (
        <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} emptyText={store.searchString ? '没有符合条件的订单哟' : '暂时还没有订单哦~'} />
      )}
    />
  </>
);
