import { useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';

/** As `LazyRequest` or a `RecordStore` tells whether it has loaded. */
type Outcome = boolean | { isRead: boolean };

export type LoadOffer = () => Promise<Outcome | Outcome[]>;

/** Loads what a filter or picker offers. When some of it did not load, it says so and offers to load it again. */
export function Offer({ load }: { load: LoadOffer }) {
  const [isMissing, setMissing] = useState(false);
  const start = async () => {
    setMissing(false);
    const outcomes = [await load()].flat();
    setMissing(!outcomes.every((outcome) => (typeof outcome === 'object' ? outcome.isRead : outcome)));
  };
  useEffect(() => {
    void start();
    // Once, when the page opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  if (!isMissing) return null;
  return (
    <View style={styles.line}>
      <Text style={styles.text}>部分选项没有加载出来</Text>
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={start}>
        <Text style={styles.again}>重新加载</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', padding: theme.h_spacing_lg, backgroundColor: theme.fill_body },
  text: { fontSize: 14, color: theme.color_text_caption },
  again: { fontSize: 14, color: theme.brand_primary },
});
