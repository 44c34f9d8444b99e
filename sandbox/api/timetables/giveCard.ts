import type { School } from '../../school';
import { plannableOf } from '../../school/orders/hours';

interface GivenCard {
  id: string;
  studentId: string;
  hours: number;
  name?: string;
  /** Hours that a lesson costs. */
  consumeUnit?: number;
}

/** For tests: a period card that just so many hours are left of. */
export function giveCard(
  { periodCards }: Pick<School, 'periodCards'>,
  { id, studentId, hours, name = '数学小组课', consumeUnit = 1 }: GivenCard,
) {
  const model = periodCards.find(plannableOf)!;
  const [{ order, ...stock }] = model.stock.filter(({ validUntil }) => validUntil > new Date().toISOString());
  const card = { ...model, id, studentId, planned: 0, plan: { ...model.plan, name, consumeUnit } };
  const unbiased = { ...order, terms: { ...order.terms, presentPeriods: [] } };
  card.stock = [{ ...stock, card, order: unbiased, bought: hours, consumed: 0, consumedPresent: 0, rolledOut: 0, refunds: [] }];
  periodCards.push(card);
  return card;
}
