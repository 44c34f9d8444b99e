import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** The computer that waits for its user. */
export function ComputerLogin({ width }: { width: number }) {
  return (
    <Svg width={width} height={width * 0.86} viewBox="0 0 110 95" fill="none">
      <Rect x={3} y={4} width={104} height={68} rx={8} fill="#677AF6" />
      <Rect x={9} y={10} width={92} height={52} rx={4} fill="#F0F3FF" />
      <Circle cx={55} cy={28} r={8.5} fill="#9DADFA" />
      <Path d="M38 54c1-10 8-15 17-15s16 5 17 15z" fill="#9DADFA" />
      <Path d="M47 72h16l3 14H44z" fill="#9DADFA" />
      <Path d="M33 88h44" stroke="#677AF6" strokeWidth={6} strokeLinecap="round" />
      <Circle cx={94} cy={68} r={13} fill="#FFFFFF" />
      <Circle cx={94} cy={68} r={10.5} fill="#FFC661" />
      <Path d="M89.5 68.5l3 3 6-6.5" stroke="#FFFFFF" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
