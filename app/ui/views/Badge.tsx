import type { ElementType } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

const COLORS = { primary: '#2089dc', success: '#52c41a', error: '#ff190c', warning: '#faad14' };

interface BadgeProps extends ViewProps {
  /** Shown as it is; without a value the badge is a dot. */
  value?: string | number;
  status?: keyof typeof COLORS;
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: (event: GestureResponderEvent) => void;
  Component?: ElementType;
}

export function Badge({
  value = '',
  status = 'primary',
  containerStyle,
  badgeStyle,
  textStyle,
  onPress,
  Component = onPress ? TouchableOpacity : View,
  ...rest
}: BadgeProps) {
  const isDot = value === '';
  return (
    <View style={[styles.container, containerStyle]}>
      <Component {...rest} onPress={onPress} style={[styles.badge, { backgroundColor: COLORS[status] }, isDot && styles.dot, badgeStyle]}>
        {!isDot && <Text style={[styles.text, textStyle]}>{value}</Text>}
      </Component>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  badge: {
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#fff',
  },
  dot: { minWidth: 8, width: 8, height: 8, borderRadius: 4 },
  text: { fontSize: 12, lineHeight: 16, color: 'white', paddingHorizontal: 4 },
});
