import { CouponType } from '../api/Commodity';
import { discountInfo, priceRows } from './explain';

test('every discount is named by its kind and numbered up to five', () => {
  const rates = [70, 75, 80, 85, 90, 95].map((rate) => ({ type: CouponType.Discount, rate }));
  expect(discountInfo({ discounts: rates }).map(({ title, text }) => title + text)).toEqual([
    '优惠方式一:折扣折扣:7折',
    '优惠方式二:折扣折扣:75折',
    '优惠方式三:折扣折扣:8折',
    '优惠方式四:折扣折扣:85折',
    '优惠方式五:折扣折扣:9折',
    '优惠方式一:折扣折扣:95折',
  ]);
  const discount = { type: CouponType.QuotaDeduction, quota: 10000, remission: 2000 };
  expect(discountInfo({ discount })).toEqual([{ title: '优惠方式一:满减', text: '满减金额(元):满100减20' }]);
  expect(discountInfo({ discount: {} })).toEqual([]);
  expect(priceRows({ prices: [{ periodMin: 1, periodMax: 19, price: 950, grade: '三年级' }] })).toEqual([['1-19', '9.5']]);
});
