import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** The evening sky behind the profile; it starts in the colour of the status bar. */
export function MineHeader({ width, height }: { width: number; height: number }) {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 390 270" preserveAspectRatio="xMidYMid slice" fill="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop stopColor="rgb(66,73,97)" />
          <Stop offset="1" stopColor="#6A74A6" />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={270} fill={`url(#${id})`} />
      <Circle cx={330} cy={64} r={92} fill="#FFFFFF" fillOpacity={0.04} />
      <Circle cx={330} cy={64} r={56} fill="#FFFFFF" fillOpacity={0.05} />
      <Path d="M0 196c64-42 128-34 190-8s134 22 200-20v102H0z" fill="#FFFFFF" fillOpacity={0.06} />
      <Path d="M0 232c80-36 150-22 214-6s120 8 176-22v66H0z" fill="#FFFFFF" fillOpacity={0.07} />
      <Path
        d="M44 52v8M40 56h8M210 40v6M207 43h6M268 118v6M265 121h6"
        stroke="#FFFFFF"
        strokeOpacity={0.35}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
