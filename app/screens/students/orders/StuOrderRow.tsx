import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openOrder, OrderStatusChip } from '../../../crm/orders/orderParts';
import type { OrderRecord } from '../../../services/orders/OrderRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

export const ORDER_HEIGHT = 65;

export const StuOrderRow = ({ order }: { order: OrderRecord }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => openOrder(order)}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {order.ordersName}
      </Text>
      <Text style={styles.time}>{isTimeNull(order.createdAt, '')}</Text>
      <Icon name="youjiantou" size={15} color="#9A9A9A" />
    </View>
    <View style={styles.line}>
      <OrderStatusChip status={order.status} fontSize={12} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: ORDER_HEIGHT,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 15, color: theme.color_text_base },
  time: { fontSize: 12, color: theme.color_text_caption },
});
