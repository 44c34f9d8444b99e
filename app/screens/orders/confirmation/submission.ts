import type { OrderProblem, OrderRequest, ProductCorrection } from '../api/Commodity';
import { getBonus } from '../api/pricing';
import { recount } from '../products/selection';
import { beginEntry, hasDeposit, type ProductEntry, restOf } from './amounts';

/** What the platform is asked for: one order for each product. */
export function toRequest(product: ProductEntry, recommendNo?: string): OrderRequest {
  const { id, version, name, children, subscription, presentPeriods, prices, coupon, remarkValue } = product;
  const [rule] = presentPeriods ?? [];
  const [tier] = prices ?? [];
  return {
    id,
    version,
    name,
    amount: Math.ceil(restOf(product)),
    ...(hasDeposit(product) && { subscription }),
    ...(rule && { presentPeriod: { id: rule.id, version: rule.version } }),
    ...(tier && { periodPriceId: tier.id, periodPriceVersion: tier.version }),
    ...(coupon && 'id' in coupon && { discountId: coupon.id, discountVersion: coupon.version }),
    periodCards: children.map((line) => ({ period: line.periodHours, id: line.id, name: line.name, version: line.version })),
    ...(recommendNo && { recommendId: recommendNo }),
    ...(remarkValue && { ordersRemark: remarkValue }),
  };
}

export const textOf = (problems: OrderProblem[]) => problems.map(({ msg }) => msg.replace('</br>', '\n')).join('');

function correct(product: ProductEntry, correction: ProductCorrection): ProductEntry[] {
  const { version, periodCards, periodIds = [], ordersPresentPeriodList: rules, ordersPricePeriodList: tiers, discountChange } = correction;
  if (!periodCards?.length && !rules?.length && !tiers?.length && !discountChange) return [];
  const presentPeriods = rules?.length ? rules : product.presentPeriods;
  const prices = tiers?.length ? tiers : product.prices;
  const children = product.children
    .filter(({ id }) => !periodIds.includes(id))
    .map((line) => ({ ...line, bonus: getBonus(line.periodHours, presentPeriods) }));
  if (!children.length) return [];
  return [{ ...product, ...recount({ ...product, presentPeriods, children }, prices), prices, version: version ?? product.version }];
}

/** The products as they are sold now, without those that are sold no more. What was remarked about them stays. */
export function corrected(products: ProductEntry[], problems: OrderProblem[]) {
  const corrections = problems.flatMap(({ data }) => data ?? []);
  return corrections
    .reduce((left, one) => left.flatMap((product) => (product.id === one.id ? correct(product, one) : [product])), products)
    .map(({ remarkValue, ...order }) => beginEntry(order, remarkValue));
}
