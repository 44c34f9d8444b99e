import { Circle, Path, Svg } from 'react-native-svg';

/** Somebody who is about to join. */
export const AddMember = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 40 40" fill="none">
    <Circle cx={20} cy={20} r={20} fill="#E8F6FF" />
    <Circle cx={17.5} cy={15.5} r={5} fill="#17AAFF" />
    <Path d="M8.5 29c.6-5.4 4.3-8 9-8 2.3 0 4.3.6 5.9 1.800" stroke="#17AAFF" strokeWidth={3} strokeLinecap="round" />
    <Path d="M28 23v8M24 27h8" stroke="#17AAFF" strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
