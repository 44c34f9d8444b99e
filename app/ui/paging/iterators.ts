/** One page as a list endpoint answers it; some add counters of their own. */
export interface Page<Row> {
  total: number;
  data: Row[];
}

export interface PageResult<Row> {
  /** No further rows remain after this step. */
  done: boolean;
  value: Row[];
  total: number;
  /** The reply's other fields; absent when nothing was fetched. */
  rest?: Record<string, any>;
}

/** Service call of a list endpoint; the position is a page number from 1 or an offset from 0. */
export type FetchPage<Row, Params> = (params: Params, position: number, size: number) => Promise<Page<Row>>;

/** What such an endpoint takes. */
export type RequestOf<Fetch extends FetchPage<any, any>> = Parameters<Fetch>[0];

export interface PageIterator<Row> {
  /** What it asks for, as a text. It tells the rows of one search or filter from those of another. */
  query?: string;
  /** The rows after the first `offset` ones; 0 starts again. Without a number it continues after the last page. */
  next(offset?: number): Promise<PageResult<Row>>;
}

export const DEFAULT_SIZE = 10;

/** Slices a list in memory. */
export function createIterator<Row>(items: Row[], step = 1) {
  let at = 0;
  return {
    next(): { value?: Row[]; done?: true } {
      if (at >= items.length) return { done: true };
      const value = items.slice(at, at + step);
      at += step;
      return { value };
    },
  };
}

/** Reads an endpoint page by page, also several at once. A page that failed is asked for again. */
export function createAsyncIterator<Row, Params extends object>(
  fetch: FetchPage<Row, Params>,
  params = {} as Params,
  size = DEFAULT_SIZE,
): PageIterator<Row> {
  let page = 1;
  let total = 0;
  return {
    async next(offset) {
      if (offset === 0) page = 1;
      if (page === 1) {
        const { total: all, data, ...rest } = await fetch(params, page, size);
        total = all;
        if (total === 0) return { done: true, value: [], total, rest };
        page = 2;
        return { done: total <= size, value: data, total, rest };
      }
      const asked = page;
      if (!(total - (asked - 1) * size > 0)) return { done: true, value: [], total };
      page = asked + 1;
      try {
        const { data, ...rest } = await fetch(params, asked, size);
        return { done: total <= asked * size, value: data, total, rest };
      } catch (error) {
        page = Math.min(page, asked);
        throw error;
      }
    },
  };
}

/** Reads an endpoint that skips rows. The caller passes how many it already has. */
export function createAsyncIteratorByOffset<Row, Params extends object>(
  fetch: FetchPage<Row, Params>,
  params = {} as Params,
  size = DEFAULT_SIZE,
): PageIterator<Row> {
  return {
    async next(offset = 0) {
      const { total, data, ...rest } = await fetch(params, offset, size);
      if (total === 0) return { done: true, value: [], total };
      return { done: total <= offset + size, value: data, total, rest };
    },
  };
}

/** The total of the last reply. `total` itself stays that of the first page when an iterator counts pages. */
export const newestTotal = <Row>({ total, rest }: PageResult<Row>): number => rest?.total ?? total;

/** Returns what identifies a row, or undefined if nothing does. */
export type IdOf<Row> = (row: Row) => unknown;

/** The rows that are not among those already there. */
export function newRows<Row>(known: readonly Row[], rows: readonly Row[], idOf: IdOf<Row>) {
  const ids = new Set(known.map(idOf));
  return rows.filter((row) => {
    const id = idOf(row);
    const isNew = id === undefined || !ids.has(id);
    ids.add(id);
    return isNew;
  });
}

/** Phones have no more connections to one service. */
const AT_ONCE = 5;

/** The first page, and the following ones until there are at least so many rows, or one brings nothing new: that is the end. */
export async function readPages<Row>(iterator: PageIterator<Row>, least: number, idOf: IdOf<Row>): Promise<PageResult<Row>> {
  let page = await iterator.next(0);
  let rows = newRows([], page.value, idOf);
  const size = page.value.length;
  let known = 0;
  while (!page.done && rows.length > known && rows.length < least) {
    known = rows.length;
    // A page that begins in the middle of another one may be shorter: where the next one begins is known only afterwards.
    const missing = known % size ? 1 : Math.ceil((Math.min(least, page.total || least) - known) / size);
    const pages = Array.from({ length: Math.max(1, Math.min(missing, AT_ONCE)) }, (_, index) => iterator.next(known + index * size));
    for (page of await Promise.all(pages)) rows = [...rows, ...newRows(rows, page.value, idOf)];
  }
  return { ...page, total: rows.length && page.total, value: rows };
}

/**
 * Turns an endpoint that counts pages into one that skips rows. A `byOffset` list needs it when its rows can be removed, because the next
 * page would begin too late.
 */
export const skipRows =
  <Row, Params>(fetch: FetchPage<Row, Params>): FetchPage<Row, Params> =>
  async (params, offset, size) => {
    const { total, data } = await fetch(params, Math.floor(offset / size) + 1, size);
    return { total, data: data.slice(offset % size) };
  };
