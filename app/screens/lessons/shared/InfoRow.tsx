import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';

/** A block of rows on white, under its title. */
export const InfoSection = ({ title, side, children }: { title?: string; side?: ReactNode; children?: ReactNode }) => (
  <View style={styles.section}>
    {!!title && (
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        {side}
      </View>
    )}
    {children}
  </View>
);

interface InfoRowProps {
  label: string;
  /** The value: a text, or an element that is drawn in its place. */
  children?: ReactNode;
  /** The most lines that a long text may take; without it as many as it needs. */
  lines?: number;
  color?: string;
}

export const InfoRow = ({ label, children, lines, color = theme.color_text_base }: InfoRowProps) => (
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
  section: { marginBottom: theme.v_spacing_md, padding: theme.h_spacing_lg, paddingTop: 10, backgroundColor: theme.fill_base },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 6 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: theme.color_text_base },
  row: { flexDirection: 'row', gap: 10, paddingVertical: 5 },
  label: { minWidth: 84, fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
});
