import { OrderStatus } from '../../../services/orders/OrderRecord';
import { type OrderDetail, type OrderPurchaseRecord, OrderType } from '../api/OrderDetail';
import { boughtTermsOf, termsOf } from './terms';

const order = {
  type: OrderType.hours,
  sn: 'DD1',
  periodTotal: 24,
  prePresentPeriod: 3,
  price: 14880,
  amount: 357120,
  discountName: '开学季8.8折',
  discount: 42854,
  payable: 314266,
  subscription: 29990,
  paidSub: 0,
} as OrderDetail;

const AMOUNTS = /应付|尾款|收款|实付/;

const { cancelled, closed, awaitingPayment, awaitingBalance, awaitingDeposit } = OrderStatus;

test.each<[string, Partial<OrderDetail>, string[]]>([
  ['the deposit is due', { status: awaitingPayment }, ['本次应付金额:299.9元（定金）', '尾款:2842.76元']],
  ['the balance is due', { status: awaitingBalance }, ['已收款金额:299.9元（定金）', '本次应付金额:2842.76元（尾款）']],
  ['cancelled before the deposit', { status: cancelled }, ['本次应付金额:299.9元（定金）', '尾款:2842.76元']],
  ['cancelled after it', { status: cancelled, paidSub: 1 }, ['已收款金额:299.9元（定金）', '本次应付金额:2842.76元（尾款）']],
  ['a new order with a deposit', { status: awaitingDeposit }, ['应付金额:3142.66元']],
  ['closed', { status: closed }, ['应付金额:3142.66元']],
  ['without a deposit', { status: awaitingPayment, subscription: 0 }, ['应付金额:3142.66元']],
  ['where the platform leaves the deposit out', { status: awaitingPayment, subscription: undefined }, ['应付金额:3142.66元']],
])('%s', (_, change, expected) => {
  const terms = termsOf({ ...order, ...change }).map((term) => term.join(''));
  expect(terms.filter((term) => AMOUNTS.test(term))).toEqual(expected);
  expect(terms).toContain('已优惠:428.54元');
  expect(terms).toContain(`定金:${'subscription' in change ? '无' : '299.9元'}`);
});

test('what was paid is exact, and classes count their lessons', () => {
  const bought = { ...order, discountFee: order.discount, totalCourse: 12 } as OrderPurchaseRecord;
  expect(boughtTermsOf(bought)).toContainEqual(['实付金额:', '3142.66元']);
  expect(boughtTermsOf({ ...bought, type: OrderType.lessons, discountFee: 0 }).join()).toMatch(/购买课次:,12课次(?!.*(赠送|已优惠))/);
});
