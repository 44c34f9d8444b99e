import { Drb } from '../api';
import type { GoodsCatalogue } from '../records';
import { GoodsPickerStore } from './GoodsPickerStore';

const item = (id: string) => ({ id, name: id, itemSortId: 's', sortName: '文具' });

test('an earlier search never replaces a newer one, and nothing is missing before that is known', async () => {
  const replies: ((catalogue: GoodsCatalogue) => void)[] = [];
  jest.spyOn(Drb, 'goodsList').mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  const store = new GoodsPickerStore({ callback: jest.fn() });
  const loads = ['橡', '橡皮'].map((name) => {
    store.onSubmit(name);
    return store.load();
  });
  replies[1]([item('橡皮')]);
  await loads[1];
  replies[0]([]);
  await loads[0];
  expect(store.rows).toEqual([{ item: item('橡皮'), isFound: true }]);
  store.onSubmit('');
  expect(store.data).toBeUndefined();
});

test('sorts open and close by themselves; one without items does not appear', async () => {
  jest
    .spyOn(Drb, 'goodsList')
    .mockResolvedValue([
      { name: '待整理' },
      { name: '文具', sortItemDtoList: [item('橡皮')] },
      { name: '教材', sortItemDtoList: [item('讲义')] },
    ]);
  const store = new GoodsPickerStore({ callback: jest.fn() });
  await store.load();
  const names = () => store.rows.map((row) => ('sort' in row ? row.sort.name : row.item.name));
  expect(names()).toEqual(['文具', '教材']);
  store.toggleSection(2);
  store.toggleSection(1);
  expect(names()).toEqual(['文具', '橡皮', '教材', '讲义']);
  store.toggleSection(1);
  expect(names()).toEqual(['文具', '教材', '讲义']);
});
