import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { navigate } from '../../../navigation/NavigationService';
import { periodStatusNames } from '../../../services/orders/PeriodCardRecord';
import type { ParamsOf } from '../../../services/RouteNames';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { PopoverMenu } from '../../../ui/views/PopoverMenu';
import { type OrderDetail, OrderType } from '../api/OrderDetail';
import { CardFace, CardText } from '../shared/CardFace';
import { FactRow } from '../shared/FactRow';
import { hours } from '../shared/hours';
import { BlockTitle, RulesButton } from './OrderParts';

type OrderCard = NonNullable<OrderDetail['periodCards']>[number];

const day = (time?: string) => time && dayjs(time).format('YYYY/MM/DD');

const HEADS = ['#F1F5FF', '#FFF9E8'];

const CardBlock = ({ card, index }: { card: OrderCard; index: number }) => (
  <RecordCard>
    <View style={[styles.cardHead, { backgroundColor: HEADS[index % HEADS.length] }]}>
      <CardFace avatar={card.avatar} name={card.periodName} personMin={card.personMin} personMax={card.personMax}>
        <CardText>科目:{card.subject || '无'}</CardText>
        <CardText>课时卡状态:{periodStatusNames[card.status!]}</CardText>
        <CardText>课时卡编号:{card.sn}</CardText>
        <CardText>
          课时卡使用有效期:{day(card.periodDateStart)}-{day(card.periodDateEnd)}
        </CardText>
      </CardFace>
    </View>
    <View style={styles.facts}>
      <FactRow label="购买课时:">{hours(card.periodTotal)}</FactRow>
      <FactRow label="已消耗购买课时:">{hours(card.consumeBuyPeriod)}</FactRow>
      <FactRow label="已转出购买课时:">{hours(card.rollOutTotalPeriod)}</FactRow>
      <FactRow label="剩余购买课时:">{hours(card.residueBuyPeriod)}</FactRow>
      <FactRow label="退费锁定课时:">{hours(card.refundLockedPeriod)}</FactRow>
      <FactRow label="已退费课时:">{hours(card.refundedPeriod)}</FactRow>
      <FactRow label="课时卡库未锁定购买课时:">{hours(card.totalUnlockedPeriod)}</FactRow>
    </View>
  </RecordCard>
);

type OpeningParams = ParamsOf<'OrderRefundScreen'> & ParamsOf<'OrderTransferClassScreen'>;

/** An order of lesson hours offers refund and transfer, an order of classes only the refund. */
function Actions({ type, params }: { type: OrderType; params: OpeningParams }) {
  const refund = () => navigate('OrderRefundScreen', params);
  if (type !== OrderType.hours) {
    return (
      <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.action} onPress={refund}>
        <Text style={styles.refund}>退费</Text>
      </TouchableOpacity>
    );
  }
  const transfer = () => navigate('OrderTransferClassScreen', params);
  return (
    <View style={styles.action}>
      <PopoverMenu
        label="更多"
        entries={[
          { text: '退费', onPress: refund },
          { text: '转课', onPress: transfer },
        ]}
      >
        <Icon name="gengduo" />
      </PopoverMenu>
    </View>
  );
}

interface CurrentInfoTabProps {
  tabLabel: string;
  data: OrderDetail;
  hideActions?: boolean;
  /** The parameters for the refund and the transfer screen. */
  onRefundParams: OpeningParams;
}

/** Where the hours of a paid order are now. */
export function CurrentInfoTab({ data, hideActions, onRefundParams }: CurrentInfoTabProps) {
  const { id, type, periodCards = [] } = data;
  const rolledOut = periodCards.reduce((sum, { rollOutTotalPeriod = 0 }) => sum + rollOutTotalPeriod, 0);
  return (
    <CardPage>
      <RecordCard style={styles.card}>
        <BlockTitle title="当前订单基础信息">
          <RulesButton orderId={id} />
          {!hideActions && <Actions type={type} params={onRefundParams} />}
        </BlockTitle>
        <View style={styles.line} />
        <FactRow label="订单名称:" lines={2}>
          {data.ordersName}
        </FactRow>
        <FactRow label="订单编号:">{data.sn}</FactRow>
        <FactRow label="购买课时:">{hours(data.periodTotal)}</FactRow>
        <FactRow label="已消耗购买课时:">{hours(data.consumeBuyPeriod)}</FactRow>
        <FactRow label="已转出购买课时:">{hours(rolledOut)}</FactRow>
        <FactRow label="剩余购买课时:">{hours(data.residueBuyPeriod)}</FactRow>
        <FactRow label="退费锁定课时:">{hours(data.refundLockedPeriod)}</FactRow>
        <FactRow label="已退费课时:">{hours(data.refundedPeriod)}</FactRow>
      </RecordCard>
      <BlockTitle title="当前课时卡信息" />
      {periodCards.map((card, index) => (
        <CardBlock key={index} card={card} index={index} />
      ))}
    </CardPage>
  );
}

const styles = StyleSheet.create({
  card: { padding: theme.h_spacing_lg },
  action: { marginLeft: 'auto' },
  refund: { fontSize: 14, color: '#FF781B' },
  line: { height: StyleSheet.hairlineWidth, marginTop: 12, marginBottom: 6, backgroundColor: theme.border_color_base },
  cardHead: { padding: theme.h_spacing_lg },
  facts: { paddingHorizontal: theme.h_spacing_lg, paddingVertical: 8 },
});
