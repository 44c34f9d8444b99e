import dayjs from 'dayjs';
import { navigate } from '../../../navigation/NavigationService';
import { InfoLibApi, type InfoPubRecord } from '../../../services/parents/InfoLibApi';
import { AllottedStore } from './AllottedStore';
import type { InfoPubListStore } from './InfoPubListStore';
import { UnallottedStore } from './UnallottedStore';

jest.mock('../../../navigation/NavigationService');

const parent = (id: number): InfoPubRecord => ({
  id: `f${id}`,
  name: { name: `家长${id}`, avatar: '' },
  owner: { name: '徐丽娜' },
  intoTime: '',
  allocationTime: '2024-05-01T01:00:00.000Z',
  signedStatus: 0,
});

/** Answers with so many parents. A search for a number finds the parents from that number on. */
function answerWith(method: 'offsetUnallotedList' | 'offsetAllocatedList', count: number) {
  let rows = Array.from({ length: count }, (_, index) => parent(index + 1));
  const fetch = jest.spyOn(InfoLibApi, method).mockImplementation(async ({ search }, offset, size) => {
    const found = rows.filter(({ id }) => Number(id.slice(1)) >= Number(search?.name ?? 0));
    return { total: found.length, data: found.slice(offset, offset + size) };
  });
  return { fetch, take: (ids: string[]) => void (rows = rows.filter(({ id }) => !ids.includes(id))) };
}

const tick = (store: InfoPubListStore, ...ids: string[]) =>
  store.pageData.filter(({ id }) => ids.includes(id)).forEach((row) => store.selection.toggle(row));

async function giveTo(store: InfoPubListStore, person: { userId: string; name: string }) {
  store.chooseOwner();
  const { callback } = jest.mocked(navigate).mock.lastCall![1] as { callback: (chosen: object[]) => void };
  callback([person]);
  await new Promise((resolve) => setTimeout(resolve));
}

const shown = ({ total, pageData }: InfoPubListStore) => [total, pageData.length, pageData[0]?.id];

afterEach(() => jest.restoreAllMocks());

test('parents ticked in several searches are allotted at once, and leave the list', async () => {
  const { take, fetch } = answerWith('offsetUnallotedList', 130);
  const alloc = jest.spyOn(InfoLibApi, 'allocParentInfo').mockImplementation(async (ids) => take(ids));
  const store = new UnallottedStore();
  store.onSearchChange('100');
  await store.initIterator();
  tick(store, 'f120');
  store.onSearchChange('');
  await store.initIterator();
  tick(store, 'f2', 'f1');
  await giveTo(store, { userId: 'u0011', name: '徐丽娜' });
  expect(alloc).toHaveBeenCalledWith(['f120', 'f1', 'f2'], 'u0011');
  expect(shown(store)).toEqual([127, 100, 'f3']);
  expect(store.selection.rows).toEqual([]);

  fetch.mockClear();
  tick(store, 'f4');
  await giveTo(store, { userId: 'u0011', name: '徐丽娜' });
  expect(shown(store)).toEqual([126, 99, 'f3']);
  expect(fetch).not.toHaveBeenCalled();
});

test('a list of which nothing is left, or nobody knows how much, is asked for again', async () => {
  const { take } = answerWith('offsetUnallotedList', 130);
  jest.spyOn(InfoLibApi, 'allocParentInfo').mockImplementation(async (ids) => take(ids));
  const store = new UnallottedStore();
  await store.initIterator();
  store.toggleAll();
  await giveTo(store, { userId: 'u0011', name: '徐丽娜' });
  expect(shown(store)).toEqual([80, 50, 'f51']);

  store.toggleAll();
  store.onSearchChange('80');
  await store.initIterator();
  expect(shown(store)).toEqual([51, 50, 'f80']);
  await giveTo(store, { userId: 'u0011', name: '徐丽娜' });
  expect(shown(store)).toEqual([30, 30, 'f101']);

  tick(store, 'f101', 'f102', 'f103');
  store.onSearchChange('110');
  await store.initIterator();
  await giveTo(store, { userId: 'u0011', name: '徐丽娜' });
  expect(shown(store)).toEqual([21, 21, 'f110']);
});

test('a refused allotment changes nothing', async () => {
  answerWith('offsetUnallotedList', 3);
  jest.spyOn(InfoLibApi, 'allocParentInfo').mockRejectedValue(new Error('refused'));
  const store = new UnallottedStore();
  await store.initIterator();
  tick(store, 'f2');
  await giveTo(store, { userId: 'u0011', name: '徐丽娜' });
  expect(shown(store)).toEqual([3, 3, 'f1']);
  expect(store.selection.rows).toHaveLength(1);
});

test('transferred parents stay, with their new owner and since when', async () => {
  answerWith('offsetAllocatedList', 3);
  jest.spyOn(InfoLibApi, 'transferParentInfo').mockResolvedValue(null);
  const store = new AllottedStore();
  await store.initIterator();
  tick(store, 'f2');
  await giveTo(store, { userId: 'u0012', name: '孙浩' });
  expect(store.pageData.map(({ owner }) => owner!.name)).toEqual(['徐丽娜', '孙浩', '徐丽娜']);
  expect(dayjs().diff(store.pageData[1].allocationTime, 'minute')).toBe(0);
  expect(store.selection.rows).toEqual([]);
});

test('only what was chosen is asked for, in the words of each list', async () => {
  const unallotted = answerWith('offsetUnallotedList', 3).fetch;
  const allotted = answerWith('offsetAllocatedList', 3).fetch;
  const [one, other] = [new UnallottedStore(), new AllottedStore()];
  const asked = (fetch: jest.SpyInstance) => JSON.parse(JSON.stringify(fetch.mock.lastCall[0]));
  const tag = { id: 'a', name: '高意向', parentTagId: 'g', style: '', color: '', backgroundColor: '' };
  one.setSearch({ signs: {}, noTags: [], noAll: false });
  await one.initIterator();
  expect(asked(unallotted)).toEqual({ orders: 'intoDESC' });

  one.setSearch({ signs: { g: [tag] }, noTags: ['h'], signedStatus: 0 });
  one.onSearchChange('1');
  one.setSortIndex(0);
  expect(one.hasFilters).toBe(true);
  other.onSearchChange('1');
  await other.initIterator();
  expect(asked(unallotted)).toEqual({
    orders: 'createASC',
    signs: { g: ['a'] },
    noTags: ['h'],
    signedStatus: 0,
    search: { name: '1', owner: '1' },
  });
  expect(asked(allotted)).toEqual({ orders: 'allocDESC', search: { name: '1', owner: '1', phone: '1' } });
});
