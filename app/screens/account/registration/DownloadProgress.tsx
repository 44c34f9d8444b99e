import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ACCOUNT_COLORS } from '../kit/AccountStyles';

/** Fades in, so that a quick download shows no flash of it. */
export function DownloadProgress({ percent }: { percent: number }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start(), [opacity]);
  return <Animated.View style={[styles.bar, { width: `${percent}%`, opacity }]} />;
}

const styles = StyleSheet.create({ bar: { height: 3, backgroundColor: ACCOUNT_COLORS[0] } });
