import { apiClient } from '../../../services/http/HttpClient';
import { type BonusRule, type PriceTier, type Product, type ProductSection, SectionType } from '../api/Commodity';
import { CommodityApi } from '../api/CommodityApi';
import { AddOrderStore } from './AddOrderStore';
import { finishHours, objectionTo } from './selection';

const tier = (periodMin: number, periodMax: number, price: number): PriceTier => ({ id: 'p', version: 1, periodMin, periodMax, price });
const rule = (period: number, present: number): BonusRule => ({ id: 'b', version: 1, period, present });

const product = (id: string, change: Partial<Product> = {}): Product => ({
  ...{ id, name: id, version: 1, grade: '三年级', personMin: 1, personMax: 1, totalPeriod: 0, totalCourse: 0 },
  periodMin: 1,
  periodMax: 2000,
  ...change,
});

const section: ProductSection = {
  id: 'english',
  name: '英语',
  version: 1,
  type: SectionType.period,
  prices: [tier(1, 19, 15000), tier(20, 49, 14000), tier(50, 999, 13000)],
  presentPeriods: [rule(20, 2), rule(50, 6)],
  periodMin: 20,
  periodMax: 60,
  children: [product('a'), product('b')],
};

function open(...sections: ProductSection[]) {
  const store = new AddOrderStore({ id: 's1', name: '林欣怡', grade: 'grade3' });
  (store as any).setOrderList(sections);
  return store;
}

const at = (row: number) => ({ row, section: 0 });

test('all hours of a section have the price of their number, but each product its own bonus', () => {
  const store = open(section);
  store.modPeriod('a', 30, at(0));
  store.modPeriod('b', 25, at(1));
  expect(store.selectionMap[0]).toMatchObject({ periodHours: 55, price: 715000, bonus: 4, updateIndex: 3 });
  expect(store.selectionMap[0].children.map(({ id, price }) => [id, price])).toEqual([
    ['b', 13000],
    ['a', 13000],
  ]);
  store.modPeriod('b', NaN, at(1));
  expect([store.totalPrice, store.totalOrderCount]).toEqual([420000, 1]);
  store.modPeriod('a', 1000, at(0));
  expect(store.totalPrice).toBe(0);
});

test('a package is chosen and dropped whole; without anything chosen the panel closes', () => {
  const camp = { ...section, type: SectionType.pkg, children: [product('a', { totalPeriod: 16 }), product('b', { totalPeriod: 16 })] };
  const store = open(camp);
  store.pkgOrderChanged(0);
  expect(store.selectionMap[0]).toMatchObject({ periodHours: 32, price: 32 * 14000 });
  store.setOrderListModalVisible(true);
  store.pkgOrderChanged(0);
  expect([store.totalOrderCount, store.orderListModalVisible]).toEqual([0, false]);
});

test.each<[number, number, string | undefined]>([
  [0, 0, undefined],
  [11, 0, '不能少于12课时'],
  [12, 12, undefined],
  [13, 12, '所填课时必须为4的整数倍'],
  [14, 16, '所填课时必须为4的整数倍'],
  [28, 28, undefined],
  [31, 28, '不能多于28课时'],
])('of %i typed hours %i are kept', (typed, hours, message) => {
  expect(finishHours(typed, product('a', { periodMin: 10, periodMax: 30, consumeUnit: 4 }))).toEqual({ hours, message });
});

test('a product that two sections sell has the limits of the section in which it was chosen', () => {
  const intensive = { ...section, id: 'winter', name: '寒假英语', children: [product('a', { periodMin: 40 })] };
  const store = open(section, intensive);
  store.modPeriod('a', 24, at(0));
  expect(objectionTo(store.paramsToNext(), [section, intensive])).toBeUndefined();
});

test.each<[number, string | undefined]>([
  [12, '英语订单最少添加20课时，请继续添加'],
  [61, '英语订单最多购买60课时，不得超出'],
  [21, 'a所填课时必须为2的整数倍'],
  [60, undefined],
])('%i hours are ordered: %s', (hours, objection) => {
  const even = { ...section, children: [product('a', { consumeUnit: 2 })] };
  const store = open(even);
  store.modPeriod('a', hours, at(0));
  expect(objectionTo(store.paramsToNext(), [even])).toBe(objection);
});

test('where the platform names no maximum, any number of hours is sold, at the price of the last tier', async () => {
  const [{ periodMax: _, ...own }, { periodMax: __, ...last }] = [product('a', { consumeUnit: 4 }), tier(20, 0, 14000)];
  const endless = { ...section, periodMax: undefined, prices: [tier(1, 19, 15000), last], children: [own] };
  jest.spyOn(apiClient, 'getList').mockResolvedValue([endless]);
  const sections = await CommodityApi.getPeriodList('s1', 'grade3');
  const store = open(...sections);
  expect(finishHours(4000, sections[0].children![0])).toEqual({ hours: 4000 });
  store.modPeriod('a', 4000, at(0));
  expect([store.totalPrice, objectionTo(store.selectionMap, sections)]).toEqual([4000 * 14000, undefined]);
});
