import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** A way up to a flag; it starts in the colour of the status bar. */
export function TaskBanner({ width, height }: { width: number; height: number }) {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 390 273" preserveAspectRatio="xMidYMid slice" fill="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop stopColor="rgb(255,202,0)" />
          <Stop offset="0.16" stopColor="#FFA800" />
          <Stop offset="1" stopColor="#FF7A1A" />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={273} fill={`url(#${id})`} />
      <Circle cx={306} cy={96} r={74} fill="#FFFFFF" fillOpacity={0.1} />
      <Circle cx={306} cy={96} r={46} fill="#FFFFFF" fillOpacity={0.12} />
      <Path d="M0 214 74 152l52 40 74-88 62 70 46-56 82 92v63H0z" fill="#FFFFFF" fillOpacity={0.14} />
      <Path d="M0 240c70-34 128-26 196-8s128 12 194-22v63H0z" fill="#FFFFFF" fillOpacity={0.16} />
      <Path d="M308 118V72" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
      <Path d="M310 72c12-7 20 6 33-1v22c-13 7-21-6-33 1z" fill="#FFF3C4" />
      <Path
        d="M246 250c-14-26 34-34 22-60s26-30 34-58"
        stroke="#FFFFFF"
        strokeOpacity={0.7}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray="5 7"
      />
    </Svg>
  );
}
