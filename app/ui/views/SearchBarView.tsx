import { observer } from 'mobx-react';
import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { OlderIcon } from '../olderIcons';
import { searchedText } from '../texts/searchedText';
import { SearchBarStore } from './SearchBarStore';
import { SearchInput, type SearchInputProps } from './SearchInput';

export interface SearchBarViewProps extends Omit<SearchInputProps, 'ref' | 'icon' | 'value' | 'onComposing'> {
  /** Longer texts are refused. It is read once. */
  inputLengthLimit?: number;
  /** For searches among names, many of which have dots, brackets or 《》. It is read once. */
  keepsPunctuation?: boolean;
  /** For searches in what people write, where a number can have dashes. */
  asTyped?: boolean;
  searchIcon?: ReactNode;
}

/**
 * The search field of a list, which keeps its own text. `onChange` gets what was typed, `onSubmit` what the field shows. Both are cleaned
 * for the search.
 */
@observer
export class SearchBarView extends Component<SearchBarViewProps> {
  store = new SearchBarStore(this.props.inputLengthLimit, this.props.keepsPunctuation);

  private clean = (text: string) => (this.props.asTyped ? text.trim() : searchedText(text));

  get text() {
    return this.clean(this.store.value);
  }

  clearText = () => this.store.onChange('');
  setText = (text: string) => this.store.onChange(text);

  private onChange = (text: string) => {
    this.store.onChange(text);
    this.props.onChange?.(this.clean(text));
  };

  private onSubmit = (text: string) => this.props.onSubmit?.(this.clean(text));

  private onCancel = (text: string) => {
    this.store.onCancel();
    this.props.onCancel?.(text);
  };

  render() {
    const { inputLengthLimit: _, keepsPunctuation: __, asTyped: ___, searchIcon, style, wrapperStyle, ...rest } = this.props;
    return (
      <SearchInput
        {...rest}
        ref={this.store.setSearchBar}
        icon={searchIcon ?? <OlderIcon name="search" size={12} color={GREY} style={styles.icon} />}
        style={[styles.input, style]}
        wrapperStyle={[styles.wrapper, wrapperStyle]}
        value={this.store.value}
        onChange={this.onChange}
        onComposing={this.store.onComposing}
        onSubmit={this.onSubmit}
        onCancel={this.onCancel}
      />
    );
  }
}

const GREY = '#90949F';

const styles = StyleSheet.create({
  input: { backgroundColor: '#F5F6F8', height: 33, borderRadius: 20, color: GREY, borderWidth: 0 },
  wrapper: { backgroundColor: '#fff' },
  icon: { marginTop: 2, marginLeft: 5 },
});
