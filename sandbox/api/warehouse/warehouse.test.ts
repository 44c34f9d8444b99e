import type { ChangeRecord, PriceBatch, RegionStockRow } from '../../../app/screens/warehouse/records';
import { userIdOf } from '../../school/people';
import { openSchool } from '../openSchool';
import { slips } from './slips';
import { stock } from './stock';

const [HEAD, TEACHER, DESK, COLLEAGUE] = [1, 4, 14, 15];
const [IN, OUT, CHECK] = ['management/stock/add', 'management/outbound/add', 'stock/check/add'].map((path) => `POST api-hz/ierp/${path}`);
const get = (path: string) => `GET api-hz/ierp/${path}`;

const open = () => {
  const school = openSchool({ ...slips, ...stock });
  const itemId: string = school.ask(DESK, get('config/sortAndItem/list'), { name: '标签打印纸' })[0].id;
  const slip = { itemId, unitPrice: 1250, count: 20, createdAt: '2027-01-01T01:00:00.000Z', userId: userIdOf(DESK), urlList: [] };
  const batches = (): PriceBatch[] => school.ask(DESK, get('management/outbound/unitPrice'), { itemId });
  return { ...school, itemId, slip, batches };
};

test('nobody takes more than there is, and a count corrects the books', () => {
  const { ask, slip, itemId, batches } = open();
  ask(DESK, IN, slip);
  ask(DESK, OUT, { ...slip, count: 15 });
  expect(() => ask(COLLEAGUE, OUT, { ...slip, count: 6 })).toThrow('还剩5');
  ask(COLLEAGUE, CHECK, { itemId, unitPrice: 1250, paperCount: 5, realCount: 4 });
  expect(batches()).toEqual([{ price: 1250, count: 4 }]);
  expect(ask(HEAD, get('stock/detail'), { itemId })).toMatchObject({ stockCount: 4, totalPrice: 5000 });
  const { data } = ask(HEAD, get('stock/region/list'), { name: '标签打印纸' });
  expect(data).toMatchObject([{ stockCount: 4, houseName: '朝阳校区仓库' }]);
});

test('all that happened to an item is told', () => {
  const { ask, slip, itemId } = open();
  ask(DESK, IN, slip);
  ask(DESK, OUT, { ...slip, userId: userIdOf(TEACHER), count: 3 });
  ask(COLLEAGUE, CHECK, { itemId, unitPrice: 1250, paperCount: 17, realCount: 15 });
  const records = (operates?: unknown): ChangeRecord[] => ask(HEAD, get('stock/record/list'), { itemId, operates }).data;
  expect(records()).toMatchObject([
    { operate: 3, stockCount: -2, totalPrice: -2500, lastModifier: '胡雪' },
    { operate: 2, stockCount: 3, receiptor: '刘洋', lastModifier: '朱建国' },
    { operate: 1, stockCount: 20 },
  ]);
  expect(records('2')).toHaveLength(1);
  expect(records(['2', '1'])).toHaveLength(2);
});

test('an item is found however its name is typed', () => {
  const { ask } = open();
  for (const path of ['config/sortAndItem/list', 'stock/list']) {
    const found = (name: string) => [ask(DESK, get(path), { name })].map((reply) => (reply.data ?? reply).length)[0];
    expect(found('a4')).toBeGreaterThan(0);
    expect(found(' a4 ')).toBe(found('A4'));
  }
});

test('warehouses are found by name and chosen one or several', () => {
  const { ask } = open();
  const houses = (query: object) => {
    const { data } = ask(HEAD, get('stock/region/list'), { size: 1000, ...query });
    return new Set((data as RegionStockRow[]).map(({ houseName }) => houseName)).size;
  };
  expect([{}, { name: '朝阳' }, { houseIds: 't1-o' }, { houseIds: ['t1-o', 't1-o-2'] }].map(houses)).toEqual([3, 1, 1, 2]);
});

test('whoever keeps no warehouse is answered nothing', () => {
  const { ask, slip } = open();
  for (const endpoint of Object.keys({ ...slips, ...stock })) expect(() => ask(TEACHER, endpoint, slip)).toThrow('权限');
});
