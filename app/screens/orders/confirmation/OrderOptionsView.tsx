import type { ReactNode } from 'react';
import { StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';
import { fenToYuan } from '../../../services/utils/money';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { CouponType } from '../api/Commodity';
import type { ProductEntry } from './amounts';
import { isChoosable, type Recommendation } from './ConfirmOrderStore';

const LONGEST_REMARK = 200;

function couponText(coupon: ProductEntry['coupon']) {
  if (!coupon) return '无';
  if (!('id' in coupon)) return coupon.name;
  const { type, rate = 100, quota, remission, name } = coupon;
  const texts: Partial<Record<CouponType, string>> = {
    [CouponType.Discount]: `${rate / 10}折`,
    [CouponType.QuotaDeduction]: `满${fenToYuan(quota)}减${fenToYuan(remission)}`,
    [CouponType.Deduction]: `¥${fenToYuan(remission)}`,
  };
  return texts[type] ?? name;
}

interface RowProps {
  label: string;
  text?: string;
  /** Without it the row cannot be tapped. */
  onPress?: () => void;
  children?: ReactNode;
}

const Row = ({ label, text, onPress, children }: RowProps) => (
  <TouchableOpacity accessibilityRole={onPress && 'button'} disabled={!onPress} style={styles.row} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    {children}
  </TouchableOpacity>
);

interface OrderOptionsViewProps {
  data: ProductEntry['coupon'];
  /** The recommendation, which is one for the whole submission. */
  filled?: Recommendation;
  insertValue: string;
  remarkValue: string;
  chooseCouponAction: () => void;
  onFillRecommendFormData: () => void;
  onChangeText: (text: string) => void;
  onEndEditing: () => void;
  setRemarkValue: (text: string) => void;
}

/** Coupon, recommendation, deposit and remark of one order. */
export function OrderOptionsView(props: OrderOptionsViewProps) {
  const {
    data,
    filled,
    insertValue,
    remarkValue,
    chooseCouponAction,
    onFillRecommendFormData,
    onChangeText,
    onEndEditing,
    setRemarkValue,
  } = props;
  const mayChoose = isChoosable(data);
  const arrow = <Icon name="youjiantou" size={13} color={theme.color_icon_base} />;
  return (
    <View style={styles.view}>
      <Row label="优惠活动" text={couponText(data)} onPress={mayChoose ? chooseCouponAction : undefined}>
        {mayChoose && arrow}
      </Row>
      <Row label="推荐单" text={filled?.recommendNo} onPress={onFillRecommendFormData}>
        {!filled && arrow}
      </Row>
      <View style={styles.row}>
        <Text style={styles.label}>定金(元)</Text>
        <TextInput
          accessibilityLabel="定金(元)"
          keyboardType="decimal-pad"
          placeholder="请输入金额"
          placeholderTextColor={theme.color_text_placeholder}
          value={insertValue}
          onChangeText={onChangeText}
          onBlur={onEndEditing}
          style={styles.amount}
        />
      </View>
      <Text style={[styles.label, styles.remarkLabel]}>备注</Text>
      <TextInput
        accessibilityLabel="备注"
        multiline
        maxLength={LONGEST_REMARK}
        placeholder={`请输入备注内容(不超过${LONGEST_REMARK}字符)`}
        placeholderTextColor={theme.color_text_placeholder}
        value={remarkValue}
        onChangeText={setRemarkValue}
        style={styles.remark}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    paddingBottom: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base, textAlign: 'right' },
  amount: { flex: 1, height: 44, padding: 0, fontSize: 15, color: theme.color_text_base, textAlign: 'right' },
  remarkLabel: { paddingVertical: 8 },
  remark: {
    minHeight: 64,
    padding: 10,
    borderRadius: 4,
    fontSize: 14,
    lineHeight: 20,
    color: theme.color_text_base,
    textAlignVertical: 'top',
    backgroundColor: theme.fill_body,
  },
});
