import { type FetchPage, ListStore } from '../../ui/paging';

/** A list of the warehouse, searched by names. */
export class GoodsListStore<Row, Filter extends object = object> extends ListStore<Row, Filter> {
  /** An item is known by its own id, and stands there once for each warehouse. */
  protected readonly idOf = (row: Row) => {
    const { id, itemId, houseId } = Object(row);
    return id ?? `${itemId} ${houseId}`;
  };

  constructor(protected readonly fetch: FetchPage<Row, any>) {
    super();
  }

  protected request(): Filter & { name: string } {
    return { ...this.params, name: this.searchString };
  }
}
