import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';

const SIZE = 250;
/** As a share of the window's width. */
const TOP = '35%';
const TRAVEL = 2200;
const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3 },
  { top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3 },
  { bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3 },
  { bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3 },
];

/** A clear square in the darkened picture, with a moving line while scanning. */
export function ScanFrame({ isMoving, hint }: { isMoving: boolean; hint: string }) {
  const place = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const travel = (toValue: number) =>
      Animated.timing(place, { toValue, duration: TRAVEL, easing: Easing.inOut(Easing.quad), useNativeDriver: true });
    const run = Animated.loop(Animated.sequence([travel(SIZE - 2), travel(0)]));
    if (isMoving) run.start();
    return () => run.stop();
  }, [isMoving, place]);

  return (
    <View style={styles.layer}>
      <View style={styles.frame}>
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
        {isMoving && <Animated.View style={[styles.line, { transform: [{ translateY: place }] }]} />}
      </View>
      <Text style={styles.hint}>{hint}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: TOP, pointerEvents: 'none' },
  frame: { width: SIZE, height: SIZE, boxShadow: '0 0 0 1000px #00000080' },
  corner: { position: 'absolute', width: 22, height: 22, borderColor: theme.brand_primary },
  hint: { marginTop: 24, marginHorizontal: 40, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#ffffffcc' },
  line: { height: 2, marginHorizontal: 8, borderRadius: 1, backgroundColor: theme.brand_primary },
});
