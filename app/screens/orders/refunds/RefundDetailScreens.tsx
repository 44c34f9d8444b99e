import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { fenToYuan } from '../../../services/utils/money';
import { isTimeNull } from '../../../ui/details/formatters';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { type RefundDetail, refundStatusNames } from '../api/RefundRecord';
import { CardFace, CardText } from '../shared/CardFace';
import { FactRow } from '../shared/FactRow';
import { hours } from '../shared/hours';
import { ProgressSteps } from '../shared/ProgressSteps';
import { cardRefund, orderRefund, type RefundKind } from './refundKinds';

const Title = ({ children }: { children: string }) => <Text style={styles.title}>{children}</Text>;

const openForm = (formId: string) => navigate('AuditDetailScreen', { formId, type: FormDetailNavigateType.RECORD });

const Summary = ({ detail, isOfCard }: { detail: RefundDetail; isOfCard: boolean }) => (
  <RecordCard style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.number}>退费编号:{detail.id}</Text>
      <Text style={styles.status}>{refundStatusNames[detail.status]}</Text>
    </View>
    <FactRow label="订单名称:" lines={2}>
      {detail.name}
    </FactRow>
    {!isOfCard && (
      <>
        <FactRow label="确认退费课时卡:">{detail.periodCardList?.length ?? 0}张</FactRow>
        <FactRow label="合计退费课时:">{hours(detail.period)}</FactRow>
        <FactRow label="合计退费金额:">{fenToYuan(detail.amount)}元</FactRow>
      </>
    )}
    <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.form} onPress={() => openForm(detail.applyId)}>
      <Text style={styles.formText}>查看退费申请单</Text>
    </TouchableOpacity>
  </RecordCard>
);

const Cards = ({ detail }: { detail: RefundDetail }) =>
  detail.periodCardList?.map((card, index) => (
    <RecordCard key={index} style={styles.card}>
      <CardFace avatar={card.avatar} name={card.name} size={50}>
        <CardText>课时卡编号:{card.sn}</CardText>
      </CardFace>
      <View style={styles.facts}>
        <FactRow label="科目:">{card.subject}</FactRow>
        <FactRow label="退费课时:">{hours(card.period)}</FactRow>
        <FactRow label="退费后剩余购买课时:">{hours(card.residueBuyPeriod)}</FactRow>
        <FactRow label="退费后预计赠送课时:">{hours(card.presentPeriod)}</FactRow>
      </View>
    </RecordCard>
  ));

/** The payments by which the money went back to the family. */
const Payouts = ({ detail }: { detail: RefundDetail }) => (
  <>
    <Title>退费信息</Title>
    <RecordCard style={styles.card}>
      {detail.refundRecords?.map(({ name, amount, time }, index) => (
        <View key={index} style={index > 0 && styles.next}>
          <FactRow label="退费方式:">{name}</FactRow>
          <FactRow label="退费金额:">{fenToYuan(amount)}元</FactRow>
          <FactRow label="退费时间:">{isTimeNull(time, '')}</FactRow>
        </View>
      ))}
    </RecordCard>
  </>
);

/** One refund: its hours, its money and its progress. */
abstract class RefundDetailScreen extends BaseScreen<{ refundId: string }> {
  abstract readonly kind: RefundKind;
  store = new RecordStore('数据加载中...', () => this.kind.getDetail(this.params.refundId));

  render() {
    return (
      <Loaded data={this.store.data} load={this.store.load} loadsOnFocus>
        {(detail) => (
          <CardPage>
            <Summary detail={detail} isOfCard={this.kind.isOfCard} />
            <Title>课时卡退费详情</Title>
            <Cards detail={detail} />
            {!!detail.refundRecords?.length && <Payouts detail={detail} />}
            <Title>退费进度</Title>
            {!!detail.refundProgressRecord?.length && (
              <RecordCard style={styles.card}>
                <ProgressSteps steps={detail.refundProgressRecord} />
              </RecordCard>
            )}
          </CardPage>
        )}
      </Loaded>
    );
  }
}

@observer
export class OrderRefundApplyDetailScreen extends RefundDetailScreen {
  readonly kind = orderRefund;
}

@observer
export class PeriodRefundApplyDetailScreen extends RefundDetailScreen {
  readonly kind = cardRefund;
}

const styles = StyleSheet.create({
  card: { padding: theme.h_spacing_lg },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingBottom: 12,
    marginBottom: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  number: { flexShrink: 1, fontSize: 14, color: theme.color_text_base },
  status: { fontSize: 14, color: '#FF781B' },
  form: { alignSelf: 'center', marginTop: 10, paddingHorizontal: 18, paddingVertical: 8, borderRadius: 18, backgroundColor: '#FF781B' },
  formText: { fontSize: 14, color: '#fff' },
  title: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  facts: { marginTop: 6 },
  next: { marginTop: 6, paddingTop: 6, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_base },
});
