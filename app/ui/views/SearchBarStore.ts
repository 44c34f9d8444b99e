import { action, observable } from 'mobx';
import { isUnchosen } from '../../native/textField';
import type { SearchInputHandle } from './SearchInput';

const PUNCTUATION = /[!-,./:-<>-@[\]-`{-~·—‘“”、。《》【】！（），：；？￥]/g;

/** On phones 西安 may just be written as xi'an. */
const withoutPunctuation = (text: string) => text.replace(PUNCTUATION, (sign) => (sign === "'" && isUnchosen(text) ? sign : ''));

export class SearchBarStore {
  @observable accessor value = '';
  searchBar: SearchInputHandle | null = null;

  /** What stood in the field before the word that an input method is now writing. */
  private before?: string;

  constructor(
    private readonly lengthLimit = 20,
    private readonly keepsPunctuation = false,
  ) {}

  setSearchBar = (bar: SearchInputHandle | null) => {
    this.searchBar = bar;
  };

  /** A text that is too long is refused as a whole; others lose their punctuation. */
  @action.bound onChange(text: string) {
    if (this.before !== undefined) this.value = text;
    else if (text.length <= this.lengthLimit || isUnchosen(text)) this.value = this.keepsPunctuation ? text : withoutPunctuation(text);
  }

  /** Half a word is left as it is, or the input method would lose it: 西安 is first written xi'an. */
  @action.bound onComposing(composing: boolean) {
    if (composing) {
      this.before = this.value;
      return;
    }
    const text = this.value;
    this.value = this.before!;
    this.before = undefined;
    this.onChange(text);
  }

  @action.bound onCancel() {
    this.searchBar?.inputRef?.blur();
    this.value = '';
  }
}
