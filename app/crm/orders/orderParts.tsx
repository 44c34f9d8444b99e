import { StyleSheet } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import { type OrderRecord, OrderStatus, orderStatusNames } from '../../services/orders/OrderRecord';
import { TagChip } from '../../ui/filter/TagChip';

/** Opens an order, by default to be read only. */
export const openOrder = ({ id, status }: Pick<OrderRecord, 'id' | 'status'>, hideActions = true) =>
  navigate(status === OrderStatus.paid ? 'MyOrderPaidDetailScreen' : 'MyOrderDetailScreen', {
    orderId: id,
    type: status,
    hideActions,
  });

export const OrderStatusChip = ({ status, fontSize }: { status: OrderStatus; fontSize: number }) => (
  <TagChip title={orderStatusNames[status]} fontSize={fontSize} textColor="#FF781B" backgroundColor="#fff" style={styles.chip} />
);

const styles = StyleSheet.create({ chip: { height: 20, borderWidth: 1, borderColor: '#FF781B' } });
