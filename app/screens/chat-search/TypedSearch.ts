import { action, observable } from 'mobx';
import { newestOnly } from '../../services/newestOnly';

/** What a text finds, searched with every change of the text. What an older text found never replaces it. */
export class TypedSearch<Row> {
  @observable accessor searchString: string;
  @observable.ref accessor found: readonly Row[];

  private begin = newestOnly();

  constructor(
    private readonly find: (text: string) => Promise<Row[]>,
    searchString = '',
    found: readonly Row[] = [],
  ) {
    this.searchString = searchString;
    this.found = found;
  }

  @action.bound async onChange(text: string) {
    this.searchString = text;
    const isNewest = this.begin();
    if (!text) return this.show([]);
    // The user has been told of a failure; the list keeps what it has.
    const found = await this.find(text).catch(() => this.found);
    if (isNewest()) this.show(found);
  }

  searchAgain = () => void this.onChange(this.searchString);

  @action private show(found: readonly Row[]) {
    this.found = found;
  }
}
