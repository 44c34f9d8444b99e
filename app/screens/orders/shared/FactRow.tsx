import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';

interface FactRowProps {
  label: string;
  /** A text, or what stands in its place. */
  children?: ReactNode;
  /** So many lines a long text may take. */
  lines?: number;
  color?: string;
}

/** One line of what a record says. */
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
