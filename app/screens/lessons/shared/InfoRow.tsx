import type { ReactNode } from 'react';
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
  /** The value, a text. */
  children?: ReactNode;
  /** The most lines that a long text may take; without it as many as it needs. */
  lines?: number;
  color?: string;
  /** Has room for the longest label of the page, so that all values begin at the same place. */
  labelWidth?: number;
}

export const InfoRow = ({ label, children, lines, color = theme.color_text_base, labelWidth = 110 }: InfoRowProps) => (
  <View style={styles.row}>
    <Text style={[styles.label, { width: labelWidth }]}>{label}</Text>
    <Text numberOfLines={lines} style={[styles.value, { color }]}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  section: { marginBottom: theme.v_spacing_md, padding: theme.h_spacing_lg, paddingTop: 10, backgroundColor: theme.fill_base },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 6 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: theme.color_text_base },
  row: { flexDirection: 'row', paddingVertical: 5 },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
});
