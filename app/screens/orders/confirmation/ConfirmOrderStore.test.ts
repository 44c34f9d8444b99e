import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { SectionType } from '../api/Commodity';
import { MyOrderApi } from '../api/MyOrderApi';
import { ConfirmOrderStore } from './ConfirmOrderStore';

const { signIn, world } = connectSandbox();
const { offers, orders, students } = world.school;

const openFirst = jest.fn();

beforeAll(async () => {
  await signIn(11);
  await StorageHelper.set('orgId', 't1-o-2');
  // The platform can leave out a deposit that nobody has to pay.
  const { getOrderDetail } = MyOrderApi;
  jest.spyOn(MyOrderApi, 'getOrderDetail').mockImplementation(async (id) => ({ ...(await getOrderDetail(id)), subscription: undefined }));
});

async function open() {
  const student = students.find(({ owner, grade }) => owner === 'u0011' && grade === 'grade3')!;
  const offer = offers.find(({ name }) => name === '英语一对一')!;
  const [{ id, name, version }] = offer.cards;
  const line = { id, name, version, periodHours: 24, price: 14880, bonus: 3, totalCourse: 0 };
  const { prices, presentPeriods } = offer;
  const order = { id: offer.id, name: offer.name, version: offer.version, type: SectionType.period, prices, presentPeriods };
  const totals = { periodHours: 24, bonus: 3, price: 357120, updateIndex: 2 };
  const store = new ConfirmOrderStore({
    id: student.id,
    grade: student.grade,
    name: student.name,
    orderInfo: [{ ...order, ...totals, children: [line] }],
  });
  await store.fetchCoupon();
  return store;
}

test.each(['before', 'after'] as const)('a link that breaks %s the orders arrive makes them once', async (when) => {
  const store = await open();
  const count = orders.length;
  breakLink('commodity/orders', when);
  const first = await store.makeOrder(openFirst);
  expect(first?.succeed).toBe(when === 'after' ? true : undefined);
  if (!first) await store.makeOrder(openFirst);
  expect(orders.slice(count)).toMatchObject([{ ordersName: '英语一对一', amount: 357120, discount: 42854 }]);
});

test('whoever leaves the page without a reply and comes back does not order twice', async () => {
  const count = orders.length;
  const mend = breakLink('commodity/orders', 'after', true);
  expect(await (await open()).makeOrder(openFirst)).toBeUndefined();
  mend();
  expect((await (await open()).makeOrder(openFirst))?.successResult).toMatchObject([{ id: orders.at(-1)!.id }]);
  expect(orders).toHaveLength(count + 1);
  await (await open()).makeOrder(openFirst);
  expect(orders).toHaveLength(count + 2);
});

test('an order that was corrected after a lost reply is not made beside the first version, which opens', async () => {
  const count = orders.length;
  const store = await open();
  const mend = breakLink('commodity/orders', 'after', true);
  await store.makeOrder(openFirst);
  mend();
  store.setRemarkValue(store.data[0].id, '周末上课');
  expect(await store.makeOrder(openFirst)).toBeUndefined();
  expect(orders).toHaveLength(count + 1);
  expect(openFirst).toHaveBeenCalledWith(expect.objectContaining({ id: orders.at(-1)!.id }), expect.anything());
});

test('coupons that did not load are asked for before anything is sent', async () => {
  const store = await open();
  breakLink('select-discounts', 'before');
  await store.fetchCoupon();
  const count = orders.length;
  expect(store.data[0].coupon!.name).toBe('加载失败，点击重试');
  await store.makeOrder(openFirst);
  expect([orders.length, store.data[0].coupon!.name]).toEqual([count, '开学季8.8折']);
});
