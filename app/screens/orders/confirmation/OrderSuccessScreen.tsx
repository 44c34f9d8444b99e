import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { OrderMade } from '../../../images/orders/OrderMade';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { theme } from '../../../ui/theme';
import type { MadeOrder } from '../api/Commodity';

export interface MadeOrdersParams {
  data?: MadeOrder[];
}

const Way = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.way} onPress={onPress}>
    <Text style={styles.wayText}>{title}</Text>
  </TouchableOpacity>
);

/** Shown after an order: now the parent has to pay. Going back leads to the catalogue, for the next order of the same student. */
export class OrderSuccessScreen extends BaseScreen<MadeOrdersParams> {
  componentDidMount() {
    emitAppEvent('AddOrderScreenRefresh');
  }

  render() {
    const { data } = this.params;
    return (
      <View style={styles.page}>
        <OrderMade size={140} />
        <Text style={styles.title}>提交成功</Text>
        <Text style={styles.text}>订单提交提醒已发送家长，</Text>
        <Text style={styles.text}>等待家长确认支付</Text>
        <View style={styles.ways}>
          <Way title="查看订单" onPress={() => navigate('OrderBoughtScreen', { data })} />
          <Way title="返回首页" onPress={() => navigate('WorkbenchScreen')} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 60, backgroundColor: theme.fill_base },
  title: { marginVertical: 16, fontSize: 18, fontWeight: 'bold', color: theme.brand_primary },
  text: { fontSize: 14, lineHeight: 22, color: theme.color_text_paragraph },
  ways: { flexDirection: 'row', gap: 24, marginTop: 40 },
  way: { width: 120, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20, borderWidth: 1, borderColor: '#BFBFBF' },
  wayText: { fontSize: 15, color: theme.color_text_paragraph },
});
