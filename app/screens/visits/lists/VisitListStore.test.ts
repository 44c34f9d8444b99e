import dayjs from 'dayjs';
import type { VisitListFilter } from '../../../services/visits/VisitManageApi';
import type { VisitRecord } from '../../../services/visits/VisitRecord';
import type { Page } from '../../../ui/paging';
import { daysAround, type VisitFilter, VisitFilters, VISITS } from './VisitFilters';
import { VisitListStore } from './VisitListStore';

const NOON = new Date(2026, 11, 17, 12);
const rows = [{ id: 'v1' }] as VisitRecord[];

class Visits extends VisitListStore<VisitRecord> {
  fetch = jest.fn(async (_filter: VisitListFilter, _offset: number, _size: number): Promise<Page<VisitRecord>> => ({
    total: 1,
    data: rows,
  }));

  protected requestFor({ beginDate, endDate, ...filter }: VisitFilter) {
    return { ...this.narrowing({ beginDate, endDate, ...filter }), beginDate, endDate };
  }

  get range() {
    const { beginDate, endDate } = this.days;
    return [beginDate, endDate].map((day) => dayjs(day).format('MM/DD')).join('~');
  }
}

async function open() {
  jest.useFakeTimers({ now: NOON });
  const filters = new VisitFilters(() => daysAround(6, 0));
  const store = new Visits(VISITS, filters);
  await store.initIterator();
  const choose = (change: Partial<VisitFilter>) => filters.setFilterParams(VISITS, { ...filters.filterParamsArr[VISITS], ...change });
  return { store, choose, asked: () => store.fetch.mock.lastCall![0] };
}

afterEach(() => jest.useRealTimers());

test('a list that is left open overnight asks for the new day, unless days were chosen', async () => {
  const { store, choose, asked } = await open();
  expect(store.range).toBe('12/11~12/17');
  choose({ signStatus: 0 });
  jest.setSystemTime(dayjs(NOON).add(1, 'day').toDate());
  await store.reload();
  expect(store.range).toBe('12/12~12/18');
  expect(asked()).toMatchObject({ signStatus: 0, endDate: dayjs(NOON).add(1, 'day').endOf('day').toDate() });

  choose({ beginDate: NOON, endDate: NOON });
  jest.setSystemTime(dayjs(NOON).add(2, 'day').toDate());
  await store.reload();
  expect(store.range).toBe('12/17~12/17');
});

test('after a change elsewhere the list keeps its place, with another filter it begins at the top', async () => {
  const { store, choose } = await open();
  const scrollTo = jest.fn();
  store.onListRef({ scrollTo });
  await store.refresh();
  expect(scrollTo).not.toHaveBeenCalled();
  choose({ signStatus: 0 });
  await store.refresh();
  expect(scrollTo).toHaveBeenCalled();
});
