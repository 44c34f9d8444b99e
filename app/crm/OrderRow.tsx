import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { navigate } from '../navigation/NavigationService';
import { OrderStatus, orderStatusNames, type ParentOrder } from '../services/crm/OrderRecord';
import { isTimeNull } from '../ui/details/formatters';
import { TagChip } from '../ui/filter/TagChip';
import { Icon } from '../ui/icons';
import { theme } from '../ui/theme';
import { ImageDefaultType, ImageView } from '../ui/views/ImageView';

interface OrderRowProps {
  order: ParentOrder;
  avatar?: string;
  hasArrow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An order of a parent's child. It opens to be read. */
export function OrderRow({ order, avatar, hasArrow, style }: OrderRowProps) {
  const { id, name, createdAt, status, ordersName } = order;
  const open = () =>
    navigate(status === OrderStatus.paid ? 'MyOrderPaidDetailScreen' : 'MyOrderDetailScreen', {
      orderId: id,
      type: status,
      hideActions: true,
    });
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={open}>
      <ImageView source={{ uri: avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.time}>{isTimeNull(createdAt, '')}</Text>
          {hasArrow && <Icon name="youjiantou" size={12} />}
        </View>
        <View style={styles.line}>
          <TagChip
            title={orderStatusNames[status]}
            fontSize={10}
            textColor="#FF781B"
            backgroundColor="#fff"
            style={[styles.chip, styles.status]}
          />
          <TagChip
            title={ordersName}
            fontSize={10}
            textColor="#6AC116"
            backgroundColor="rgb(229,243,220)"
            style={[styles.chip, styles.order]}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 70, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: theme.h_spacing_lg },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 15, color: theme.color_text_base },
  time: { fontSize: 12, color: theme.color_text_caption },
  chip: { height: 20 },
  status: { borderWidth: 1, borderColor: '#FF781B' },
  order: { flexShrink: 1 },
});
