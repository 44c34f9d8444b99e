import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../theme';

export function EmptyView({ emptyText }: { emptyText?: string }) {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>{emptyText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  text: { color: theme.color_text_caption },
});
