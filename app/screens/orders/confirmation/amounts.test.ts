import { CouponType, type OfferedCoupon, SectionType } from '../api/Commodity';
import { beginEntry, normaliseAmount, pickCoupon, type ProductEntry, totalsOf } from './amounts';
import { corrected, textOf, toRequest } from './submission';

const coupon = (id: string, type: CouponType, terms: Partial<OfferedCoupon>): OfferedCoupon => ({
  ...{ id, type, version: 1, name: id, orderId: 'p', startDate: '', endDate: '' },
  ...terms,
});

const { Discount, QuotaDeduction, Deduction, None } = CouponType;

test.each<[string, number, OfferedCoupon[], string[], number]>([
  ['the larger discount', 10000, [coupon('a', Discount, { rate: 90 }), coupon('b', Deduction, { remission: 800 })], ['a', 'b'], 1000],
  [
    'no coupon whose price is not reached',
    5000,
    [coupon('a', QuotaDeduction, { quota: 6000, remission: 1000 }), coupon('b', Discount, { rate: 95 })],
    ['b', 'a'],
    250,
  ],
  ['at most the price', 500, [coupon('a', Deduction, { remission: 800 }), coupon('b', Deduction, { remission: 600 })], ['b', 'a'], 500],
  ['none that takes nothing off', 500, [coupon('a', None, {}), coupon('b', Discount, { rate: 100 })], ['a', 'b'], 0],
])('%s is picked and comes first', (_, price, offered, order, taken) => {
  const { coupons, couponPrice } = pickCoupon(price, offered);
  expect([coupons.map(({ id }) => id), couponPrice]).toEqual([order, taken]);
});

test.each([
  ['12..5', '12.5'],
  ['1.239', '1.23'],
  ['1a2', '12'],
  ['1,500', '1500'],
  ['1.2.3', '1.23'],
  ['12.', '12.'],
])('a deposit typed as %s reads %s', (typed, read) => expect(normaliseAmount(typed)).toBe(read));

const line = (id: string, periodHours: number, price: number) => ({
  id,
  name: id,
  version: 1,
  periodHours,
  price,
  bonus: 0,
  personMin: 1,
  personMax: 1,
});

const tiers = (price: number) => [{ id: 'tier', version: 1, periodMin: 1, periodMax: 99, price }];

const entry = (id: string, price: number, change: Partial<ProductEntry> = {}): ProductEntry => ({
  ...beginEntry({
    ...{ id, name: id, version: 1, type: SectionType.period, periodHours: 10, bonus: 0, price: 10 * price, updateIndex: 2 },
    children: [line(`${id}-1`, 6, price), line(`${id}-2`, 4, price)],
    prices: tiers(price),
  }),
  ...change,
});

test('amounts with fractions of a fen add up exactly, and only orders with a deposit leave a rest', () => {
  const discounts = [12364.8, 11334.4, 8524.8].map((couponPrice, index) => entry(`p${index}`, 10000, { couponPrice }));
  expect(totalsOf(discounts).totalDiscounts).toBe(32224);
  const two = [entry('a', 600, { couponPrice: 500, subscription: 1000 }), entry('b', 300)];
  expect(totalsOf(two)).toEqual({
    totalOrderNumber: 2,
    totalPrice: 9000,
    totalDiscounts: 500,
    totalSubscription: 1000,
    totalRestPrice: 4500,
  });
});

test('an order is corrected by what the platform tells of it, and one of which nothing is left goes', () => {
  const products = [entry('gone', 600), entry('dearer', 600, { remarkValue: '周六上课', subscription: 100 }), entry('same', 300)];
  const problems = [
    { msg: '已下架</br>', data: [{ id: 'gone' }] },
    { msg: '已调价</br>请确认</br>', data: [{ id: 'dearer', version: 2, periodIds: ['dearer-2'], ordersPricePeriodList: tiers(700) }] },
    {
      msg: '',
      data: [
        { id: 'nobody', version: 9 },
        { id: 'same', version: 3, discountChange: true },
      ],
    },
  ];
  expect(textOf(problems)).toBe('已下架\n已调价\n请确认</br>');
  const left = corrected(products, problems);
  expect(
    left.map(({ id, version, productPrice, remarkValue, subscription }) => [id, version, productPrice, remarkValue, subscription]),
  ).toEqual([
    ['dearer', 2, 4200, '周六上课', undefined],
    ['same', 3, 3000, '', undefined],
  ]);
  expect(toRequest(left[0], 'TJ1')).toEqual({
    ...{ id: 'dearer', version: 2, name: 'dearer', amount: 4200, periodPriceId: 'tier', periodPriceVersion: 1 },
    periodCards: [{ id: 'dearer-1', name: 'dearer-1', version: 1, period: 6 }],
    recommendId: 'TJ1',
    ordersRemark: '周六上课',
  });
});
