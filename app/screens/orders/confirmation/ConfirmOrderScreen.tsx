import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { SectionType } from '../api/Commodity';
import type { ProductEntry } from './amounts';
import { type ConfirmOrderParams, ConfirmOrderStore } from './ConfirmOrderStore';
import { ConfirmCardItemView, ConfirmClassItemView } from './items';
import { OrderAmountView } from './OrderAmountView';
import { OrderOptionsView } from './OrderOptionsView';
import { textOf } from './submission';

/** The last look at new orders before they are sent. */
@observer
export class ConfirmOrderScreen extends BaseScreen<ConfirmOrderParams> {
  store = new ConfirmOrderStore(this.params);

  /** Without their coupons the family pays more, so the user decides. Those that load only now change the amounts, which are shown first. */
  submit = async () => {
    const { store, screen, makeOrder } = this;
    if (store.coupon) return makeOrder();
    await store.fetchCoupon();
    if (!screen.isInFront()) return;
    if (store.coupon) return notice.text('优惠活动已加载，请核对金额后再提交');
    ModalAlert({ content: '优惠活动没有加载出来，确定按原价提交订单吗？', confirmStr: '按原价提交', onPress: () => void makeOrder() });
  };

  /** The page of the result takes this one's place: no way back leads to orders that were sent. */
  makeOrder = async () => {
    const reply = await this.store.makeOrder();
    if (reply?.succeed) this.screen.replaceBy('OrderSuccessScreen', { data: reply.successResult });
    else if (reply?.errorResult) {
      const problems = reply.errorResult;
      ModalAlert({ type: ModalType.onlyOne, content: textOf(problems), onPress: () => this.store.refreshOrders(problems) });
    }
  };

  chooseCoupon = ({ id: orderId, coupon }: ProductEntry) => {
    const couponList = this.store.coupon?.[orderId];
    if (!couponList) return this.store.fetchCoupon();
    const couponId = coupon && 'id' in coupon ? coupon.id : undefined;
    navigate('ChooseCouponScreen', { orderId, couponList, couponId, callback: this.store.changeCoupon });
  };

  chooseRecommendation = () => {
    const { name, parentName, parentContact } = this.params;
    const { recommendData: linked, setRecommendData: callBack } = this.store;
    navigate('RecommendFormListScreen', { extroInfo: { name, parentName, parentContact }, linked, callBack });
  };

  renderProduct = (product: ProductEntry) => {
    const { store } = this;
    const { id, name, type, children, coupon, subscriptionString, remarkValue } = product;
    const Item = type === SectionType.period ? ConfirmCardItemView : ConfirmClassItemView;
    return (
      <View key={id} style={styles.card}>
        <Text style={styles.title}>
          {this.params.name}-{name}
        </Text>
        {children.map((item) => (
          <Item key={item.id} data={item} />
        ))}
        <OrderOptionsView
          data={coupon}
          filled={store.recommendData}
          insertValue={subscriptionString}
          remarkValue={remarkValue}
          chooseCouponAction={() => this.chooseCoupon(product)}
          onFillRecommendFormData={this.chooseRecommendation}
          onChangeText={(text) => store.calculateSubscription(id, text)}
          onEndEditing={() => store.endSubscription(id)}
          setRemarkValue={(text) => store.setRemarkValue(id, text)}
        />
        <OrderAmountView data={product} />
      </View>
    );
  };

  render() {
    const { data, totalPriceModel } = this.store;
    return (
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <AskToLeave when={() => this.store.isDraft} />
        {data.map(this.renderProduct)}
        <View style={styles.card}>
          <OrderAmountView totalData={totalPriceModel} />
        </View>
        <SubmitButton title="确认提交" style={styles.button} onPress={this.submit} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: theme.h_spacing_lg, paddingBottom: theme.h_spacing_lg + FooterHeight },
  card: { paddingHorizontal: theme.h_spacing_lg, borderRadius: 8, backgroundColor: theme.fill_base },
  title: { paddingTop: 14, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  button: { marginTop: 10, marginBottom: 0 },
});
