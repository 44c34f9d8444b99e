import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { theme } from '../theme';

/** How much of a file or a page has come. Fades in, so that a quick one shows no flash of it. */
export function ProgressLine({ percent, color = theme.brand_primary }: { percent: number; color?: string }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start(), [opacity]);
  return (
    <Animated.View
      role="progressbar"
      aria-valuenow={percent}
      style={[styles.bar, { width: `${percent}%`, opacity, backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({ bar: { height: 3 } });
