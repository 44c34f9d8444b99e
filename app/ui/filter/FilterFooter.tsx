import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { Button } from './Button';

const WHITE = ['#fff', '#fff'] as const;

/** The two buttons under a filter screen. */
export function FilterFooter({ onReset, onConfirm }: { onReset?: () => void; onConfirm?: () => void }) {
  return (
    <View style={styles.footer}>
      <Button title="重置" colors={WHITE} style={styles.reset} textStyle={styles.resetText} onPress={onReset} />
      <Button title="确定" onPress={onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingTop: theme.v_spacing_lg,
    paddingBottom: theme.v_spacing_lg + FooterHeight,
    backgroundColor: theme.fill_base,
  },
  reset: { borderWidth: 1, borderColor: theme.border_color_base },
  resetText: { color: theme.color_text_caption },
});
