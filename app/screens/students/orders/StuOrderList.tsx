import type { OrderRecord } from '../../../services/orders/OrderRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { StuOrderListStore } from './StuOrderListStore';
import { ORDER_HEIGHT, StuOrderRow } from './StuOrderRow';

const renderRow = (order: OrderRecord) => <StuOrderRow order={order} />;

export const StuOrderList = ({ store }: { store: StuOrderListStore; tabLabel: string }) => (
  <ListPage
    store={store}
    search={{ placeholder: '请输入订单名称' }}
    renderHead={() => <CountLine title="订单总数(条):" count={store.total} />}
    rowHeight={ORDER_HEIGHT}
    renderRow={renderRow}
    renderEmpty={() => (
      <EmptyView
        emptyType={EmptyType.EmptyTypeNoOrder}
        imageWidth={103}
        imageHeight={78}
        emptyText={store.searchString ? '没有符合条件的订单哟~' : '暂时还没有订单哦~'}
      />
    )}
  />
);
