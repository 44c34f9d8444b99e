import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** The band on top of the card with which parents enter themselves. */
export function QrcodeHeader({ width, height }: { width: number; height: number }) {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox={`0 0 288 ${(288 * height) / width}`} fill="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
          <Stop stopColor="#17AAFF" />
          <Stop offset="1" stopColor="#45C9FF" />
        </LinearGradient>
      </Defs>
      <Rect width={288} height={80} fill={`url(#${id})`} />
      <Circle cx={262} cy={4} r={34} fill="#FFFFFF" fillOpacity={0.12} />
      <Circle cx={262} cy={4} r={20} fill="#FFFFFF" fillOpacity={0.14} />
      <Path d="M0 34c46-14 92-10 138-2s96 6 150-10v60H0z" fill="#FFFFFF" fillOpacity={0.16} />
      <Path d="M28 12v8M24 16h8M58 8v5M55.5 10.5h5" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
