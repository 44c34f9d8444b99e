import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldError } from '../../ui/rows/FieldParts';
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
      <FieldError messages={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginLeft: theme.h_spacing_lg },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
