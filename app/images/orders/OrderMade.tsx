import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** An order that has gone out. */
export const OrderMade = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 140 140" fill="none">
    <Circle cx={70} cy={72} r={62} fill="#EDF7FF" />
    <Rect x={38} y={30} width={58} height={78} rx={7} fill="#FFFFFF" stroke="#A9D8FF" strokeWidth={3} />
    <Path d="M50 48h34M50 61h26M50 74h18" stroke="#D6ECFF" strokeWidth={6} strokeLinecap="round" />
    <Circle cx={92} cy={96} r={22} fill="#17AAFF" />
    <Path d="m82 96 7 7 13-14" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M22 40v8M18 44h8M116 34v8M112 38h8" stroke="#FFC857" strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
