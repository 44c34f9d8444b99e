import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** A phone behind a shield: the number that guards the account. */
export function PhoneShield({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 150 150" fill="none">
      <Circle cx={75} cy={75} r={68} fill="#F0F3FF" />
      <Path d="M24 44v8M20 48h8M128 92v8M124 96h8" stroke="#B4C1FC" strokeWidth={3} strokeLinecap="round" />
      <Rect x={45} y={26} width={52} height={96} rx={10} fill="#677AF6" />
      <Rect x={50} y={36} width={42} height={72} rx={4} fill="#FFFFFF" />
      <Path d="M65 31h12" stroke="#C9D3FF" strokeWidth={3} strokeLinecap="round" />
      <Circle cx={71} cy={115} r={3.5} fill="#C9D3FF" />
      <Path d="M58 50h26M58 60h18" stroke="#DFE5FF" strokeWidth={5} strokeLinecap="round" />
      <Path d="M94 64l22 8v17c0 14-9 23-22 28-13-5-22-14-22-28V72z" fill="#FFC661" />
      <Path d="M84 90l7 7 13-14" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
