import { action, observable } from 'mobx';
import { newestOnly } from '../../../services/utils/newestOnly';

/** For what is searched on the phone itself, where a long history takes a while: until one search has ended, only the newest text waits. */
export function oneByOne<Row>(find: (text: string) => Promise<Row[]>) {
  const begin = newestOnly();
  let last: Promise<unknown> = Promise.resolve();
  return async (text: string) => {
    const isNewest = begin();
    await last;
    if (!isNewest()) return [];
    const found = find(text);
    last = found.catch(() => {});
    return found;
  };
}

/** Searches again with every change of the text. A late result for an older text is dropped. */
export class TypedSearch<Row> {
  @observable accessor searchString: string;
  @observable.ref accessor found: readonly Row[];
  /**
   * The text that the results belong to. Rows use it instead of the field's text: otherwise the list would be drawn twice for each letter,
   * and a row tapped while the next letter is searched for would open what that one finds.
   */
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
    // The user has been told of the failure. The old results stay.
    const found = await this.find(text).catch(() => undefined);
    if (found && isNewest()) this.show(text, found);
  }

  searchAgain = () => void this.onChange(this.searchString);

  @action private show(text: string, found: readonly Row[]) {
    this.foundFor = text;
    this.found = found;
  }
}
