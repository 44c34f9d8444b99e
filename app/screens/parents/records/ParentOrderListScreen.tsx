import { OrderRow } from '../../../crm/orders/OrderRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ParentOrder } from '../../../services/orders/OrderRecord';
import { EmptyType } from '../../../ui/views/EmptyView';
import { listedRow } from './listedRow';
import { ParentOrderListStore } from './ParentOrderListStore';
import { ParentOwnList } from './ParentOwnList';

const HEIGHT = 70;
const row = listedRow(HEIGHT);

const renderRow = (order: ParentOrder) => <OrderRow order={order} avatar={order.avatar} style={row} />;

/** All orders of a parent's children. */
export class ParentOrderListScreen extends BaseScreen<{ id: string; isUnsigned?: boolean }> {
  store = new ParentOrderListStore(this.params.id);

  openFilter = () => {
    const { params, setFilter } = this.store;
    const { isUnsigned } = this.params;
    navigate('ParentOrderFilterScreen', { ...params, isUnsigned, callback: setFilter });
  };

  render() {
    return (
      <ParentOwnList
        store={this.store}
        placeholder="请输入学员姓名"
        countTitle="记录总数（条）:"
        emptyType={EmptyType.EmptyTypeNoOrder}
        rowHeight={HEIGHT}
        renderRow={renderRow}
        openFilter={this.openFilter}
      />
    );
  }
}
