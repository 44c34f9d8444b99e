import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PeriodType } from '../../../services/orders/PeriodCardRecord';
import { theme } from '../../../ui/theme';
import { SvgView } from '../../../ui/views/SvgView';
import { TransferKind } from '../api/TransferRecord';
import { CardFace, CardText } from '../shared/CardFace';
import { FactRow } from '../shared/FactRow';
import { Hint, Limit } from '../shared/Hints';
import { HoursRow } from '../shared/HoursRow';
import { bonusAfter, type TransferClassStore } from './TransferClassStore';

interface RollOutCardSectionProps {
  store: TransferClassStore;
  index: number;
  isInFront: () => boolean;
}

/** One card that hours can leave, with the field for the hours and what would be left on the card. */
export const RollOutCardSection = observer(({ store, index, isInFront }: RollOutCardSectionProps) => {
  const card = store.cards[index];
  const { stepper, checked, totalRollOut, walkThrough } = card;
  const isChosen = store.source.type === TransferKind.order;
  const color = stepper > 0 ? '#4A4A4A' : '#9B9B9B';
  return (
    <View style={[styles.section, index > 0 && styles.next]}>
      <TouchableOpacity
        accessibilityRole={isChosen ? 'checkbox' : undefined}
        accessibilityLabel={card.name}
        aria-checked={checked}
        disabled={!isChosen}
        style={styles.head}
        onPress={() => store.onCheckChange(!checked, index)}
      >
        <View style={styles.mark}>{isChosen && <SvgView checked={checked} size={18} />}</View>
        <CardFace avatar={card.avatar} name={card.name}>
          <CardText>课时卡编号:{card.sn}</CardText>
          <CardText>科目:{card.subject}</CardText>
        </CardFace>
      </TouchableOpacity>
      <Limit icon="tishi">最高可转课课时:{totalRollOut}课时（仅剩余有效购买课时可转）</Limit>
      <HoursRow store={store} index={index} verb="转课" color={color} isInFront={isInFront} />
      <FactRow label="转课后剩余购买课时（课时）" color={color}>
        {stepper ? totalRollOut - stepper : '自动核算'}
      </FactRow>
      <FactRow label="转课后预计赠送课时（课时）" color={color}>
        {stepper ? bonusAfter(card) : '自动核算'}
      </FactRow>
      <View style={styles.hints}>
        {card.periodType !== PeriodType.PeriodType1V1 && <Hint icon="tishi">转课将会影响该学员在此班组的预排课程情况：</Hint>}
        <Hint>当前预排课程的课时为: {card.totalWalkThrough}课时</Hint>
        <Hint>转课将影响的预排课程为: {Math.max(0, stepper + walkThrough - totalRollOut)}课时</Hint>
        <Hint>受影响的预排课程将按时间排序，由远及近依次消除</Hint>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 12 },
  next: { marginTop: 8, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_base },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  mark: { width: 18 },
  hints: { marginTop: 6, gap: 4 },
});
