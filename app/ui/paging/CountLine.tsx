import { StyleSheet, Text } from 'react-native';
import { theme } from '../theme';

/** How many records a list has, under its search bar. */
export const CountLine = ({ title, count }: { title: string; count: number }) => (
  <Text style={styles.line}>
    {title}
    {count}
  </Text>
);

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 13,
    color: theme.color_text_caption,
  },
});
