import { ListStore, type FetchPage } from '../../ui/paging';

/** A list of the warehouse, searched by names. */
export class GoodsListStore<Row, Filter extends object = object> extends ListStore<Row, Filter> {
  constructor(protected readonly fetch: FetchPage<Row, any>) {
    super();
  }

  protected request() {
    return { ...this.params, name: this.searchString };
  }
}
