import { action, comparer, computed, observable } from 'mobx';
import { createAsyncIterator, createAsyncIteratorByOffset, DEFAULT_SIZE, type FetchPage } from './iterators';
import { type PagedList, PagedListStore } from './PagedListStore';

/** Whether a field has a value. 0 is one; an empty list, text or object is none. */
const isChosen = (value: unknown) =>
  value instanceof Date || (typeof value === 'object' ? Object.keys(value ?? {}).length > 0 : !!value || value === 0);

/** Only the fields that have a value, for a request. */
export const onlyChosen = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => isChosen(value))) as Partial<Fields>;

/**
 * Store of a `ListPage`. A subclass names its endpoint and builds the request from `searchString` and `params`, the filter. Text that was
 * typed is kept, and goes out with the next load whatever starts it.
 */
export abstract class ListStore<Row, Filter extends object = Record<string, any>> extends PagedListStore<Row, Filter> {
  protected abstract readonly fetch: FetchPage<Row, any>;
  protected readonly pageSize: number = DEFAULT_SIZE;
  /** Searches for typed text when the user leaves the field, not only when they submit it. */
  protected readonly searchesOnBlur: boolean = false;
  /** Removes the rows of an earlier search or filter at once, instead of showing them until the new ones are there. */
  protected readonly emptiesAtOnce: boolean = false;
  private $list: PagedList | null = null;
  /** The text that the newest load searches for. */
  private searched = '';

  /** The rows of the sort menu, and what each means to the platform. */
  readonly sorts?: readonly { label: string; orders: string }[];

  @observable accessor searchString = '';
  @observable accessor sortIndex = 0;

  /**
   * Builds the request for the first page. Give it the return type `RequestOf<typeof Api.endpoint>`: then a misspelt filter is an error.
   */
  protected abstract request(): object;

  createIterator() {
    this.searched = this.searchString;
    const iterate = this.byOffset ? createAsyncIteratorByOffset : createAsyncIterator;
    const request = this.request();
    const query = JSON.stringify(this.queryOf(request));
    if (this.emptiesAtOnce && query !== this.shown?.query) this.dropRows();
    this.$iterator = { ...iterate(this.fetch, request, this.pageSize), query };
  }

  /**
   * The part of a request that tells one search or filter from another. If another one does not load, the old rows are removed. Leave out
   * what the screen itself shows beside the rows, such as their folder: then the old rows stay.
   */
  protected queryOf(request: object): object {
    return request;
  }

  /** Turns the header's `FilterButton` blue. */
  @computed get hasFilters() {
    return Object.values(this.params).some(isChosen);
  }

  /** The chosen order, for the request. */
  protected get orders() {
    return this.sorts?.[this.sortIndex].orders;
  }

  @action.bound setSortIndex(index: number) {
    if (index === this.sortIndex) return;
    this.sortIndex = index;
    void this.reload();
  }

  onListRef = (list: PagedList | null) => {
    this.$list = list;
  };

  /** Loads anew, and shows the list from its top. */
  reload = async (arg?: unknown) => {
    await this.initIterator(arg);
    this.scrollToTop();
  };

  /** The same without a loading toast, which would swallow a tap that has just begun. */
  reloadQuietly = async () => {
    await this.onRefresh();
    this.scrollToTop();
  };

  /** Loads anew after something was changed elsewhere. The list keeps its place, unless there is more in it: new rows stand at its top. */
  reloadInPlace = async () => {
    const { total } = this;
    await this.renew();
    if (this.total > total) this.scrollToTop();
  };

  /** Does nothing when the filter is the same, unless its rows failed to load. */
  @action.bound setFilter(filter: Filter) {
    if (comparer.structural(filter, this.params) && !this.isOutdated) return;
    this.params = filter;
    const load = this.initIterator();
    this.isFiltering = true;
    void load.then(() => this.scrollToTop(true));
  }

  @action.bound onSearchChange(text: string) {
    this.searchString = this.$searchBar?.text ?? text;
  }

  @action.bound onSubmit(text: string) {
    this.searchString = this.searched = text;
    void this.reload();
  }

  /** Only clears the field: the search runs when the field loses the focus right after. */
  @action.bound onCancel() {
    this.$searchBar?.clearText();
    this.onSearchChange('');
  }

  /** Empties the search bar above rows that no longer depend on it, such as those of a folder that the search has found. */
  protected leaveSearch() {
    this.onCancel();
    this.searched = '';
    if (this.shown) this.shown.query = JSON.stringify(this.queryOf(this.request()));
  }

  /** Leaving an emptied field ends the search. What was searched for already loads again only if it has failed. */
  onBlur = () => {
    const isSearch = this.searchString !== this.searched && (!this.searchString || this.searchesOnBlur);
    void (isSearch ? this.reloadQuietly() : this.loadMissing());
  };

  private scrollToTop(animated = false) {
    if (this.total) this.$list?.scrollTo?.({ y: 0 }, animated);
  }
}
