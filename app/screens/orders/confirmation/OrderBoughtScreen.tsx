import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { ScrollView, View } from 'react-native';
import { openOrder } from '../../../crm/orders/orderParts';
import { OrderRow } from '../../../crm/orders/OrderRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LazyRequest } from '../../../ui/loading/attempt';
import { CountLine } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { MyOrderApi } from '../api/MyOrderApi';
import { OnOrdersChanged } from '../shared/OnOrdersChanged';
import type { MadeOrdersParams } from './OrderSuccessScreen';

/** The orders that were just made. */
@observer
export class OrderBoughtScreen extends BaseScreen<MadeOrdersParams> {
  @observable.ref accessor orders = this.params.data ?? [];

  /** One of them was cancelled, or paid. */
  refresh = () =>
    LazyRequest(async () => {
      const now = await Promise.all(this.orders.map(({ id }) => MyOrderApi.getOrderDetail(id)));
      runInAction(() => (this.orders = this.orders.map((order, index) => ({ ...order, status: now[index].status }))));
    });

  render() {
    const { orders } = this;
    return (
      <ScrollView>
        <OnOrdersChanged run={this.refresh} />
        <View style={{ backgroundColor: theme.fill_base }}>
          <CountLine title="记录总数(条)：" count={orders.length} />
        </View>
        {orders.map((order) => (
          <OrderRow key={order.id} order={{ ...order, name: order.stuName }} hasArrow onPress={() => openOrder(order, false)} />
        ))}
      </ScrollView>
    );
  }
}
