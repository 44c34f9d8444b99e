import { Input } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../ui/theme';
import { BackButton } from './BackButton';

interface MoreResultsHeaderProps {
  searchString: string;
  onChange: (text: string) => void;
  /** Where is searched. */
  prefix?: string;
  placeholder?: string;
}

export const MoreResultsHeader = ({ searchString, onChange, prefix, placeholder = '' }: MoreResultsHeaderProps) => (
  <View style={styles.header}>
    <BackButton />
    {!!prefix && (
      <Text numberOfLines={1} style={styles.prefix}>
        {prefix}
      </Text>
    )}
    <Input
      allowClear
      value={searchString}
      placeholder={placeholder}
      placeholderTextColor={theme.color_text_placeholder}
      returnKeyType="search"
      style={styles.input}
      onChangeText={onChange}
    />
  </View>
);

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
