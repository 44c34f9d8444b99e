import { Input } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BackButton } from '../../../navigation/BackButton';
import { theme } from '../../../ui/theme';
import type { TypedSearch } from './TypedSearch';

interface MoreResultsHeaderProps {
  search: Pick<TypedSearch<unknown>, 'searchString' | 'onChange'>;
  /** The label of what is searched. */
  prefix?: string;
  placeholder?: string;
}

export const MoreResultsHeader = observer(({ search, prefix, placeholder = '' }: MoreResultsHeaderProps) => (
  <View style={styles.header}>
    <BackButton />
    {!!prefix && (
      <Text numberOfLines={1} style={styles.prefix}>
        {prefix}
      </Text>
    )}
    <Input
      allowClear
      value={search.searchString}
      placeholder={placeholder}
      placeholderTextColor={theme.color_text_placeholder}
      returnKeyType="search"
      style={styles.input}
      onChangeText={search.onChange}
    />
  </View>
));

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  prefix: { maxWidth: 80, marginRight: theme.h_spacing_md, fontSize: theme.font_size_subhead, color: theme.brand_primary },
  input: { flex: 1, borderWidth: 0 },
});
