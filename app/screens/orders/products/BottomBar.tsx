import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { OrderCount } from '../../../images/orders/OrderCount';
import { fenToYuan } from '../../../services/utils/money';
import { theme } from '../../../ui/theme';
import { Badge } from '../../../ui/views/Badge';
import type { AddOrderStore } from './AddOrderStore';

export const BAR_HEIGHT = 50;

/** Shows how much is chosen, and goes on to the confirmation. */
export const BottomBar = observer(({ store }: { store: AddOrderStore }) => {
  const { totalOrderCount, totalPrice, setOrderListModalVisible, settle } = store;
  const isFilled = totalOrderCount > 0;
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="已选订单"
        disabled={!isFilled}
        style={styles.sum}
        onPress={() => setOrderListModalVisible(true)}
      >
        <View>
          <OrderCount size={36} isFilled={isFilled} />
          {isFilled && <Badge value={totalOrderCount} status="error" containerStyle={styles.badge} />}
        </View>
        <Text style={styles.price}>¥{fenToYuan(totalPrice)}</Text>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" disabled={!isFilled} style={[styles.settle, isFilled && styles.active]} onPress={settle}>
        <Text style={styles.text}>去结算</Text>
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', minHeight: BAR_HEIGHT + FooterHeight, backgroundColor: '#3B3B3D' },
  sum: { flex: 7, height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 14, paddingLeft: theme.h_spacing_lg },
  badge: { position: 'absolute', top: -4, right: -8 },
  price: { fontSize: 20, fontWeight: 'bold', color: theme.color_text_base_inverse },
  settle: {
    flex: 3,
    height: BAR_HEIGHT + FooterHeight,
    paddingBottom: FooterHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#8C8C8C',
  },
  active: { backgroundColor: theme.brand_primary },
  text: { fontSize: 17, color: theme.color_text_base_inverse },
});
