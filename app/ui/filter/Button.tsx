import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity, useWindowDimensions, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { BLUE_GRADIENT } from '../views/LGButton';

const SIZES: Record<string, { width: number; height: number }> = {
  full: { width: 0.85, height: 40 },
  large: { width: 0.35, height: 36 },
  medium: { width: 0.2, height: 28 },
};

/** Makes low buttons easier to hit. */
const FINGER = { top: 8, bottom: 8 };

interface ButtonProps {
  title?: string;
  size?: 'full' | 'large' | 'medium' | 'small';
  colors?: readonly [string, string, ...string[]];
  linearStart?: LinearGradientPoint;
  linearEnd?: LinearGradientPoint;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The gradient button of filters and forms, as wide as its size says. */
export function Button({
  title,
  size = 'large',
  colors = BLUE_GRADIENT,
  linearStart = { x: 0, y: 0 },
  linearEnd = { x: 1, y: 0 },
  onPress,
  disabled,
  style,
  wrapperStyle,
  textStyle,
}: ButtonProps) {
  const window = useWindowDimensions();
  const { width, height } = SIZES[size] ?? SIZES.large;
  const box = { width: width * window.width, height, borderRadius: height / 2, opacity: disabled ? 0.5 : 1 };
  return (
    <TouchableOpacity accessibilityRole="button" disabled={disabled || !onPress} hitSlop={FINGER} onPress={onPress} style={wrapperStyle}>
      <LinearGradient colors={colors} start={linearStart} end={linearEnd} style={[styles.box, box, style]}>
        <Text style={[styles.text, textStyle]}>{title}</Text>
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, color: theme.color_text_base_inverse },
});
