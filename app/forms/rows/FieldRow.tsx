import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../ui/theme';

interface FieldRowProps {
  children: ReactNode;
  error?: string[];
  last?: boolean;
  /** Label and input stand in one row. */
  isInput?: boolean;
}

export function FieldRow({ children, error, last, isInput }: FieldRowProps) {
  return (
    <View style={[styles.field, !last && styles.line]}>
      <View style={isInput && styles.row}>{children}</View>
      {error && <Text style={styles.error}>{error.join('\n')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginLeft: theme.h_spacing_lg },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  error: {
    paddingRight: theme.h_spacing_lg,
    paddingBottom: theme.v_spacing_sm,
    color: theme.brand_error,
    fontSize: theme.font_size_caption_sm,
  },
});
