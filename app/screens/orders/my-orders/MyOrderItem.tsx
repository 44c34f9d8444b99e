import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DutyMarks } from '../../../crm/students/DutyMarks';
import { StudentPicture } from '../../../crm/students/StudentPerson';
import { type OrderRecord, orderStatusNames } from '../../../services/orders/OrderRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { TagChip } from '../../../ui/filter/TagChip';
import { theme } from '../../../ui/theme';

const CARD = 155;
const GAP = 10;
export const ORDER_HEIGHT = CARD + 2 * GAP;

interface MyOrderItemProps {
  orderDetail: OrderRecord;
  onPress: () => void;
}

/** An order in the list of the user's own students. */
export const MyOrderItem = ({ orderDetail: { avatar, stuName, status, createdAt, ordersName, duty }, onPress }: MyOrderItemProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} style={styles.card} onPress={onPress}>
    <StudentPicture avatar={avatar} size={44} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {stuName}
        </Text>
        <Text style={styles.time}>{isTimeNull(createdAt, '')}</Text>
      </View>
      <TagChip title={orderStatusNames[status]} fontSize={12} textColor="#FF781B" backgroundColor="#fff" style={styles.chip} />
      <Text numberOfLines={1} style={styles.order}>
        订单名称：{ordersName}
      </Text>
      <DutyMarks label="我的职责：" duty={duty} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    height: CARD,
    marginVertical: GAP,
    marginHorizontal: theme.h_spacing_lg,
    padding: theme.h_spacing_lg,
    flexDirection: 'row',
    gap: 12,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  time: { fontSize: 12, color: theme.color_text_caption },
  chip: { alignSelf: 'flex-start', height: 22, borderWidth: 1, borderColor: '#FF781B' },
  order: { fontSize: 13, lineHeight: 18, color: theme.color_text_paragraph },
});
