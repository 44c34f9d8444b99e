import { action, observable } from 'mobx';
import { newestOnly } from '../../../services/newestOnly';

/** What a text finds, searched with every change of the text. What an older text found never replaces it. */
export class TypedSearch<Row> {
  @observable accessor searchString: string;
  @observable.ref accessor found: readonly Row[];
  /** The text that found them. The field is ahead of it: a list that followed the field would be drawn twice for each letter. */
  foundFor: string;

  private begin = newestOnly();

  constructor(
    private readonly find: (text: string) => Promise<Row[]>,
    searchString = '',
    found: readonly Row[] = [],
  ) {
    this.searchString = searchString;
    this.found = found;
    this.foundFor = searchString;
  }

  @action.bound async onChange(text: string) {
    this.searchString = text;
    const isNewest = this.begin();
    if (!text) return this.show(text, []);
    // The user has been told of a failure; the list keeps what it has.
    const found = await this.find(text).catch(() => this.found);
    if (isNewest()) this.show(text, found);
  }

  searchAgain = () => void this.onChange(this.searchString);

  @action private show(text: string, found: readonly Row[]) {
    this.foundFor = text;
    this.found = found;
  }
}
