import { action, computed, observable } from 'mobx';
import { openAbove } from '../../../navigation/NavigationService';
import { ToldAlready } from '../../../services/http/refusal';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { yuanToFen } from '../../../services/utils/money';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';
import { CouponType, type OfferedCoupon, type OrderProblem, type OrderReply } from '../api/Commodity';
import { CommodityApi } from '../api/CommodityApi';
import { discountOf } from '../api/pricing';
import type { OrderInfo } from '../products/selection';
import {
  beginEntry,
  type CouponLabel,
  type MarkedCoupon,
  normaliseAmount,
  pickCoupon,
  type ProductEntry,
  restOf,
  totalsOf,
} from './amounts';
import { corrected, toRequest } from './submission';

export interface Recommendation {
  recommendId: string;
  recommendNo: string;
}

export interface ConfirmOrderParams {
  /** The student, and their grade's id. */
  id: string;
  grade: string;
  name: string;
  parentName?: string;
  parentContact?: string;
  orderInfo: OrderInfo[];
}

const NONE: CouponLabel = { name: '无' };
const NONE_USABLE: CouponLabel = { name: '0个可用' };
const NOT_LOADED: CouponLabel = { name: '加载失败，点击重试' };

const noDeposit = { subscription: undefined, subscriptionString: '' };

/** The orders of one submission: their coupons, deposits and amounts. */
export class ConfirmOrderStore {
  @observable.shallow accessor data: ProductEntry[];
  /** The coupons by product id; undefined until they have loaded. */
  @observable.ref accessor coupon: Record<string, MarkedCoupon[]> | undefined;
  @observable.ref accessor recommendData: Recommendation | undefined;

  constructor(readonly params: ConfirmOrderParams) {
    this.data = params.orderInfo.map((order) => beginEntry(order));
    void this.fetchCoupon();
  }

  @computed get totalPriceModel() {
    return totalsOf(this.data);
  }

  /** Something was entered that would be lost. */
  get isDraft() {
    return !!this.recommendData || this.data.some(({ subscriptionString, remarkValue }) => subscriptionString || remarkValue);
  }

  fetchCoupon = async () => {
    if (!this.data.length) return;
    let offered: Record<string, OfferedCoupon[]> | undefined;
    const products = this.data.map(({ id, version }) => ({ id, version }));
    await LazyRequest(async () => (offered = await CommodityApi.fetchCouponList(products)), '请求优惠券...');
    this.setCoupon(offered);
  };

  /** Picks the best coupon of each order. */
  @action private setCoupon(offered?: Record<string, OfferedCoupon[]>) {
    const lists: Record<string, MarkedCoupon[]> = {};
    this.data = this.data.map((product) => {
      const own = offered?.[product.id] ?? [];
      const { coupons, picked, couponPrice } = pickCoupon(product.productPrice, own);
      lists[product.id] = coupons;
      const coupon = picked ?? (offered ? (own.length ? NONE_USABLE : NONE) : NOT_LOADED);
      const priced = { ...product, couponPrice, coupon };
      // A deposit that was typed before the discount was known can be too high.
      return (product.subscription ?? 0) < restOf(priced) ? priced : { ...priced, ...noDeposit };
    });
    this.coupon = offered && lists;
  }

  /** A coupon that somebody has chosen, or none. A deposit was meant for the other price. */
  @action.bound changeCoupon(coupon?: MarkedCoupon | CouponLabel) {
    if (!coupon) return;
    this.change(coupon.orderId!, ({ productPrice }) => ({
      coupon,
      couponPrice: 'id' in coupon ? discountOf(productPrice, coupon) : 0,
      ...noDeposit,
    }));
  }

  @action.bound calculateSubscription(id: string, typed: string) {
    const subscriptionString = normaliseAmount(typed);
    const subscription = yuanToFen(subscriptionString);
    const product = this.data.find((one) => one.id === id)!;
    if (subscription !== undefined && subscription >= restOf(product)) return notice.text('定金金额必须小于订单金额');
    this.change(id, () => ({ subscription, subscriptionString }));
  }

  /** Clears the field if only a 0 was typed. */
  @action.bound endSubscription(id: string) {
    this.change(id, ({ subscriptionString }) => (subscriptionString === '0' ? noDeposit : {}));
  }

  @action.bound setRemarkValue(id: string, remarkValue: string) {
    this.change(id, () => ({ remarkValue }));
  }

  @action.bound setRecommendData(recommendation?: Recommendation) {
    this.recommendData = recommendation;
  }

  /** Sends all orders at once. */
  makeOrder = async () => {
    if (!this.data.length) return undefined;
    const { grade, id, name } = this.params;
    const requests = this.data.map((product) => toRequest(product, this.recommendData?.recommendNo));
    const once = { subject: `order ${id}`, look: () => openAbove('StuOrderListScreen', { id, name }) };
    let reply: OrderReply | null = null;
    const make = async () => {
      reply = await CommodityApi.makeOrder(grade, id, requests);
      // The page tells why none was made. That says nothing about an earlier try whose reply got lost.
      if (!reply?.succeed) throw new ToldAlready();
    };
    await attempt('下单中...', make, once);
    return reply as OrderReply | null;
  };

  /** Something has changed since the products were shown: the orders follow, and can be sent again. */
  @action.bound refreshOrders(problems: OrderProblem[]) {
    if (!problems.some(({ data }) => data?.length)) return;
    this.data = corrected(this.data, problems);
    emitAppEvent('ProductsChanged');
    void this.fetchCoupon();
  }

  private change(id: string, patch: (product: ProductEntry) => Partial<ProductEntry>) {
    this.data = this.data.map((product) => (product.id === id ? { ...product, ...patch(product) } : product));
  }
}

export const isChoosable = (coupon?: ProductEntry['coupon']) => !!coupon && coupon.name !== NONE.name;

export const noCoupon = (orderId: string): CouponLabel => ({ orderId, type: CouponType.None, name: '不使用优惠活动' });
