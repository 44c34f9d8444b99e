import { Circle, Path, Svg } from 'react-native-svg';

/** The basket of a new order, in colour while there is something in it. */
export const OrderCount = ({ size, isFilled }: { size: number; isFilled: boolean }) => (
  <Svg width={size} height={size} viewBox="0 0 44 44">
    <Circle cx={22} cy={22} r={22} fill={isFilled ? '#FFB53E' : '#8C8C8C'} />
    <Path d="M13 11h18v22l-4.5-3-4.5 3-4.5-3-4.5 3z" fill="#FFFFFF" />
    <Path d="M17.5 17.5h9M17.5 22.5h9" stroke={isFilled ? '#FFB53E' : '#8C8C8C'} strokeWidth={2.4} strokeLinecap="round" />
  </Svg>
);
