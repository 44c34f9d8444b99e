import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';

interface SmallButtonProps {
  text: string;
  fill: string;
  color?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

const FINGER = { top: 6, bottom: 6 };

/** The answer that can be given within a row. */
export function SmallButton({ text, fill, color = '#fff', disabled, style, onPress }: SmallButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={FINGER}
      style={[styles.button, { backgroundColor: fill }, disabled && styles.disabled, style]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color }]}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 70, height: 30, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  text: { fontSize: 14 },
});
