import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** Hills with a mortarboard, between the name and the code of the business card. */
export function CardBanner({ width, height }: { width: number; height: number }) {
  const id = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 354 109" preserveAspectRatio="xMidYMid slice" fill="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor="#677AF6" />
          <Stop offset="1" stopColor="#9CB4FF" />
        </LinearGradient>
      </Defs>
      <Rect width={354} height={109} fill={`url(#${id})`} />
      <Circle cx={302} cy={22} r={52} fill="#FFFFFF" fillOpacity={0.08} />
      <Circle cx={302} cy={22} r={30} fill="#FFFFFF" fillOpacity={0.1} />
      <Path d="M0 82c56-28 112-22 168-6s116 12 186-18v51H0z" fill="#FFFFFF" fillOpacity={0.12} />
      <Path d="M0 96c70-22 130-14 188-4s112 4 166-16v33H0z" fill="#FFFFFF" fillOpacity={0.16} />
      <G x={177} y={46}>
        <Path d="M0-22 46-4 0 14-46-4z" fill="#FFFFFF" />
        <Path d="M-26 6v14c0 6 12 12 26 12s26-6 26-12V6L0 17z" fill="#FFFFFF" fillOpacity={0.75} />
        <Path d="M40-2v22" stroke="#FFC661" strokeWidth={3} strokeLinecap="round" />
        <Circle cx={40} cy={22} r={4} fill="#FFC661" />
      </G>
      <Path
        d="M48 34v10M43 39h10M90 20v6M87 23h6M258 62v8M254 66h8"
        stroke="#FFFFFF"
        strokeOpacity={0.6}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
