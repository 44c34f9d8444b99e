import { action, computed, observable } from 'mobx';
import { showLoadingLate } from '../loading';
import { newestTotal, newRows, readPages, type IdOf, type PageIterator, type PageResult } from './iterators';

/** The list view, as far as a store needs it. */
export interface PagedList {
  endRefresh?(): void;
  endLoading?(): void;
  scrollTo?(place: { x?: number; y: number }, animated?: boolean): void;
}

interface ClearableSearchBar {
  /** What it shows: a text that is too long is refused. */
  readonly text?: string;
  clearText(): void;
}

/**
 * Page store of a list screen. A subclass supplies `createIterator`, which builds `$iterator` from its endpoint and
 * `params`. Every search, cancel and refresh starts a new iterator; whatever an older one still brings is dropped.
 */
export abstract class PagedListStore<Row, Params extends object = Record<string, any>> {
  $iterator?: PageIterator<Row>;
  $searchBar?: ClearableSearchBar;
  /** Covers the list during a load; a subclass may want other words, or them at once. */
  protected readonly showToast: () => () => void = () => showLoadingLate();
  /** The endpoint skips rows instead of counting pages. */
  protected readonly byOffset: boolean = false;
  /** Others add and take rows while the list is read: it shows each of them once. */
  protected readonly idOf: IdOf<Row> = (row) => Object(row).id;
  /** Where the rows come from. */
  private shown?: PageIterator<Row>;
  private pageUnderWay?: PageIterator<Row>;
  private building = Promise.resolve();
  private loads = 0;

  @observable.ref accessor params = {} as Params;
  @observable accessor total = 0;
  @observable.shallow accessor pageData: Row[] = [];
  @observable accessor loading = true;
  /** The newest load failed: the rows answer an older question, and the end of the list asks the new one again. */
  @observable protected accessor isOutdated = false;
  @observable private accessor isCounted = false;

  abstract createIterator(arg?: unknown): void | Promise<void>;

  @computed get allLoaded() {
    return !this.isOutdated && this.pageData.length > 0 && this.total === this.pageData.length;
  }

  /** The list did not load: nobody knows whether it has rows. */
  @computed get isMissing() {
    return this.isOutdated && !this.pageData.length;
  }

  /** Until then `total` says nothing. */
  @computed get isTotalKnown() {
    return this.isCounted && !this.isMissing;
  }

  @computed get wrappedData() {
    return this.pageData.length ? [{ items: this.pageData }] : [];
  }

  @action.bound setLoading(loading: boolean) {
    this.loading = loading;
  }

  @action.bound setPageData(items: Row[]) {
    this.pageData = items;
  }

  @action.bound onSearchBarRef(searchBar: ClearableSearchBar | null) {
    if (searchBar) this.$searchBar = searchBar;
  }

  @action.bound initIterator(arg?: unknown) {
    return this.load(arg, () => 0);
  }

  /** Loads all rows anew that are there: whoever comes back to a long list finds their place again. */
  @action.bound renew() {
    return this.load(undefined, () => this.pageData.length);
  }

  /** The same without a toast. */
  @action.bound renewQuietly() {
    return this.load(
      undefined,
      () => this.pageData.length,
      () => {},
    );
  }

  /** Asks again for what did not load, when the user returns to it. */
  @action.bound async loadMissing() {
    if (this.isOutdated && !this.loading) await this.initIterator();
  }

  private async load(arg: unknown, least: () => number, removeToast = this.showToast()) {
    const load = this.startLoad();
    try {
      await this.build(arg);
      await this.firstFetchData(least());
    } catch (error) {
      console.log('[initIterator]', error);
      this.keepRows(load);
    } finally {
      removeToast();
      this.endLoad(load);
    }
  }

  async unToastFetch() {
    await this.build();
    await this.firstFetchData();
  }

  async firstFetchData(least = 0) {
    const iterator = this.$iterator!;
    const page = await readPages(iterator, least, this.idOf);
    if (iterator === this.$iterator) this.showFirstPage(iterator, page);
  }

