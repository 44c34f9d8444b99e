import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, View } from 'react-native';
import { theme } from '../../../ui/theme';

interface ItemViewProps extends Pick<TextProps, 'ellipsizeMode'> {
  title: string;
  desc?: ReactNode;
  descStyle?: StyleProp<TextStyle>;
  /** At the end of the row. */
  extra?: ReactNode;
  colon?: ':' | '：';
}

/** A label and its value. The value wraps, unless it is to end in an ellipsis. */
export const ItemView = ({ title, desc, descStyle, extra, ellipsizeMode, colon = ':' }: ItemViewProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>
      {title}
      {colon}
    </Text>
    <Text numberOfLines={ellipsizeMode && 1} ellipsizeMode={ellipsizeMode} style={[styles.desc, descStyle]}>
      {desc}
    </Text>
    {extra}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.h_spacing_md },
  title: { fontSize: 15, lineHeight: 22, color: theme.color_text_caption },
  desc: { flex: 1, fontSize: 15, lineHeight: 22, color: theme.color_text_paragraph },
});
