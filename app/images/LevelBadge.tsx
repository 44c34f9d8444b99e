import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

/** A medal on two ribbons; its disc is the upper square of the picture. */
export function LevelBadge({ size }: { size: number }) {
  const id = useId();
  return (
    <Svg width={size} height={size * 1.2} viewBox="0 0 60 72" fill="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop stopColor="#FFD98A" />
          <Stop offset="1" stopColor="#FFB02E" />
        </LinearGradient>
      </Defs>
      <Path d="M17 46 10 70l10-4 6 6 6-20zM43 46l7 24-10-4-6 6-6-20z" fill="#FF8A5B" />
      <Circle cx={30} cy={30} r={29} fill={`url(#${id})`} />
      <Circle cx={30} cy={30} r={23} stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={1.5} fill="#FFFFFF" fillOpacity={0.22} />
    </Svg>
  );
}
