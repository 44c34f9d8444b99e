import { Path, Svg } from 'react-native-svg';

/** A trophy, faint on the coloured card of a student. */
export const StudentCup = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" fill="none">
    <Path d="M28 14h44v24c0 15-9 25-22 25s-22-10-22-25z" fill="#FFFFFF" fillOpacity={0.35} />
    <Path
      d="M28 22H14c0 16 6 26 18 28M72 22h14c0 16-6 26-18 28"
      stroke="#FFFFFF"
      strokeOpacity={0.3}
      strokeWidth={6}
      strokeLinecap="round"
    />
    <Path d="M45 62h10v14H45zM32 76h36v10H32z" fill="#FFFFFF" fillOpacity={0.25} />
    <Path d="m50 22 4.5 9 10 1.5-7.2 7 1.7 10-9-4.7-9 4.7 1.7-10-7.2-7 10-1.5z" fill="#FFC661" fillOpacity={0.8} />
  </Svg>
);
