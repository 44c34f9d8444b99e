import type { FetchPage, IdOf } from './iterators';
import { ListStore } from './ListStore';

interface PlainListOptions<Row, Request> {
  /** The fields of the request that take the text which the user searches for. */
  searchedFields?: (keyof Request)[];
  toast?: string;
  pageSize?: number;
  idOf?: IdOf<Row>;
}

/** Store of a list without a filter, whose request differs only in what is searched for. */
export class PlainListStore<Row, Request extends object> extends ListStore<Row> {
  private readonly searchedFields: (keyof Request)[] = [];

  constructor(
    protected readonly fetch: FetchPage<Row, Request>,
    private readonly fixed: NoInfer<Request>,
    options: PlainListOptions<Row, Request> = {},
  ) {
    super();
    Object.assign(this, options);
  }

  protected request(): Request {
    return { ...this.fixed, ...Object.fromEntries(this.searchedFields.map((field) => [field, this.searchString])) };
  }
}
