import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../ui/theme';

/** One piece in one state, under the words that say which. */
export function Sample({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.sample}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: theme.v_spacing_lg },
  title: { paddingHorizontal: theme.h_spacing_lg, paddingVertical: theme.v_spacing_sm, fontSize: 12, color: theme.color_text_caption },
});
