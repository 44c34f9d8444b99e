import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PeriodType } from '../../../services/orders/PeriodCardRecord';
import { fenToYuan } from '../../../services/utils/money';
import { theme } from '../../../ui/theme';
import { SvgView } from '../../../ui/views/SvgView';
import { CardFace, CardText } from '../shared/CardFace';
import { FactRow } from '../shared/FactRow';
import { Hint, Limit } from '../shared/Hints';
import { isOfClass } from '../shared/hours';
import { HoursRow } from '../shared/HoursRow';
import type { RefundApplyStore } from './RefundApplyStore';
import { bonusAfter, plannedLost } from './RefundCard';

interface RefundCardSectionProps {
  store: RefundApplyStore;
  index: number;
  isInFront: () => boolean;
}

/** One card of a refund, with the field for the hours and what would be left on the card. */
export const RefundCardSection = observer(({ store, index, isInFront }: RefundCardSectionProps) => {
  const { kind, onCheckChange } = store;
  const card = store.cards[index];
  const { stepper, checked, normalPeriod, periodType } = card;
  const color = stepper > 0 ? '#4A4A4A' : '#9B9B9B';
  const afterwards = (hours: number) => (isOfClass(card) ? 0 : stepper ? hours : '自动核算');
  return (
    <View style={styles.section}>
      <TouchableOpacity
        accessibilityRole={kind.isOfCard ? undefined : 'checkbox'}
        accessibilityLabel={card.name}
        aria-checked={checked}
        disabled={kind.isOfCard}
        style={styles.head}
        onPress={() => onCheckChange(!checked, index)}
      >
        {!kind.isOfCard && <SvgView checked={checked} size={18} />}
        <CardFace avatar={card.avatar} name={card.name} size={63}>
          <CardText>课时卡编号:{card.sn}</CardText>
          <CardText>科目:{card.subject}</CardText>
          <Limit icon={kind.icon}>最高可退费课时:{normalPeriod}课时</Limit>
        </CardFace>
      </TouchableOpacity>
      <HoursRow store={store} index={index} verb="退费" color={color} isInFront={isInFront} />
      {kind.isOfCard && (
        <FactRow label="退费金额（元）" color={color}>
          {stepper ? `￥${fenToYuan(store.refundMoneyAmount)}` : '自动核算'}
        </FactRow>
      )}
      <FactRow label="退费后剩余购买课时（课时）" color={color}>
        {afterwards(normalPeriod - stepper)}
      </FactRow>
      <FactRow label="退费后预计赠送课时（课时）" color={color}>
        {afterwards(bonusAfter(card))}
      </FactRow>
      <View style={styles.hints}>
        {periodType !== PeriodType.PeriodType1V1 && <Hint icon={kind.icon}>退费将可能导致学员退出此班组，并消除所有的预排</Hint>}
        <Hint>当前预排课程的课时为: {card.totalWalkThrough}课时</Hint>
        <Hint>退费将影响的预排课程为: {plannedLost(card)}课时</Hint>
        <Hint>受影响的预排课程将按时间排序，由远及近依次消除</Hint>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { padding: theme.h_spacing_lg, paddingBottom: 20, backgroundColor: theme.fill_base },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  hints: { marginTop: 6, gap: 4 },
});
