import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';

/** For buttons that send or confirm. */
export const BLUE_GRADIENT = ['#0098ED', '#45C9FF'] as const;

interface LGButtonProps {
  children?: ReactNode;
  colors?: LinearGradientProps['colors'];
  type?: 'horizontal' | 'vertical';
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/** The large button with a colour gradient. */
export function LGButton({ children, colors = ['#FFC661', '#FEA835'], type, disabled, onPress, style }: LGButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" disabled={disabled} activeOpacity={0.5} style={[styles.button, style]} onPress={onPress}>
      <LinearGradient
        colors={colors}
        start={{ x: 0, y: 0 }}
        end={type === 'vertical' ? { x: 0, y: 1 } : { x: 1, y: 0 }}
        style={[styles.gradient, disabled && styles.disabled]}
      >
        <Text style={styles.label}>{children}</Text>
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { backgroundColor: '#ffffff', borderRadius: 20 },
  gradient: { height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  label: { color: '#fff', fontSize: 18, marginLeft: 5 },
});
