import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { RecordCard } from '../../../crm/CardPage';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { OrderStatus } from '../../../services/orders/OrderRecord';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { type OrderDetail, OrderType } from '../api/OrderDetail';
import { FactRow } from '../shared/FactRow';
import { ProgressSteps } from '../shared/ProgressSteps';
import { CancelButton } from './CancelButton';
import { MyOrderDetailStore, type OrderDetailParams } from './MyOrderDetailStore';
import { OrderPage } from './OrderPage';
import { BlockTitle, BoughtCardBlock, RecommendRow, RulesButton, Terms } from './OrderParts';
import { OrderStudentCard } from './OrderStudentCard';
import { termsOf } from './terms';

const ends: Record<number, string> = { [OrderStatus.cancelled]: '取消', [OrderStatus.closed]: '关闭' };

const openRefunds = ({ id, stuAvatar, stuName, gender, stuGrade, ownerName }: OrderDetail) =>
  navigate('OrderRefundScreen', {
    orderId: id,
    basicInfo: { avatar: stuAvatar, name: stuName, gender, grade: stuGrade, owner: ownerName },
    recordOnly: true,
  });

/** Says that an order was cancelled or closed, and why. */
const End = ({ name, reason }: { name: string; reason?: string }) => (
  <View style={styles.end}>
    <View style={styles.endHead}>
      <Icon name="gantanhao" size={20} color="#fff" />
      <Text style={styles.endTitle}>已{name}</Text>
    </View>
    <Text style={styles.reason}>
      {name}原因:{reason}
    </Text>
  </View>
);

/** An order that is unpaid, cancelled, closed or refunded. */
@observer
export class MyOrderDetailScreen extends BaseScreen<OrderDetailParams> {
  store = new MyOrderDetailStore(this.params, this.props.route.key);

  renderOrder(order: OrderDetail, dutyPersons?: string[]) {
    const { id, status, type, periodCards, purchaseProgresses, recommendId } = order;
    const isKnown = type === OrderType.hours || type === OrderType.lessons;
    return (
      // A new status starts the page at its top: that is where a cancelled order gives its reason.
      <ScrollView key={status} contentContainerStyle={styles.body}>
        {status in ends && <End name={ends[status]} reason={order.reason} />}
        <OrderStudentCard order={order} gradeLabel="签约年级: " dutyPersons={dutyPersons} />
        <RecordCard style={styles.card}>
          <BlockTitle title="订单基础信息">
            <RulesButton orderId={id} />
            {status === OrderStatus.refunded && (
              <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.refunds} onPress={() => openRefunds(order)}>
                <Text style={styles.refundsText}>退费记录</Text>
              </TouchableOpacity>
            )}
          </BlockTitle>
          {isKnown && (
            <>
              <FactRow label="订单名称" lines={2}>
                {order.ordersName}
              </FactRow>
              <Terms terms={termsOf(order)} />
              <RecommendRow recommendId={recommendId} />
            </>
          )}
        </RecordCard>
        <BlockTitle title="课时卡信息">
          <Text style={styles.count}>共{periodCards?.length ?? 0}张课时卡</Text>
        </BlockTitle>
        {isKnown && periodCards?.map((card, index) => <BoughtCardBlock key={index} card={card} priceUnit="元/课时" />)}
        <BlockTitle title="购买进度" />
        {purchaseProgresses && (
          <RecordCard style={styles.card}>
            <ProgressSteps steps={purchaseProgresses} />
          </RecordCard>
        )}
      </ScrollView>
    );
  }

  render() {
    const { data, load, status, mayCancel, doCancelOrder } = this.store;
    return (
      <OrderPage
        isOver={!!status && status in ends}
        action={mayCancel && <CancelButton onCancel={(reason) => void doCancelOrder(reason)} />}
      >
        <Loaded data={data} load={load} loadsOnFocus>
          {({ orderInfo, dutyPersons }) => this.renderOrder(orderInfo, dutyPersons)}
        </Loaded>
      </OrderPage>
    );
  }
}

const styles = StyleSheet.create({
  body: { gap: theme.v_spacing_lg, padding: theme.h_spacing_lg, paddingTop: 4, paddingBottom: theme.h_spacing_lg + FooterHeight },
  end: { gap: 6 },
  endHead: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  endTitle: { fontSize: 17, fontWeight: 'bold', color: '#fff' },
  reason: { fontSize: 13, lineHeight: 18, color: '#fff' },
  card: { padding: theme.h_spacing_lg, gap: 2 },
  refunds: { marginLeft: 'auto' },
  refundsText: { fontSize: 14, color: '#FF781B' },
  count: { marginLeft: 'auto', fontSize: 13, color: theme.color_text_caption },
});
