import { ScrollView, View } from 'react-native';
import { openOrder } from '../../../crm/orders/orderParts';
import { OrderRow } from '../../../crm/orders/OrderRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CountLine } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import type { MadeOrdersParams } from './OrderSuccessScreen';

/** The orders that were just made. */
export class OrderBoughtScreen extends BaseScreen<MadeOrdersParams> {
  render() {
    const { data = [] } = this.params;
    return (
      <ScrollView>
        <View style={{ backgroundColor: theme.fill_base }}>
          <CountLine title="记录总数(条)：" count={data.length} />
        </View>
        {data.map((order) => (
          <OrderRow key={order.id} order={{ ...order, name: order.stuName }} hasArrow onPress={() => openOrder(order, false)} />
        ))}
      </ScrollView>
    );
  }
}
