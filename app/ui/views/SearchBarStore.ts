import { action, observable } from 'mobx';
import { isUnchosen } from '../../native/textField';
import type { SearchInputHandle } from './SearchInput';

const PUNCTUATION = /[!-,./:-<>-@[\]-`{-~·—‘“”、。《》【】！（），：；？￥]/g;

/** Removes punctuation. The apostrophe stays while a phone's keyboard is still writing pinyin, as in xi'an for 西安. */
const withoutPunctuation = (text: string) => text.replace(PUNCTUATION, (sign) => (sign === "'" && isUnchosen(text) ? sign : ''));

export class SearchBarStore {
  @observable accessor value = '';
  searchBar: SearchInputHandle | null = null;

  /** The text before the word that is being composed. */
  private before?: string;

  constructor(
    private readonly lengthLimit = 20,
    private readonly keepsPunctuation = false,
  ) {}

  setSearchBar = (bar: SearchInputHandle | null) => {
    this.searchBar = bar;
  };

  /** Ignores a text that is too long, and removes punctuation from others. */
  @action.bound onChange(text: string) {
    if (this.before !== undefined) this.value = text;
    else if (text.length <= this.lengthLimit || isUnchosen(text)) this.value = this.keepsPunctuation ? text : withoutPunctuation(text);
  }

  /** While a word is being composed the text stays as it is, or the keyboard would lose the word. */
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
