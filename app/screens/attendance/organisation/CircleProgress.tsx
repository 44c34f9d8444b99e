import { type ReactNode, useEffect, useId, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Circle, Defs, LinearGradient, Stop, Svg } from 'react-native-svg';

interface Point {
  x?: number;
  y?: number;
}

interface CircleProgressProps {
  size?: number;
  ringWidth?: number;
  /** From 0 to 1. */
  percentage?: number;
  linearGradientColor?: string[];
  start?: Point;
  end?: Point;
  startDirection?: 'right' | 'top' | 'left' | 'bottom';
  /** Below 0 the ring runs against the clock. */
  direction?: number;
  showBackCircle?: boolean;
  backCircleColor?: string;
  strokeLinecap?: 'butt' | 'round' | 'square';
  /** Fills the ring once, in `speed` milliseconds. */
  useAnimation?: boolean;
  speed?: number;
  children?: ReactNode;
}

const turns = { right: '0deg', top: '-90deg', left: '180deg', bottom: '90deg' };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A share as a ring, with its texts inside. */
export function CircleProgress({
  size = 100,
  ringWidth = 6,
  percentage = 0.8,
  linearGradientColor = ['red', 'blue'],
  start = {},
  end = {},
  startDirection = 'right',
  direction = 0,
  showBackCircle = true,
  backCircleColor = '#eee',
  strokeLinecap = 'round',
  useAnimation = true,
  speed = 1200,
  children,
}: CircleProgressProps) {
  const id = useId();
  const [progress] = useState(() => new Animated.Value(useAnimation ? 0 : 1));
  useEffect(() => {
    if (useAnimation) Animated.timing(progress, { toValue: 1, duration: speed, useNativeDriver: false }).start();
  }, [progress, useAnimation, speed]);

  const radius = size / 2 - 4;
  const circleCm = 2 * Math.PI * radius;
  const way = direction < 0 ? -1 : 1;
  const side = size + 2 * ringWidth;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: ringWidth, fill: 'none' };
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [circleCm * way, circleCm * (1 - percentage) * way] });
  const last = linearGradientColor.length - 1;
  return (
    <View style={[styles.ring, { width: side, height: side }]}>
      <Svg
        width={side}
        height={side}
        viewBox={`-1 -1 ${size + 2} ${size + 2}`}
        style={[StyleSheet.absoluteFill, { transform: [{ rotate: turns[startDirection] }] }]}
      >
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={start.x ?? 0} y1={start.y ?? 0} x2={end.x ?? size} y2={end.y ?? size}>
            {linearGradientColor.map((color, index) => (
              <Stop key={color} offset={last ? index / last : 0} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        {showBackCircle && <Circle {...ring} stroke={backCircleColor} />}
        {percentage > 0 && (
          <AnimatedCircle
            {...ring}
            stroke={`url(#${id})`}
            strokeLinecap={strokeLinecap}
            strokeDasharray={[circleCm, circleCm]}
            strokeDashoffset={offset}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
