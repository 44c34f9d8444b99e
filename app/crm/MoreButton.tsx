import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Icon } from '../ui/icons';
import { theme } from '../ui/theme';

/** The button below the newest records in a detail's tab, which opens the list of all. */
export const MoreButton = ({ text = '全部记录', onPress }: { text?: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
    <Icon name="youjiantou" size={12} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  text: { fontSize: 13, color: theme.color_text_caption },
});