  @action.bound async onRefresh(list?: PagedList) {
    const load = this.startLoad();
    try {
      await this.unToastFetch();
    } catch {
      this.keepRows(load);
    } finally {
      this.endLoad(load);
      list?.endRefresh?.();
    }
  }

  @action.bound async onLoading(list?: PagedList) {
    try {
      if (this.isOutdated) {
        await this.onRefresh();
        // Other rows stand there now.
        if (!this.isOutdated) list?.scrollTo?.({ y: 0 }, false);
      } else if (this.shown && this.shown !== this.pageUnderWay) await this.appendPage(this.shown);
    } catch {
      // The same page is asked for at the next pull.
    } finally {
      list?.endLoading?.();
    }
  }

  @action.bound async onSearch(patch: Partial<Params>) {
    this.params = { ...this.params, ...patch };
    await this.initIterator();
  }

  @action.bound onCancel(key?: keyof Params & string) {
    this.$searchBar?.clearText();
    this.params = key ? { ...this.params, [key]: '' } : ({} as Params);
    void this.initIterator();
  }

  @action.bound setSearch(params: Params) {
    this.params = params;
  }

  /** For rows that must not be seen any more: their next page does not come either. */
  @action protected dropRows() {
    this.shown = undefined;
    this.isCounted = false;
    this.total = 0;
    this.pageData = [];
  }

  @action private showFirstPage(iterator: PageIterator<Row>, { total, value }: PageResult<Row>) {
    this.shown = iterator;
    this.isOutdated = false;
    this.isCounted = true;
    this.total = total;
    this.pageData = value;
  }

  @action private showRows(rows: Row[], total: number) {
    this.total = total;
    this.pageData = rows;
  }

  /** One after the other: an iterator that takes long to build never replaces a newer one. */
  private build(arg?: unknown) {
    this.building = this.building.catch(() => {}).then(() => this.createIterator(arg));
    return this.building;
  }

  private async appendPage(iterator: PageIterator<Row>) {
    this.pageUnderWay = iterator;
    try {
      await this.loadNextPage(iterator);
    } finally {
      if (this.pageUnderWay === iterator) this.pageUnderWay = undefined;
    }
  }

  private async loadNextPage(iterator: PageIterator<Row>): Promise<void> {
    const offset = this.pageData.length;
    const page = await iterator.next(offset);
    if (iterator !== this.shown) return;
    // The user took rows away while it was on its way: it begins elsewhere now.
    if (this.byOffset && offset !== this.pageData.length) return this.loadNextPage(iterator);
    const added = newRows(this.pageData, page.value, this.idOf);
    const rows = [...this.pageData, ...added];
    const total = newestTotal(page);
    const isEnd = page.done || !added.length;
    // Others took rows away, and the next ones moved up into earlier pages; or they added some before these.
    if (total < this.total || (isEnd && total !== rows.length)) await this.readAgain(iterator, rows.length);
    else this.showRows(rows, total);
  }

  /** Reads from the first page on, until there are more rows than before. */
  private async readAgain(iterator: PageIterator<Row>, least: number) {
    const before = this.pageData;
    const page = await readPages(iterator, Math.max(least, before.length + 1), this.idOf);
    if (iterator !== this.shown || before !== this.pageData) return;
    // When that brings no more, this is the end, whatever the service counts.
    const isEnd = page.done && page.value.length <= before.length;
    this.showRows(page.value, isEnd ? page.value.length : newestTotal(page));
  }

  /** The client has told the user of the failure. */
  @action private keepRows(load: number) {
    if (load === this.loads) this.isOutdated = true;
  }

  private startLoad() {
    this.setLoading(true);
    return ++this.loads;
  }

  /** An older load that ends late leaves the newer one's sign standing. */
  private endLoad(load: number) {
    if (load === this.loads) this.setLoading(false);
  }
}
