import { action, comparer, computed, observable } from 'mobx';
import { createAsyncIterator, createAsyncIteratorByOffset, DEFAULT_SIZE, type FetchPage } from './iterators';
import { PagedListStore, type PagedList } from './PagedListStore';

/** 0 is a choice; an empty list, text or record is none. */
const isChosen = (value: unknown) =>
  value instanceof Date || (typeof value === 'object' ? Object.keys(value ?? {}).length > 0 : !!value || value === 0);

/** The fields of a filter that say something, for a request. */
export const onlyChosen = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => isChosen(value))) as Partial<Fields>;

/**
 * Store of a `ListPage`: a subclass names its endpoint and builds the request from `searchString` and the filter, which
 * is `params`. Typed text is kept and sent by the next load, whatever starts it.
 */
export abstract class ListStore<Row, Filter extends object = Record<string, any>> extends PagedListStore<Row, Filter> {
  protected abstract readonly fetch: FetchPage<Row, any>;
  protected readonly pageSize: number = DEFAULT_SIZE;
  /** Text that was typed is searched for as soon as the field is left. */
  protected readonly searchesOnBlur: boolean = false;
  private $list: PagedList | null = null;
  private isSubmitted = false;

  @observable accessor searchString = '';

  /** What is asked for, built anew for every first page. */
  protected abstract request(): object;

  createIterator() {
    const iterate = this.byOffset ? createAsyncIteratorByOffset : createAsyncIterator;
    this.$iterator = iterate(this.fetch, this.request(), this.pageSize);
  }

  /** Turns the header's `FilterButton` blue. */
  @computed get hasFilters() {
    return Object.values(this.params).some(isChosen);
  }

  onListRef = (list: PagedList | null) => {
    this.$list = list;
  };

  /** Loads anew, and shows the list from its top. */
  reload = async (arg?: unknown) => {
    await this.initIterator(arg);
    this.scrollToTop();
  };

  /** The same for whoever is busy with something else: a toast would take the tap that is under way. */
  reloadQuietly = async () => {
    await this.onRefresh();
    this.scrollToTop();
  };

  /** The same filter again loads nothing, unless its rows are still missing. */
  @action.bound setFilter(filter: Filter) {
    if (comparer.structural(filter, this.params) && !this.isOutdated) return;
    this.params = filter;
    void this.initIterator().then(() => this.scrollToTop(true));
  }

  @action.bound onSearchChange(text: string) {
    this.searchString = this.$searchBar?.text ?? text;
    this.isSubmitted = false;
  }

  @action.bound onSubmit(text: string) {
    this.searchString = text;
    this.isSubmitted = true;
    void this.reload();
  }

  /** Only empties: the field is left with it. */
  @action.bound onCancel() {
    this.$searchBar?.clearText();
    this.onSearchChange('');
  }

  /** Leaving the field empty ends the search. A submit leaves it too, and has loaded already. */
  onBlur = () => {
    if ((!this.searchString || this.searchesOnBlur) && !this.isSubmitted) void this.reloadQuietly();
    this.isSubmitted = false;
  };

  private scrollToTop(animated = false) {
    if (this.total) this.$list?.scrollTo?.({ y: 0 }, animated);
  }
}
