import type { CouponReply, ProductSection } from '../../../app/screens/orders/api/Commodity';
import type { OrderConfig } from '../../../app/screens/orders/api/OrderDetail';
import { grades } from '../../school/grades';
import type { Offer } from '../../school/orders';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { studentOf } from '../students/studentRights';

const labelOf = (gradeId: string) => grades.find(({ id }) => id === gradeId)?.value ?? '';

/** What is sold to a grade. */
export const offersFor = ({ world }: Pick<Call, 'world'>, gradeId: string) =>
  world.school.offers.filter((offer) => offer.grades.includes(gradeId));

/** The rules by which something is sold. Each bonus step names what it adds to the step before. */
export const configOf = (
  { prices, presentPeriods, coupons }: Pick<Offer, 'prices' | 'presentPeriods' | 'coupons'>,
  grade: string,
): OrderConfig => ({
  prices: prices.map(({ periodMin, periodMax, price }) => ({ periodMin, periodMax, price, grade })),
  presents: presentPeriods.map(({ period, present }, index) => ({
    quota: period,
    present: present - (presentPeriods[index - 1]?.present ?? 0),
    accumulation: present,
  })),
  discounts: coupons.map(({ type, rate, quota, remission }) => ({ type, rate, quota, remission })),
});

/** What can be bought. */
export const catalogue: Endpoints = {
  'GET api/commodity/list'(call: Call<unknown, { stuId: string; id: string }>) {
    studentOf(call, call.query.stuId);
    const gradeId = call.query.id;
    return offersFor(call, gradeId).map(({ grades: _, coupons: __, cards, ...offer }): ProductSection => ({
      ...offer,
      children: cards.map(({ seats, periodType: ___, ...card }) => ({ ...card, headCount: seats, grade: labelOf(gradeId) })),
    }));
  },

  'POST api/commodity/select-discounts': (call: Call<{ orders: { id: string }[] }>): CouponReply => ({
    commodityDiscountDtoList: call.body.orders.map(({ id }) => ({
      id,
      discountDtos: call.world.school.offers.find((offer) => offer.id === id)?.coupons,
    })),
  }),

  'GET api/commodity/orders/config'(call: Call<unknown, { id: string; gradeId: string }>) {
    const { id, gradeId } = call.query;
    const offer = offersFor(call, gradeId).find((one) => one.id === id);
    if (!offer) throw new Refused('该产品已下架');
    return configOf(offer, labelOf(gradeId));
  },
};
