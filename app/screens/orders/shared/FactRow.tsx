import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';

interface FactRowProps {
  label: string;
  /** The value: a text, or an element that is drawn in its place. */
  children?: ReactNode;
  /** The most lines that a long text may take. */
  lines?: number;
  color?: string;
}

/** A row of a detail: a label, and its value at the right. */
export const FactRow = ({ label, children, lines = 1, color = theme.color_text_base }: FactRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {isValidElement(children) ? (
      children
    ) : (
      <Text numberOfLines={lines} style={[styles.value, { color }]}>
        {children}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.h_spacing_lg, paddingVertical: 6 },
  label: { flexShrink: 0, maxWidth: '70%', fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
