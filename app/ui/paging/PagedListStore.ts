import { action, computed, observable } from 'mobx';
import { countChanges } from '../loading/attempt';
import { showLoadingLate } from '../loading/loading';
import { type IdOf, newestTotal, newRows, type PageIterator, type PageResult, readPages } from './iterators';

/** What a store uses of its list view. */
export interface PagedList {
  endRefresh?(): void;
  endLoading?(): void;
  scrollTo?(place: { x?: number; y: number }, animated?: boolean): void;
}

interface ClearableSearchBar {
  /** The text in the field, without what the field refused as too long. */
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
  /** The text of the toast while it loads; null for none. */
  protected readonly toast: string | null = '数据加载中';
  /** The endpoint skips rows instead of counting pages. */
  protected readonly byOffset: boolean = false;
  /** Tells rows apart, so that a row never appears twice when others add or remove some while the user scrolls. */
  protected readonly idOf: IdOf<Row> = (row) => Object(row).id;
  /** The iterator that the rows in the list came from. */
  protected shown?: PageIterator<Row>;
  /** The newest load brings the rows of another filter. The user returns from the filter's screen right after it has begun. */
  protected isFiltering = false;
  private pageUnderWay?: PageIterator<Row>;
  private building = Promise.resolve();
  private loads = 0;
  /** How many changes the user had sent when the rows came. */
  private changes = 0;

  @observable.ref accessor params = {} as Params;
  @observable accessor total = 0;
  @observable.shallow accessor pageData: Row[] = [];
  @observable accessor loading = true;
  /** The newest load failed, so the rows are old. Reaching the end of the list tries again. */
  @observable protected accessor isOutdated = false;
  @observable private accessor isCounted = false;

  abstract createIterator(arg?: unknown): void | Promise<void>;

  /** All rows are there. */
  @computed private get isComplete() {
    return !this.isOutdated && this.pageData.length > 0 && this.total === this.pageData.length;
  }

  /** Whether the list says that it has ended. */
  get allLoaded() {
    return this.isComplete;
  }

  /** The list did not load, and nobody knows whether it has rows. */
  @computed get isMissing() {
    return this.isOutdated && !this.pageData.length;
  }

  /** Whether `total` comes from the service. */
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

  /** Loads again as many rows as there are, so that a long list keeps its place when the user returns. */
  @action.bound renew() {
    return this.loadAgain(this.toast);
  }

  /** The same without a toast. */
  @action.bound renewQuietly() {
    return this.loadAgain(null);
  }

  /**
   * The same for users who return to the list. They read on in its rows, unless they have changed something since: what they have just decided
   * would stand there as if it still waited for them.
   */
  @action.bound renewOnReturn() {
    const isReadable = this.pageData.length > 0 && this.changes === countChanges();
    return this.loadAgain(isReadable ? null : this.toast);
  }

  /** Loads again if the last load failed, for users who return to the list. */
  @action.bound async loadMissing() {
    if (this.isOutdated && !this.loading) await this.initIterator();
  }

  private async loadAgain(toast: string | null) {
    if (!this.loading || !this.isFiltering) await this.load(undefined, () => this.pageData.length, toast);
  }

  private async load(arg: unknown, least: () => number, toast = this.toast) {
    const removeToast = toast === null ? () => {} : showLoadingLate(toast);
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
        // The rows are new, so the list starts at its top.
        if (!this.isOutdated) list?.scrollTo?.({ y: 0 }, false);
      } else if (!this.isComplete && this.shown && this.shown !== this.pageUnderWay) await this.appendPage(this.shown);
    } catch {
      // The next pull asks for the same page.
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

  /** Removes rows that were deleted, or have moved to another list. A load that is under way may still bring them, so it begins again. */
  @action.bound removeRows(isGone: (row: Row) => boolean) {
    const left = this.pageData.filter((row) => !isGone(row));
    this.total -= this.pageData.length - left.length;
    this.pageData = left;
    if (this.loading) void this.onRefresh();
  }

  /** Removes rows that must not be seen any more, and ignores a page that is still on its way. */
  @action protected dropRows() {
    this.shown = undefined;
    this.isCounted = false;
    this.total = 0;
    this.pageData = [];
  }

  @action private showFirstPage(iterator: PageIterator<Row>, { total, value }: PageResult<Row>) {
    this.shown = iterator;
    this.changes = countChanges();
    this.isOutdated = false;
    this.isCounted = true;
    this.total = total;
    this.pageData = value;
  }

  @action private showRows(rows: Row[], total: number) {
    this.total = total;
    this.pageData = rows;
  }

  /** Builds iterators one after another, so that a slow one never replaces a newer one. */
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
    // The user removed rows while the page was on its way, so it no longer begins where the list ends.
    if (this.byOffset && offset !== this.pageData.length) return this.loadNextPage(iterator);
    const added = newRows(this.pageData, page.value, this.idOf);
    const rows = [...this.pageData, ...added];
    const total = newestTotal(page);
    const isEnd = page.done || !added.length;
    // Others removed rows and the following ones moved up to earlier pages, or they added rows before these.
    if (total < this.total || (isEnd && total !== rows.length)) await this.readAgain(iterator, rows.length);
    else this.showRows(rows, total);
  }

  /** Reads again from the first page until there are more rows than before. */
  private async readAgain(iterator: PageIterator<Row>, least: number) {
    const before = this.pageData;
    const page = await readPages(iterator, Math.max(least, before.length + 1), this.idOf);
    if (iterator !== this.shown || before !== this.pageData) return;
    // If that brings no more rows, the list has ended even if the service counts more.
    const isEnd = page.value.length <= before.length;
    this.showRows(page.value, isEnd ? page.value.length : newestTotal(page));
  }

  /**
   * Keeps the old rows, unless they belong to an earlier search or filter: nobody could tell that from the screen. The client has told the
   * user of the failure.
   */
  @action private keepRows(load: number) {
    if (load !== this.loads) return;
    if (this.shown?.query !== this.$iterator?.query) this.dropRows();
    this.isOutdated = true;
  }

  private startLoad() {
    this.setLoading(true);
    this.isFiltering = false;
    return ++this.loads;
  }

  /** Ends the loading state, unless a newer load is still running. */
  private endLoad(load: number) {
    if (load === this.loads) this.setLoading(false);
  }
}
