import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';

interface RangeRowProps {
  title?: string;
  start: ReactNode;
  end: ReactNode;
  /** No divider under it. */
  last?: boolean;
  style?: StyleProp<ViewStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
}

/** A title over two boxes, from and to. */
export function RangeRow({ title, start, end, last, style, leftStyle, rightStyle }: RangeRowProps) {
  return (
    <View style={[styles.row, last && styles.last]}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={[styles.boxes, style]}>
        <View style={[styles.box, leftStyle]}>{start}</View>
        <View style={styles.dash} />
        <View style={[styles.box, rightStyle]}>{end}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  last: { borderBottomWidth: 0 },
  title: { marginBottom: theme.v_spacing_lg, fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
  boxes: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: { width: '43.5%', height: 34, borderRadius: 17, justifyContent: 'center', backgroundColor: '#f2f2f2', overflow: 'hidden' },
  dash: { width: 12, height: 1, backgroundColor: theme.color_text_placeholder },
});
