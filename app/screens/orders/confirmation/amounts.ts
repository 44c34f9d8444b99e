import { CouponType, type OfferedCoupon } from '../api/Commodity';
import { discountOf, getPrice, minus, sumOf } from '../api/pricing';
import type { OrderInfo } from '../products/selection';

export type MarkedCoupon = OfferedCoupon & { available: boolean };

/** The text that is shown when no coupon applies. */
export interface CouponLabel {
  name: string;
  type?: CouponType.None;
  orderId?: string;
}

/** An order before it is sent. Amounts can have fractions of a fen: they are rounded where they are shown or sent. */
export interface ProductEntry extends OrderInfo {
  productAmount: number;
  cardCount: number;
  productPrice: number;
  coupon?: MarkedCoupon | CouponLabel;
  couponPrice: number;
  /** The deposit, and its text as it was typed. */
  subscription?: number;
  subscriptionString: string;
  remarkValue: string;
}

export function beginEntry(order: OrderInfo, remarkValue = ''): ProductEntry {
  const productAmount = order.children.reduce((sum, { periodHours }) => sum + periodHours, 0);
  return {
    ...order,
    productAmount,
    cardCount: order.children.length,
    productPrice: getPrice(productAmount, order.prices) * productAmount,
    coupon: undefined,
    couponPrice: 0,
    subscription: undefined,
    subscriptionString: '',
    remarkValue,
  };
}

/** What is left of an order's price after its coupon. */
export const restOf = ({ productPrice, couponPrice }: ProductEntry) => minus(productPrice, couponPrice);

export const hasDeposit = ({ subscription }: ProductEntry) => !!subscription;

const isUsable = (price: number, { type, quota = 0 }: OfferedCoupon) =>
  type === CouponType.Discount || type === CouponType.Deduction || (type === CouponType.QuotaDeduction && price >= quota);

/** Marks the coupons that a price reaches, and puts the best one first. */
export function pickCoupon(price: number, offered: OfferedCoupon[]) {
  const marked = offered.map((coupon): MarkedCoupon => ({ ...coupon, available: isUsable(price, coupon) }));
  let picked: MarkedCoupon | undefined;
  let couponPrice = 0;
  for (const coupon of marked.filter(({ available }) => available)) {
    const worth = coupon.type === CouponType.Discount ? discountOf(price, coupon) : (coupon.remission ?? 0);
    if (worth <= couponPrice) continue;
    picked = coupon;
    couponPrice = discountOf(price, coupon);
  }
  const coupons = picked ? [picked, ...marked.filter((coupon) => coupon !== picked)] : marked;
  return { coupons, picked, couponPrice };
}

/** An amount in yuan as somebody types it, with two decimals at most. */
export function normaliseAmount(text: string) {
  const [whole, ...decimals] = text
    .replace(/\.{2,}/g, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length ? `${whole}.${decimals.join('').slice(0, 2)}` : whole;
}

/** The sums of all orders. Only orders with a deposit add to the balance that is paid later. */
export function totalsOf(products: ProductEntry[]) {
  const withDeposit = products.filter(hasDeposit);
  return {
    totalOrderNumber: products.length,
    totalPrice: sumOf(products.map(({ productPrice }) => productPrice)),
    totalDiscounts: sumOf(products.map(({ couponPrice }) => couponPrice)),
    totalSubscription: sumOf(withDeposit.map(({ subscription }) => subscription!)),
    totalRestPrice: sumOf(withDeposit.map((product) => minus(restOf(product), product.subscription!))),
  };
}

export type Totals = ReturnType<typeof totalsOf>;
