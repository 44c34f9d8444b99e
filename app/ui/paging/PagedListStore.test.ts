import { createAsyncIterator, createAsyncIteratorByOffset, type Page } from './iterators';
import { PagedListStore } from './PagedListStore';

const rows = (count: number) => Array.from({ length: count }, (_, index) => index);

const endpoint = (count: number) =>
  jest.fn(async (_params: object, page: number, size: number) => ({
    total: count,
    data: rows(count).slice((page - 1) * size, page * size),
  }));

test.each([
  ['the last page is shorter', 25, [10, 10, 5, 0], [false, false, true, true], 3],
  ['the last page is full', 10, [10, 0], [true, true], 1],
  ['nothing is there, and page 1 is asked again', 0, [0, 0], [true, true], 2],
])('page-number iterator: %s', async (_title, total, lengths, done, requests) => {
  const fetch = endpoint(total);
  const iterator = createAsyncIterator(fetch);
  const steps = [];
  for (const _ of lengths) steps.push(await iterator.next());
  expect(steps.map(({ value }) => value.length)).toEqual(lengths);
  expect(steps.map((step) => step.done)).toEqual(done);
  expect(fetch).toHaveBeenCalledTimes(requests);
});

test('a failed page is asked for again', async () => {
  const fetch = endpoint(25);
  const iterator = createAsyncIterator(fetch);
  await iterator.next();
  fetch.mockRejectedValueOnce(new Error('offline'));
  await expect(iterator.next()).rejects.toThrow('offline');
  expect((await iterator.next()).value[0]).toBe(10);
});

test('the offset iterator is done with the page that reaches the total', async () => {
  const fetch = async (_: object, offset: number, size: number) => ({ total: 120, data: rows(120).slice(offset, offset + size) });
  const iterator = createAsyncIteratorByOffset(fetch, {}, 50);
  const steps = [await iterator.next(0), await iterator.next(50), await iterator.next(100)];
  expect(steps.map(({ done }) => done)).toEqual([false, false, true]);
});

/** A list whose answers come when the test sends them, in any order. */
class SlowList extends PagedListStore<string, { name?: string }> {
  answers: Record<string, (page: Page<string>) => void> = {};

  createIterator() {
    this.$iterator = createAsyncIterator(
      ({ name = '' }: { name?: string }, page) => new Promise<Page<string>>((resolve) => (this.answers[`${name}${page}`] = resolve)),
      this.params,
      2,
    );
  }
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a slow old search never lands in a newer list', async () => {
  const list = new SlowList();
  void list.onSearch({ name: '王' });
  await settle();
  void list.onSearch({ name: '李' });
  await settle();
  list.answers['李1']({ total: 1, data: ['李明'] });
  await settle();
  list.answers['王1']({ total: 1, data: ['王静'] });
  await settle();
  expect(list.pageData).toEqual(['李明']);
  expect(list.loading).toBe(false);
});

test('a row that was deleted does not come back with a refresh that was under way', async () => {
  const list = new SlowList();
  list.setPageData(['a', 'b']);
  void list.onRefresh();
  await settle();
  const late = list.answers['1'];
  list.removeRows((row) => row === 'a');
  await settle();
  late({ total: 2, data: ['a', 'b'] });
  await settle();
  expect(list.pageData).toEqual(['b']);
  list.answers['1']({ total: 1, data: ['b'] });
  await settle();
  expect([list.pageData, list.total]).toEqual([['b'], 1]);
});

test('however often the end is reached, one page is loaded once', async () => {
  const list = new SlowList();
  void list.initIterator();
  await settle();
  list.answers['1']({ total: 3, data: ['a', 'b'] });
  await settle();
  const view = { endLoading: jest.fn() };
  void list.onLoading(view);
  void list.onLoading(view);
  await settle();
  list.answers['2']({ total: 3, data: ['c'] });
  await settle();
  expect(list.pageData).toEqual(['a', 'b', 'c']);
  expect(list.allLoaded).toBe(true);
  expect(view.endLoading).toHaveBeenCalledTimes(2);
});

/** Answers at once, unless the test says that the link is down. */
class People extends PagedListStore<number> {
  isOffline = false;

  createIterator() {
    this.$iterator = createAsyncIterator(async (_: object, page: number, size: number) => {
      if (this.isOffline) throw new Error('offline');
      return endpoint(25)({}, page, size);
    }, this.params);
  }
}

jest.spyOn(console, 'log').mockImplementation();

test.each<[string, (list: People) => Promise<void>]>([
  ['search', (list) => list.onSearch({ name: '王' })],
  ['refresh', (list) => list.onRefresh()],
])('after a failed %s the rows stay, and the end of the list brings the new ones in their place', async (_title, fail) => {
  const list = new People();
  await list.initIterator();
  await list.onLoading();
  list.isOffline = true;
  await fail(list);
  expect(list.pageData).toEqual(rows(20));
  const view = { scrollTo: jest.fn() };
  await list.onLoading(view);
  expect(view.scrollTo).not.toHaveBeenCalled();
  list.isOffline = false;
  await list.onLoading(view);
  expect(list.pageData).toEqual(rows(10));
  expect(view.scrollTo).toHaveBeenCalledWith({ y: 0 }, false);
  await list.onLoading();
  expect(list.pageData).toEqual(rows(20));
});

