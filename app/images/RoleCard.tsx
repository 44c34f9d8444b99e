import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** What lies under a role's name: hills and a mortarboard, as on the business card. */
export function RoleCard({ width, height }: { width: number; height: number }) {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 320 160" preserveAspectRatio="xMidYMid slice" fill="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#17AAFF" />
          <Stop offset="1" stopColor="#7CCBFF" />
        </LinearGradient>
      </Defs>
      <Rect width={320} height={160} fill={`url(#${id})`} />
      <Circle cx={278} cy={26} r={58} fill="#FFFFFF" fillOpacity={0.08} />
      <Circle cx={278} cy={26} r={34} fill="#FFFFFF" fillOpacity={0.1} />
      <Path d="M0 118c50-26 100-20 152-6s106 12 168-16v64H0z" fill="#FFFFFF" fillOpacity={0.12} />
      <Path d="M0 136c62-20 118-12 170-4s100 4 150-14v42H0z" fill="#FFFFFF" fillOpacity={0.16} />
      <G x={262} y={112} opacity={0.9}>
        <Path d="M0-20 42-4 0 12-42-4z" fill="#FFFFFF" />
        <Path d="M-24 6v12c0 6 11 11 24 11s24-5 24-11V6L0 15z" fill="#FFFFFF" fillOpacity={0.75} />
        <Path d="M36-2v20" stroke="#FFC661" strokeWidth={3} strokeLinecap="round" />
        <Circle cx={36} cy={19} r={4} fill="#FFC661" />
      </G>
      <Path
        d="M196 26v9M191.500 30.500h9M22 92v7M18.500 95.500h7"
        stroke="#FFFFFF"
        strokeOpacity={0.6}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
