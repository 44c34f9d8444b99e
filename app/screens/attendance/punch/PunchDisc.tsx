import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import type { PunchColor } from './SignButtonStore';

/** Gradients of the icon set, and the ring around them. */
const colors: Record<PunchColor, [light: string, deep: string, ring: string]> = {
  blue: ['#76C4FC', '#17AAFF', '#E3F4FF'],
  gray: ['#DADDE2', '#B9BEC6', '#F1F2F4'],
  green: ['#8ADB57', '#5FC329', '#E9F8E0'],
  yellow: ['#FFC857', '#F5A623', '#FFF3DC'],
};

const hours = Array.from({ length: 12 }, (_, hour) => {
  const angle = (hour * Math.PI) / 6;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)];
  const [from, to] = [62, hour % 3 ? 65 : 67];
  return `M${(85 + x * from).toFixed(1)} ${(85 + y * from).toFixed(1)}L${(85 + x * to).toFixed(1)} ${(85 + y * to).toFixed(1)}`;
}).join('');

/** The clock face behind a punch button. */
export function PunchDisc({ color }: { color: PunchColor }) {
  const id = useId();
  const [light, deep, ring] = colors[color];
  return (
    <Svg viewBox="0 0 170 170" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={light} />
          <Stop offset="1" stopColor={deep} />
        </LinearGradient>
      </Defs>
      <Circle cx={85} cy={85} r={82} fill={ring} />
      <Circle cx={85} cy={85} r={72} fill={`url(#${id})`} />
      <Path d={hours} stroke="#fff" strokeOpacity={0.7} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}
