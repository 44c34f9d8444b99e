import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { RecordCard } from '../../../crm/CardPage';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { fenToYuan } from '../../../services/utils/money';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { BoughtCard } from '../api/OrderDetail';
import { CardFace, CardText } from '../shared/CardFace';
import { FactRow } from '../shared/FactRow';
import { hours } from '../shared/hours';
import type { Term } from './terms';

/** The title of a block, with what stands at its right end. */
export const BlockTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.head}>
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** Explains by which rules an order was sold. */
export const RulesButton = ({ orderId }: { orderId: string }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="订单详情说明"
    hitSlop={14}
    onPress={() => navigate('OrderInstructionScreen', { reqType: 'MyOrder', reqParams: { id: orderId } })}
  >
    <Icon name="tishi" size={16} />
  </TouchableOpacity>
);

export const Terms = ({ terms }: { terms: Term[] }) =>
  terms.map(([label, value]) => (
    <FactRow key={label} label={label}>
      {value}
    </FactRow>
  ));

const openForm = (formId: string) => navigate('AuditDetailScreen', { formId, type: FormDetailNavigateType.RECORD });

/** The form in which somebody recommended the school. */
export const RecommendRow = ({ recommendId }: { recommendId?: string }) =>
  recommendId ? (
    <FactRow label="推荐单">
      <Text accessibilityRole="link" style={styles.link} onPress={() => openForm(recommendId)}>
        已关联
      </Text>
    </FactRow>
  ) : (
    <FactRow label="推荐单:">未关联</FactRow>
  );

/** A period card as an order buys it. */
export const BoughtCardBlock = ({ card, priceUnit }: { card: BoughtCard; priceUnit: string }) => (
  <RecordCard style={styles.card}>
    <CardFace avatar={card.periodAvatar} name={card.periodName} personMin={card.personMin} personMax={card.personMax}>
      <CardText>课时卡编号:{card.sn}</CardText>
    </CardFace>
    <View style={styles.facts}>
      <FactRow label="科目:">{card.subject}</FactRow>
      <FactRow label="购买课时:">{hours(card.periodTotal)}</FactRow>
      <FactRow label="预计赠送课时:">{hours(card.prePresentPeriod)}</FactRow>
      <FactRow label="购买课时单价:">
        {fenToYuan(card.price)}
        {priceUnit}
      </FactRow>
      <FactRow label="购买课时总价:">{fenToYuan(card.amount)}元</FactRow>
    </View>
  </RecordCard>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 2 },
  title: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  // Two characters are a small target: the padding makes it large enough for a finger.
  link: { paddingVertical: 10, marginVertical: -10, fontSize: 14, lineHeight: 20, color: theme.color_link },
  card: { padding: theme.h_spacing_lg },
  facts: { marginTop: 8 },
});
