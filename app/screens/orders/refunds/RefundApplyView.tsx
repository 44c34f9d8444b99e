import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { screenOf } from '../../../navigation/NavigationService';
import { fenToYuan } from '../../../services/utils/money';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { afterTyping } from '../shared/HoursStepper';
import { RefundApplyStore, type RefundSubject } from './RefundApplyStore';
import { RefundCardSection } from './RefundCardSection';
import type { RefundKind } from './refundKinds';
import { refundSubmission } from './submitRefund';

interface RefundApplyViewProps {
  tabLabel: string;
  kind: RefundKind;
  subject: RefundSubject;
  showRecords: () => void;
}

const Sum = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.sum}>
    <Text style={styles.sumLabel}>{label}</Text>
    <Text style={styles.sumText}>{children}</Text>
  </View>
);

const RefundForm = observer(({ store, showRecords }: { store: RefundApplyStore; showRecords: () => void }) => {
  const screen = screenOf(useRoute().key);
  const [submit] = useState(() => afterTyping(refundSubmission(store, showRecords)));
  const { kind, cards, checkedCards, totalRefundCount, refundMoneyAmount, applyData } = store;
  const fillIn = (
    <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.fill} onPress={afterTyping(store.onFillRefundApply)}>
      <Text style={styles.fillText}>{applyData ? '已填写退费申请单' : '填写退费申请单'}</Text>
    </TouchableOpacity>
  );
  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
      <AskToLeave when={() => store.isBegun} title="是否放弃本次退费申请？" cancelStr="继续填写" confirmStr="放弃" />
      {cards.map(({ id }, index) => (
        <RefundCardSection key={id} store={store} index={index} isInFront={screen.isInFront} />
      ))}
      {kind.isOfCard ? (
        <View style={styles.alone}>{fillIn}</View>
      ) : (
        <View style={styles.summary}>
          <View style={styles.head}>
            <Text style={styles.title}>综合退费信息</Text>
            {fillIn}
          </View>
          <Sum label="确认退费课时卡">{checkedCards.length}张</Sum>
          <Sum label="合计退费课时">{totalRefundCount}课时</Sum>
          <Sum label="合计退费金额">¥{fenToYuan(refundMoneyAmount)}</Sum>
        </View>
      )}
      <SubmitButton title="确认提交" onPress={submit} />
    </ScrollView>
  );
});

/** The tab in which a refund is applied for: the hours first, then the approval form. */
export const RefundApplyView = observer(({ kind, subject, showRecords }: RefundApplyViewProps) => {
  const [store] = useState(() => new RefundApplyStore(kind, subject));
  return (
    <Loaded data={store.applyInfo} load={store.fetchData}>
      {() => (
        <>
          {/* A refund that is withdrawn frees its hours. */}
          <OnEventInFront name="AuditListScreenNeedChange" run={store.fetchData} />
          {store.cards.some(({ normalPeriod }) => normalPeriod > 0) ? (
            <RefundForm store={store} showRecords={showRecords} />
          ) : (
            <EmptyView emptyText="没有可退费的课时" />
          )}
        </>
      )}
    </Loaded>
  );
});

const styles = StyleSheet.create({
  page: { gap: theme.v_spacing_lg },
  alone: { alignItems: 'center' },
  summary: { padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  fill: { height: 30, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 15, borderWidth: 1, borderColor: '#FF781B' },
  fillText: { fontSize: 13, color: '#FF781B' },
  sum: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 36 },
  sumLabel: { fontSize: 14, color: theme.color_text_caption },
  sumText: { flex: 1, textAlign: 'right', fontSize: 18, fontWeight: 'bold', color: '#FF781B' },
});
