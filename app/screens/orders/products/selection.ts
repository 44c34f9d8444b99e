import { type PriceTier, type Product, type ProductSection, SectionType } from '../api/Commodity';
import { getBonus, getPrice } from '../api/pricing';
import { firstStep, lastStep, roundToStep } from '../shared/hours';

/** A product that was chosen, with its hours. */
export interface SelectedLine extends Pick<Product, 'id' | 'name' | 'version' | 'avatar' | 'personMin' | 'personMax'> {
  periodHours: number;
  /** The price of one hour, in fen. */
  price: number;
  bonus: number;
}

/** What was chosen of one section: it becomes one order. */
export interface SelectionEntry extends Pick<ProductSection, 'id' | 'name' | 'version' | 'type' | 'presentPeriods'> {
  /** The line changed last comes first. */
  children: SelectedLine[];
  periodHours: number;
  bonus: number;
  price: number;
  /** The entry that was changed last has the highest number. */
  updateIndex: number;
}

/** An order as the confirmation gets it. */
export type OrderInfo = SelectionEntry & { prices?: PriceTier[] };

export const emptyEntry = ({ id, name, version, type, presentPeriods }: ProductSection): SelectionEntry => ({
  ...{ id, name, version, type, presentPeriods },
  ...nothing,
});

export const nothing = { children: [], periodHours: 0, bonus: 0, price: 0, updateIndex: 0 };

export function lineOf(product: Product, periodHours: number, { presentPeriods }: ProductSection): SelectedLine {
  const { id, name, version, avatar, personMin, personMax } = product;
  return { id, name, version, avatar, personMin, personMax, periodHours, price: 0, bonus: getBonus(periodHours, presentPeriods) };
}

const total = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0);

/** Works out the price of an hour, which depends on how many are bought, and the sums. Lines whose price stays the same keep their identity. */
export function recount(entry: SelectionEntry, prices?: PriceTier[]): SelectionEntry {
  const periodHours = total(entry.children.map((line) => line.periodHours));
  const price = getPrice(periodHours, prices);
  const children = entry.children.map((line) => (line.price === price ? line : { ...line, price }));
  return { ...entry, children, periodHours, bonus: total(children.map((line) => line.bonus)), price: periodHours * price };
}

/** The entry as its section is sold now. A package that has changed is to be chosen anew. */
export function renewed({ children, updateIndex }: SelectionEntry, section: ProductSection): SelectionEntry {
  const { children: products = [], type, prices } = section;
  const lines = children.flatMap(({ id, periodHours }) => {
    const product = products.find((one) => one.id === id);
    return product ? [lineOf(product, type === SectionType.period ? periodHours : product.totalPeriod, section)] : [];
  });
  const isWhole = type !== SectionType.pkg || lines.length === products.length;
  return recount({ ...emptyEntry(section), children: isWhole ? lines : [], updateIndex }, prices);
}

/** The typed hours, brought to what the product allows, and a message if they were changed. */
export function finishHours(hours: number, { periodMin, periodMax, consumeUnit }: Product) {
  const unit = consumeUnit || 1;
  const [lowest, highest] = [firstStep(periodMin, unit), lastStep(periodMax, unit)];
  if (hours && hours < lowest) return { hours: 0, message: `不能少于${lowest}课时` };
  if (hours > highest) return { hours: highest, message: `不能多于${highest}课时` };
  if (hours % unit) return { hours: roundToStep(hours, unit), message: `所填课时必须为${unit}的整数倍` };
  return { hours };
}

export const tooMany = ({ name, periodMax }: ProductSection) => `${name}订单最多购买${periodMax}课时，不得超出`;

/** What is wrong with the hours of a line. A class is bought whole, and must still fit its lessons. */
function flawOf({ name, periodHours }: SelectedLine, product: Product, type: SectionType) {
  const unit = product.consumeUnit || 1;
  const isOdd = periodHours % unit && `所填课时必须为${unit}的整数倍`;
  const flaw = type === SectionType.period ? finishHours(periodHours, product).message : isOdd;
  return flaw && name + flaw;
}

/** Why a selection can't be ordered, if so. */
export function objectionTo(orders: SelectionEntry[], sections: ProductSection[]) {
  for (const order of orders) {
    const section = sections.find(({ id }) => id === order.id)!;
    const { name, periodMin, periodMax } = section;
    if (order.periodHours < periodMin) return `${name}订单最少添加${periodMin}课时，请继续添加`;
    if (order.periodHours > periodMax) return tooMany(section);
  }
  // Two sections can sell the same product, each in other numbers of hours.
  for (const { id: sectionId, children, type } of orders) {
    const products = sections.find(({ id }) => id === sectionId)!.children;
    for (const line of children) {
      const flaw = flawOf(
        line,
        products!.find(({ id }) => id === line.id)!,
        type,
      );
      if (flaw) return flaw;
    }
  }
}

export const hoursOfPackage = ({ children = [] }: ProductSection) => total(children.map(({ totalPeriod }) => totalPeriod));
