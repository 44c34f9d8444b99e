import Big from 'big.js';
import { type BonusRule, type Coupon, CouponType, type PriceTier } from './Commodity';

export type Discount = Pick<Coupon, 'type' | 'rate' | 'quota' | 'remission'>;

/** Fen for one hour where so many are bought together; 0 where no tier has them. */
export const getPrice = (hours: number, tiers: PriceTier[] = []) =>
  tiers.find(({ periodMin = 0, periodMax }) => periodMin <= hours && hours <= (periodMax || Infinity))?.price ?? 0;

/** The free hours for a number of bought hours. Only the highest rule that is reached counts. */
export const getBonus = (hours: number, rules: BonusRule[] = []) => rules.findLast(({ period = 0 }) => period <= hours)?.present ?? 0;

/** The free hours after a refund. Here a rule counts only if more hours are kept than it asks for. */
export const getBonusKept = (hours: number, rules: BonusRule[] = []) => rules.findLast(({ period = 0 }) => period < hours)?.present ?? 0;

/** Amounts in fen can have decimals, which plain addition gets wrong. */
export const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum.plus(amount), new Big(0)).toNumber();

export const minus = (amount: number, ...taken: number[]) => sumOf([amount, ...taken.map((one) => -one)]);

/** What a coupon takes off an amount, at most all of it. A percentage can give a fraction of a fen. */
export function discountOf(amount: number, { type, rate = 100, quota = 0, remission = 0 }: Discount) {
  if (type === CouponType.Discount) return new Big(amount).times(minus(100, rate)).div(100).toNumber();
  const isReached = type === CouponType.Deduction || (type === CouponType.QuotaDeduction && amount >= quota);
  return isReached ? Math.min(remission, amount) : 0;
}

/** What an order is worth now, and what it costs to keep a part of it. */
export interface Worth {
  currentBuyPeriod?: number;
  currentPayable?: number;
  discount?: Discount | null;
  periodPrice?: PriceTier[];
}

/** What is paid back for so many hours: all but the price of the hours that are kept. */
export function refundOf({ currentBuyPeriod = 0, currentPayable = 0, discount, periodPrice }: Worth, hours: number) {
  if (!hours) return 0;
  const kept = currentBuyPeriod - hours;
  const price = getPrice(kept, periodPrice) * kept;
  const value = discount ? minus(price, discountOf(price, discount)) : price;
  return minus(currentPayable, Math.min(Math.max(value, 0), currentPayable));
}
