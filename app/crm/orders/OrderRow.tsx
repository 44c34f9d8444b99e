import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { ParentOrder } from '../../services/orders/OrderRecord';
import { isTimeNull } from '../../ui/details/formatters';
import { TagChip } from '../../ui/filter/TagChip';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { StudentPicture } from '../students/StudentPerson';
import { openOrder, OrderStatusChip } from './orderParts';

interface OrderRowProps {
  order: ParentOrder;
  avatar?: string;
  hasArrow?: boolean;
  /** By default the order opens read-only. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An order of a parent's child. */
export function OrderRow({ order, avatar, hasArrow, style, onPress = () => openOrder(order) }: OrderRowProps) {
  const { name, createdAt, status, ordersName } = order;
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={onPress}>
      <StudentPicture avatar={avatar} size={40} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.time}>{isTimeNull(createdAt, '')}</Text>
          {hasArrow && <Icon name="youjiantou" size={12} />}
        </View>
        <View style={styles.line}>
          <OrderStatusChip status={status} fontSize={10} />
          <TagChip title={ordersName} fontSize={10} textColor="#6AC116" backgroundColor="rgb(229,243,220)" style={styles.order} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 70, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: theme.h_spacing_lg },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 15, color: theme.color_text_base },
  time: { fontSize: 12, color: theme.color_text_caption },
  order: { height: 20, flexShrink: 1 },
});
