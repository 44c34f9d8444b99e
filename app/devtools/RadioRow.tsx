import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../ui/icons';
import { theme } from '../ui/theme';
import { ACCENT } from './style';

interface RadioRowProps {
  name: string;
  checked: boolean;
  onSelect: () => void;
  children: ReactNode;
}

/** Only a tap on the mark selects the row, because the row can hold an input. */
export function RadioRow({ name, checked, onSelect, children }: RadioRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      <TouchableOpacity accessibilityRole="radio" accessibilityLabel={name} aria-checked={checked} style={styles.mark} onPress={onSelect}>
        <Icon name={checked ? 'danxuanxuanzhong' : 'weixuanzhong'} size={20} color={checked ? ACCENT : '#ccc'} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.list_item_height,
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  content: { flex: 1 },
  mark: { padding: theme.h_spacing_lg },
});
