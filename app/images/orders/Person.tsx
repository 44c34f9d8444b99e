import { Circle, Path, Svg } from 'react-native-svg';

/** Stands before the size of a class. */
export const Person = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="#FFB53E">
    <Circle cx={12} cy={7.5} r={5} />
    <Path d="M2.5 22c0-5.5 4.2-8.5 9.5-8.5s9.5 3 9.5 8.5z" />
  </Svg>
);
