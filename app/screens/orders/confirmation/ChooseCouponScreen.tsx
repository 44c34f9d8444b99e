import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, TouchableWithoutFeedback, View } from 'react-native';
import { CouponTicket } from '../../../images/orders/CouponTicket';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { handBack } from '../../../navigation/sendAndClose';
import { fenToYuan } from '../../../services/utils/money';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { InWindow } from '../../../ui/window/windowSize';
import { CouponType } from '../api/Commodity';
import type { CouponLabel, MarkedCoupon } from './amounts';
import { noCoupon } from './ConfirmOrderStore';

interface ChooseCouponParams {
  /** The product that the coupon is for. */
  orderId: string;
  couponList: MarkedCoupon[];
  /** The coupon that applies now. */
  couponId?: string;
  callback: (coupon: MarkedCoupon | CouponLabel) => void;
}

const ROW = 110;
const HEIGHT = 100;
const MARGIN = 11;

function Value({ type, rate = 100, quota, remission }: MarkedCoupon) {
  const isRate = type === CouponType.Discount;
  return (
    <>
      <View style={styles.figures}>
        {!isRate && <Text style={styles.small}>¥</Text>}
        <Text style={styles.large}>{isRate ? rate / 10 : fenToYuan(remission)}</Text>
        {isRate && <Text style={styles.small}>折</Text>}
      </View>
      {type === CouponType.QuotaDeduction && <Text style={styles.condition}>满{fenToYuan(quota)}元可用</Text>}
    </>
  );
}

const day = (time: string) => dayjs(time).format('YYYY/MM/DD');

interface CouponRowProps {
  coupon: MarkedCoupon;
  checked: boolean;
  onPress: () => void;
}

const CouponRow = ({ coupon, checked, onPress }: CouponRowProps) => (
  <View style={styles.row}>
    <InWindow>{({ width }) => <CouponTicket width={width - 2 * MARGIN} height={HEIGHT} isUsable={coupon.available} />}</InWindow>
    <View style={styles.content}>
      <View style={styles.value}>{coupon.type !== CouponType.None && <Value {...coupon} />}</View>
      <TouchableWithoutFeedback
        accessibilityRole="radio"
        accessibilityLabel={coupon.name}
        aria-checked={checked}
        aria-disabled={!coupon.available}
        onPress={onPress}
      >
        <View style={styles.about}>
          <View style={styles.line}>
            <Text numberOfLines={2} style={[styles.name, !coupon.available && styles.grey]}>
              {coupon.name}
            </Text>
            {checked && <Icon name="tongguo" size={20} color={theme.brand_primary} />}
          </View>
          <Text style={styles.days}>
            有效期：{day(coupon.startDate)}-{day(coupon.endDate)}
          </Text>
        </View>
      </TouchableWithoutFeedback>
    </View>
  </View>
);

/** Chooses another coupon for an order, or none. */
export class ChooseCouponScreen extends BaseScreen<ChooseCouponParams> {
  choose = (coupon: MarkedCoupon | CouponLabel) => handBack(this.screen, () => this.params.callback(coupon));

  render() {
    const { orderId, couponList, couponId } = this.params;
    return (
      <View style={styles.page}>
        <FlatList
          data={couponList}
          keyExtractor={({ id }) => id}
          contentContainerStyle={couponList.length ? styles.list : styles.empty}
          renderItem={({ item }) => (
            <CouponRow coupon={item} checked={item.id === couponId} onPress={() => item.available && this.choose(item)} />
          )}
          ListEmptyComponent={<EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="暂时没有优惠券哦～" />}
        />
        <TouchableOpacity accessibilityRole="button" style={styles.none} onPress={() => this.choose(noCoupon(orderId))}>
          <Text style={styles.noneText}>不使用优惠</Text>
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingVertical: 10 },
  empty: { flexGrow: 1 },
  row: { height: ROW, paddingHorizontal: MARGIN },
  content: { position: 'absolute', top: 0, left: MARGIN, right: MARGIN, height: HEIGHT, flexDirection: 'row' },
  value: { width: '33.33%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  figures: { flexDirection: 'row', alignItems: 'baseline' },
  small: { fontSize: 14, lineHeight: 20, color: '#fff' },
  large: { fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: '#fff' },
  condition: { marginTop: 4, fontSize: 12, color: '#fff' },
  about: { flex: 1, justifyContent: 'center', gap: 10, paddingHorizontal: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  grey: { color: theme.color_text_caption },
  days: { fontSize: 12, color: theme.color_text_caption },
  none: {
    height: 50 + FooterHeight,
    paddingBottom: FooterHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.fill_base,
  },
  noneText: { fontSize: 16, color: theme.brand_primary },
});
