import { ParentApi } from '../../../services/parents/ParentApi';
import { ParentApntListStore } from './ParentApntListStore';
import { ParentOrderListStore } from './ParentOrderListStore';

const appointments = (count: number) => {
  const rows = Array.from({ length: count }, (_, index) => ({ id: String(index + 1) }));
  const fetch = jest
    .spyOn(ParentApi, 'getApntList')
    .mockImplementation(async (_, page, size) => ({ total: rows.length, data: rows.slice((page - 1) * size, page * size) }) as any);
  return { fetch, remove: (id: string) => rows.splice(Number(id) - 1, 1) };
};

test('after a deletion the next page leaves no appointment out', async () => {
  const { remove } = appointments(45);
  const store = new ParentApntListStore('f1');
  await store.initIterator();
  remove('7');
  store.dropRow('7');
  expect(store.total).toBe(44);
  while (!store.allLoaded) await store.onLoading();
  expect(store.pageData.map(({ id }) => Number(id))).toEqual(Array.from({ length: 45 }, (_, index) => index + 1).filter((id) => id !== 7));
});

test('both days of a range count whole, and a reset filter asks for everything', async () => {
  const { fetch } = appointments(1);
  const store = new ParentApntListStore('f1');
  const day = new Date(2026, 10, 27, 15, 30);
  store.setFilter({ startTime: day, endTime: day, status: 1 });
  await store.initIterator();
  expect(fetch.mock.lastCall![0]).toMatchObject({
    startDateTime: new Date(2026, 10, 27).toISOString(),
    endDateTime: new Date(2026, 10, 27, 23, 59, 59, 999).toISOString(),
    status: 1,
  });
  store.setFilter({});
  await store.initIterator();
  expect(JSON.parse(JSON.stringify(fetch.mock.lastCall![0]))).toEqual({ id: 'f1' });
});

test('a name that was typed is searched for when the field is left', async () => {
  const fetch = jest.spyOn(ParentApi, 'getStuOrders').mockResolvedValue({ total: 0, data: [] });
  const store = new ParentOrderListStore('f1');
  store.onSearchChange('李子涵');
  store.onBlur();
  await new Promise((resolve) => setTimeout(resolve));
  expect(fetch).toHaveBeenCalledWith(expect.objectContaining({ name: '李子涵' }), 1, 10);
});

test('rows stay while the same is asked for again, and go at once where something else is', async () => {
  const { fetch } = appointments(5);
  const store = new ParentApntListStore('f1');
  const shown: number[] = [];
  fetch.mockImplementation(async () => {
    shown.push(store.pageData.length);
    return { total: 1, data: [{ id: '1' }] } as any;
  });
  await store.initIterator();
  await store.initIterator();
  store.onSearchChange('徐');
  await store.initIterator();
  expect(shown).toEqual([0, 1, 0]);
});
