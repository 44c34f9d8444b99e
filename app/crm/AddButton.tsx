import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icon } from '../ui/icons';
import { theme } from '../ui/theme';

interface AddButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The button above the records in a detail's tab, which adds a record. */
export const AddButton = ({ text, onPress, disabled, style }: AddButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={10}
    style={[styles.button, disabled && styles.disabled, style]}
    onPress={onPress}
  >
    <Icon name="jiahao" size={10} color={theme.brand_primary} />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 26,
    marginTop: 12,
    marginRight: theme.h_spacing_lg,
    paddingHorizontal: 10,
    borderRadius: 13,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.brand_primary,
  },
  disabled: { opacity: 0.4 },
  text: { fontSize: 12, color: theme.brand_primary },
});
