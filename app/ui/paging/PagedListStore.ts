import { action, computed, observable } from 'mobx';
import { showLoadingLate } from '../loading';
import type { PageIterator, PageResult } from './iterators';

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

  abstract createIterator(arg?: unknown): void | Promise<void>;

  @computed get allLoaded() {
    return !this.isOutdated && this.pageData.length > 0 && this.total === this.pageData.length;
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

  @action.bound async initIterator(arg?: unknown) {
    const removeToast = this.showToast();
    const load = this.startLoad();
    try {
      await this.build(arg);
      await this.firstFetchData();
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

  async firstFetchData() {
    const iterator = this.$iterator!;
    const page = await iterator.next();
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
    this.total = 0;
    this.pageData = [];
  }

  @action private showFirstPage(iterator: PageIterator<Row>, { total, value }: PageResult<Row>) {
    this.shown = iterator;
    this.isOutdated = false;
    this.total = total;
    this.pageData = value;
  }

  /**
   * An iterator that skips rows counts them anew for each page; one that counts pages remembers its first count, though
   * others may have taken rows away since: after the last page there are as many as have come.
   */
  @action private showNextPage({ done, total, value }: PageResult<Row>) {
    if (value.length) this.pageData = [...this.pageData, ...value];
    if (this.byOffset) this.total = total;
    else if (done) this.total = this.pageData.length;
  }

  /** One after the other: an iterator that takes long to build never replaces a newer one. */
  private build(arg?: unknown) {
    this.building = this.building.catch(() => {}).then(() => this.createIterator(arg));
    return this.building;
  }

  private async appendPage(iterator: PageIterator<Row>) {
    this.pageUnderWay = iterator;
    try {
      const page = await this.nextPage(iterator);
      if (iterator === this.shown) this.showNextPage(page);
    } finally {
      if (this.pageUnderWay === iterator) this.pageUnderWay = undefined;
    }
  }

  /** Rows that were taken away while it was on its way have moved its beginning: it is asked for again. */
  private async nextPage(iterator: PageIterator<Row>): Promise<PageResult<Row>> {
    const offset = this.pageData.length;
    const page = await iterator.next(offset);
    const hasMoved = this.byOffset && iterator === this.shown && offset !== this.pageData.length;
    return hasMoved ? this.nextPage(iterator) : page;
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
