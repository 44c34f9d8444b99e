import { StyleSheet, Text } from 'react-native';
import { theme } from '../../../../ui/theme';

/** Above the rows that belong together. */
export const GroupTitle = ({ text }: { text: string }) => <Text style={styles.title}>{text}</Text>;

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 14,
    color: '#9B9B9B',
  },
});
