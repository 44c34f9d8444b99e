import { LinearGradient } from 'expo-linear-gradient';
import { memo, useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

const SLIDE = 1000;

interface GradientProgressBarProps {
  /** In percent of the track. */
  process: number;
  style?: StyleProp<ViewStyle>;
  styleProgress?: StyleProp<ViewStyle>;
}

/** How far something has come. The bar slides in when it is first drawn. */
export const GradientProgressBar = memo(function GradientProgressBar({ process, style, styleProgress }: GradientProgressBarProps) {
  const { width } = useWindowDimensions();
  const left = useRef(new Animated.Value(-width)).current;
  useEffect(() => {
    Animated.timing(left, { toValue: 0, duration: SLIDE, easing: Easing.ease, useNativeDriver: true }).start();
  }, [left]);
  return (
    <View role="progressbar" aria-valuenow={process} style={[styles.track, style]}>
      <Animated.View style={[styles.bar, { width: `${process}%`, transform: [{ translateX: left }] }, styleProgress]}>
        <LinearGradient colors={['#3296FA', '#61C7FD']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.colour} />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  track: { borderRadius: 3, backgroundColor: '#DCDFE6', overflow: 'hidden' },
  bar: { height: 6 },
  colour: { flex: 1, borderRadius: 3 },
});
