import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fenToYuan } from '../../../services/utils/money';
import { theme } from '../../../ui/theme';
import { minus } from '../api/pricing';
import { hasDeposit, type ProductEntry, restOf, type Totals } from './amounts';

/** What is paid is rounded up to whole fen, and what is taken off rounded down. */
const paid = (fen: number) => `¥${fenToYuan(Math.ceil(fen))}`;
const off = (fen: number) => `-¥${fenToYuan(Math.floor(fen))}`;

interface AmountProps {
  label: string;
  children: ReactNode;
  note?: string;
}

const Amount = ({ label, children, note }: AmountProps) => (
  <View accessible style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.amount}>
      {children}
      {note && <Text style={styles.note}> ({note})</Text>}
    </Text>
  </View>
);

function ProductAmounts({ data }: { data: ProductEntry }) {
  const { cardCount, productAmount, productPrice, couponPrice, subscription = 0 } = data;
  return (
    <>
      <Text style={styles.count}>
        共{cardCount}个课时卡 共购买{productAmount}课时
      </Text>
      <Amount label="合计">{paid(productPrice)}</Amount>
      {couponPrice > 0 && <Amount label="已优惠">{off(couponPrice)}</Amount>}
      {hasDeposit(data) ? (
        <>
          <Amount label="本次应付金额" note="定金">
            {paid(subscription)}
          </Amount>
          <Amount label="尾款">{paid(minus(restOf(data), subscription))}</Amount>
        </>
      ) : (
        <Amount label="应付金额">{paid(restOf(data))}</Amount>
      )}
    </>
  );
}

function TotalAmounts({ totalData }: { totalData: Totals }) {
  const { totalOrderNumber, totalPrice, totalDiscounts, totalSubscription, totalRestPrice } = totalData;
  return (
    <>
      <Text style={styles.count}>共{totalOrderNumber}个订单</Text>
      <Amount label="合计">{paid(totalPrice)}</Amount>
      {totalDiscounts > 0 && <Amount label="已优惠">{off(totalDiscounts)}</Amount>}
      {totalSubscription > 0 ? (
        <>
          <Amount label="定金">{paid(totalSubscription)}</Amount>
          <Amount label="本次应付总金额" note="含定金">
            {paid(minus(totalPrice, totalRestPrice, totalDiscounts))}
          </Amount>
          <Amount label="尾款">{paid(totalRestPrice)}</Amount>
        </>
      ) : (
        <Amount label="应付金额">{paid(minus(totalPrice, totalDiscounts))}</Amount>
      )}
    </>
  );
}

/** The amounts of one order, or of the whole submission. */
export const OrderAmountView = (props: { data: ProductEntry } | { totalData: Totals }) => (
  <View style={styles.view}>{'data' in props ? <ProductAmounts {...props} /> : <TotalAmounts {...props} />}</View>
);

const styles = StyleSheet.create({
  view: { gap: 10, paddingVertical: 12 },
  count: { fontSize: 13, lineHeight: 18, color: theme.color_text_caption, textAlign: 'right' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  amount: { flexShrink: 1, fontSize: 15, lineHeight: 20, color: '#FF781B', textAlign: 'right' },
  note: { fontSize: 12, color: theme.color_text_caption },
});