test.each([24, 18])('a list of 25 of which others leave %i has an end, and counts those that came', async (left) => {
  let count = 25;
  class Students extends PagedListStore<number> {
    createIterator() {
      this.$iterator = createAsyncIterator((_: object, page: number, size: number) => endpoint(count)({}, page, size));
    }
  }
  const list = new Students();
  await list.initIterator();
  count = left;
  await list.onLoading();
  await list.onLoading();
  expect([list.pageData.length, list.total, list.allLoaded]).toEqual([left, left, true]);
});

test('a list by offset learns with each page how many there are, so that rows taken by others do not keep its end away', async () => {
  let count = 5;
  class Library extends PagedListStore<number> {
    protected readonly byOffset = true;
    createIterator() {
      const fetch = async (_: object, offset: number, size: number) => ({ total: count, data: rows(count).slice(offset, offset + size) });
      this.$iterator = createAsyncIteratorByOffset(fetch, {}, 2);
    }
  }
  const list = new Library();
  await list.initIterator();
  count = 3;
  await list.onLoading();
  expect(list.pageData).toEqual([0, 1, 2]);
  expect(list.allLoaded).toBe(true);
});

test('a page by offset that was on its way while rows before it were taken away is asked for again, and skips none', async () => {
  let people = rows(6);
  const requests: (() => void)[] = [];
  class Library extends PagedListStore<number> {
    protected readonly byOffset = true;
    createIterator() {
      const fetch = (_: object, offset: number, size: number) =>
        new Promise<Page<number>>((resolve) =>
          requests.push(() => resolve({ total: people.length, data: people.slice(offset, offset + size) })),
        );
      this.$iterator = createAsyncIteratorByOffset(fetch, {}, 3);
    }
  }
  const answer = async () => {
    await settle();
    requests.shift()!();
    await settle();
  };
  const list = new Library();
  void list.initIterator();
  await answer();
  void list.onLoading();
  await settle();
  people = people.slice(2);
  list.setPageData(list.pageData.slice(2));
  list.total = 4;
  await answer();
  await answer();
  expect(list.pageData).toEqual([2, 3, 4, 5]);
  expect(list.allLoaded).toBe(true);
});

/** The newest stands first; 3 rows make a page. */
class Approvals extends PagedListStore<{ id: number }> {
  constructor(public waiting: number[]) {
    super();
  }

  createIterator() {
    const fetch = async (_: object, page: number, size: number) => {
      const data = this.waiting.slice((page - 1) * size, page * size).map((id) => ({ id }));
      return { total: this.waiting.length, data };
    };
    this.$iterator = createAsyncIterator(fetch, {}, 3);
  }

  get ids() {
    return this.pageData.map(({ id }) => id);
  }
}

test.each<[string, number[]]>([
  ['take some away', [8, 7, 4, 3, 2, 1]],
  ['add some', [10, 9, 8, 7, 6, 5, 4, 3, 2, 1]],
  ['do both', [11, 10, 9, 7, 6, 4, 3, 2, 1]],
  ['take nearly all away', [2, 1]],
])('while others %s, each row is there once, down to the one that waited longest', async (_title, waiting) => {
  const list = new Approvals([8, 7, 6, 5, 4, 3, 2, 1]);
  await list.initIterator();
  await list.onLoading();
  list.waiting = waiting;
  for (let pulls = 0; pulls < 5 && !list.allLoaded; pulls++) await list.onLoading();
  expect([list.ids, list.allLoaded]).toEqual([waiting, true]);
});

test.each<[string, number | undefined, number[][]]>([
  ['counts more than it gives', 50, [[2, 1], []]],
  [
    'gives the same page again and again',
    50,
    [
      [2, 1],
      [2, 1],
      [2, 1],
    ],
  ],
  ['does not count', undefined, [[2, 1]]],
])('a list whose service %s has an end, after which nothing is asked or drawn again', async (_title, total, pages) => {
  const fetch = jest.fn(async (_: object, page: number) => ({ total: total!, data: (pages[page - 1] ?? []).map((id) => ({ id })) }));
  class Miscounted extends Approvals {
    createIterator() {
      this.$iterator = createAsyncIterator(fetch, {}, 3);
    }

    get allLoaded() {
      return false;
    }
  }
  const list = new Miscounted([]);
  await list.initIterator();
  await list.onLoading();
  const { pageData } = list;
  fetch.mockClear();
  await list.onLoading();
  expect(list.ids).toEqual([2, 1]);
  expect(list.pageData).toBe(pageData);
  expect([list.total, fetch.mock.calls]).toEqual([2, []]);
});

test('whoever returns to a long list does not wait for one page after the other', async () => {
  const list = new SlowList();
  list.setPageData([...'abcdefg']);
  void list.renew();
  await settle();
  list.answers['1']({ total: 9, data: ['a', 'b'] });
  await settle();
  expect(Object.keys(list.answers)).toEqual(['1', '2', '3', '4']);
  for (const [page, data] of [
    ['4', 'gh'],
    ['2', 'cd'],
    ['3', 'ef'],
  ])
    list.answers[page]({ total: 9, data: [...data] });
  await settle();
  expect(list.pageData.join('')).toBe('abcdefgh');
  void list.onLoading();
  await settle();
  list.answers['5']({ total: 9, data: ['i'] });
  await settle();
  expect([list.pageData.length, list.allLoaded]).toEqual([9, true]);
});

test('whoever returns to a long list finds all rows that were there, with what is new in them', async () => {
  const list = new Approvals([8, 7, 6, 5, 4, 3, 2, 1]);
  await list.initIterator();
  await list.onLoading();
  list.waiting = [9, 8, 7, 6, 5, 4, 3, 2, 1];
  await list.renew();
  expect(list.ids).toEqual([9, 8, 7, 6, 5, 4]);
});
