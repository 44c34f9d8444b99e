import { Button } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { CardPage, RecordCard } from '../../../../crm/CardPage';
import { navigate } from '../../../../navigation/NavigationService';
import { CardUse, type PeriodCardDetail, type PeriodSnapShot } from '../../../../services/orders/PeriodCardRecord';
import { theme } from '../../../../ui/theme';
import { FactRow } from '../../shared/FactRow';
import { hours } from '../../shared/hours';
import { lock, planner, teacherCount, validity } from './cardTexts';

interface PeriodCardInfoViewProps {
  tabLabel: string;
  periodCardDetail: PeriodCardDetail;
  snapShot: PeriodSnapShot;
  /** The user may create orders. */
  isAddOrder: boolean;
  hideActions?: boolean;
}

const renew = ({ studentId: id, studentName: name, gender, grade, parentName, parentContact }: PeriodCardDetail) =>
  navigate('CompleteInfoScreen', { name, gender, grade, id, parentName, parentContact });

/** How many hours a card has, and by which rules they are used. */
export function PeriodCardInfoView({ periodCardDetail: card, snapShot, isAddOrder, hideActions }: PeriodCardInfoViewProps) {
  const isInUse = card.status === 1;
  return (
    <CardPage>
      <RecordCard style={styles.card}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {card.periodCardName}
          </Text>
          <Text style={[styles.state, isInUse && styles.inUse]}>{isInUse ? '使用中' : '已关闭'}</Text>
        </View>
        <FactRow label="科目:">{card.subject}</FactRow>
        <FactRow label="学科老师:">{card.teacherNames?.join(' ') || '无'}</FactRow>
        <FactRow label="排课有效期:">{validity(card.schedulingDateStart, card.schedulingDateEnd, '-')}</FactRow>
        <FactRow label="购买课时总数:">{hours(card.buyPeriod)}</FactRow>
        <FactRow label="预计赠送课时:">{hours(card.presentPeriod)}</FactRow>
        <FactRow label="已消耗购买课时:">{hours(card.consumedBuyPeriod)}</FactRow>
        <FactRow label="已转课购买课时:">{hours(card.rollOutTotalPeriod)}</FactRow>
        <FactRow label="已消耗赠送课时:">{hours(card.consumedPresentPeriod)}</FactRow>
        <FactRow label="未锁定购买课时:">{hours(card.normalPeriod)}</FactRow>
        <FactRow label="已锁定购买课时:">{hours(card.lockedPeriod)}</FactRow>
        <FactRow label="剩余购买课时:">{hours(card.residueBuyPeriod)}</FactRow>
        <FactRow label="剩余赠送课时:">{hours(card.residuePresentPeriod)}</FactRow>
        <FactRow label="剩余有效课时:">{hours((card.residueBuyPeriod ?? 0) + (card.residuePresentPeriod ?? 0))}</FactRow>
      </RecordCard>
      <RecordCard style={styles.card}>
        <Text style={styles.title}>课时卡排课配置</Text>
        <FactRow label="适用教师:">{snapShot.roleName || '暂无'}</FactRow>
        <FactRow label="适配教师人数（人）:">{teacherCount(snapShot)}</FactRow>
        <FactRow label="可排课人员:">{planner(snapShot)}</FactRow>
        <FactRow label="每节课时长（分钟）:">{snapShot.durationUnit}</FactRow>
        <FactRow label="每次排课节数（节）:">{snapShot.scheduleUnit}</FactRow>
        <FactRow label="排课有效期:">{validity(snapShot.scheduleDateStart, snapShot.scheduleDateEnd, '~')}</FactRow>
      </RecordCard>
      <RecordCard style={styles.card}>
        <Text style={styles.title}>课时消课配置</Text>
        <FactRow label="单次课消耗课时(K):">{snapShot.consumeUnit}</FactRow>
        <FactRow label="课时卡锁定方式:">{lock(snapShot)}</FactRow>
      </RecordCard>
      {!hideActions && isAddOrder && (
        <Button type="primary" disabled={!isInUse || card.use_status === CardUse.overdue} style={styles.renew} onPress={() => renew(card)}>
          续费
        </Button>
      )}
    </CardPage>
  );
}

const styles = StyleSheet.create({
  card: { padding: theme.h_spacing_lg },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1, marginBottom: 6, fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  state: { fontSize: 14, color: theme.color_text_caption },
  inUse: { color: '#6AC116' },
  renew: { alignSelf: 'center', width: 130, height: 40, borderRadius: 20 },
});
