import { fenToYuan } from '../../../services/utils/money';
import { CouponType } from '../api/Commodity';
import type { OrderConfig } from '../api/OrderDetail';
import type { Discount } from '../api/pricing';

const numberCN = ['一', '二', '三', '四', '五'];

/** The name of a discount, and what it takes off. */
function lineOf({ type, rate = 100, quota, remission }: Discount): [string, string] {
  if (type === CouponType.Discount) return ['折扣', `折扣:${rate % 10 ? rate : rate / 10}折`];
  if (type === CouponType.QuotaDeduction) return ['满减', `满减金额(元):满${fenToYuan(quota)}减${fenToYuan(remission)}`];
  if (type === CouponType.Deduction) return ['金额减免', `减免金额(元):${fenToYuan(remission)}`];
  return ['其它', ''];
}

export function discountInfo({ discounts, discount }: OrderConfig) {
  const all = discounts ?? (discount && Object.keys(discount).length ? [discount as Discount] : []);
  return all.map((one, index) => {
    const [kind, text] = lineOf(one);
    return { title: `优惠方式${numberCN[index % numberCN.length]}:${kind}`, text };
  });
}

export const priceRows = ({ prices = [] }: OrderConfig) =>
  prices.map(({ periodMin = 0, periodMax, price }) => [periodMax ? `${periodMin}-${periodMax}` : `${periodMin}以上`, fenToYuan(price)]);

export const bonusRows = ({ presents = [] }: OrderConfig) =>
  presents.map(({ quota = 0, present = 0, accumulation = 0 }) => [quota, present, accumulation].map(String));
