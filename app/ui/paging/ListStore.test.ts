import type { Page } from './iterators';
import { ListStore } from './ListStore';

interface Filter {
  grades?: number[];
  startDate?: Date;
}

class Students extends ListStore<string, Filter> {
  fetch = jest.fn(async (_params: object, _position: number, _size: number): Promise<Page<string>> => ({ total: 2, data: ['李明'] }));

  request() {
    return { ...this.params, name: this.searchString };
  }

  get asked() {
    return this.fetch.mock.calls.map(([params]) => params);
  }
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

async function open(store = new Students()) {
  const scrollTo = jest.fn();
  store.onSearchBarRef({ clearText: jest.fn() });
  store.onListRef({ scrollTo });
  await store.initIterator();
  store.fetch.mockClear();
  return { store, scrollTo };
}

const submit = (store: Students, text: string) => {
  store.onSubmit(text);
  store.onBlur();
};
const cancel = (store: Students) => {
  store.onCancel();
  store.onBlur();
};

test('a text that was typed goes with the next load', async () => {
  const { store } = await open();
  store.onSearchChange('王');
  store.onBlur();
  await settle();
  expect(store.asked).toEqual([]);
  await store.onRefresh();
  expect(store.asked).toEqual([{ name: '王' }]);
});

test('a text that the field has refused is not searched for', async () => {
  const { store } = await open();
  store.onSearchBarRef({ text: '北京', clearText: jest.fn() });
  store.onSearchChange('北京市海淀区中关村第三小学万柳校区附属学校');
  await store.onRefresh();
  expect(store.asked).toEqual([{ name: '北京' }]);
});

test('a submit and a cancel ask once each, though both leave the field as well, and an untouched field asks nothing', async () => {
  const { store } = await open();
  for (const act of [() => store.onBlur(), () => submit(store, '王'), () => store.onBlur(), () => cancel(store), () => cancel(store)]) {
    act();
    await settle();
  }
  expect(store.asked).toEqual([{ name: '王' }, { name: '' }]);
});

test('a list that loads on every return asks once when another filter leads back to it', async () => {
  const { store } = await open();
  store.setFilter({ grades: [1] });
  await store.renew();
  await settle();
  expect(store.asked).toEqual([{ grades: [1], name: '' }]);
  await store.renew();
  expect(store.asked).toHaveLength(2);
});

test('a filter loads the list anew from its top, if it differs', async () => {
  const { store, scrollTo } = await open();
  const filter = () => ({ grades: [1], startDate: new Date(2026, 2, 1) });
  store.setFilter(filter());
  await settle();
  store.setFilter(filter());
  await settle();
  expect(store.asked).toEqual([{ ...filter(), name: '' }]);
  expect(scrollTo).toHaveBeenCalledWith({ y: 0 }, true);
});

test('a filter whose load failed can be confirmed again', async () => {
  const { store } = await open();
  jest.spyOn(console, 'log').mockImplementationOnce(() => {});
  store.fetch.mockRejectedValueOnce(new Error('offline'));
  for (const _ of ['fails', 'loads', 'is the same']) {
    store.setFilter({ grades: [1] });
    await settle();
  }
  expect(store.asked).toHaveLength(2);
});

test('rows stay when they cannot be refreshed, but not under another search or filter that has failed', async () => {
  const { store } = await open();
  const fail = () => store.fetch.mockRejectedValueOnce(new Error('offline'));
  fail();
  await store.onRefresh();
  expect([store.pageData, store.isMissing]).toEqual([['李明'], false]);
  store.onSearchChange('王');
  fail();
  await store.onRefresh();
  expect([store.pageData, store.isMissing]).toEqual([[], true]);
});

test.each<[boolean, object]>([
  [false, {}],
  [false, { grades: [], name: '', tags: {}, noAll: false, status: undefined }],
  [true, { signedStatus: 0 }],
  [true, { startDate: new Date() }],
  [true, { grades: [1] }],
])('it is filtered: %s, by %j', async (isFiltered, filter) => {
  const { store } = await open();
  store.setFilter(filter);
  expect(store.hasFilters).toBe(isFiltered);
});
