import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

/** Behind the name of a colleague. */
export const StaffBanner = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox="0 0 375 225" preserveAspectRatio="none" fill="none">
    <Defs>
      <LinearGradient id="staff-banner" x1="0" y1="0" x2="375" y2="225" gradientUnits="userSpaceOnUse">
        <Stop offset="0" stopColor="#1C6FE8" />
        <Stop offset="1" stopColor="#3FC1FF" />
      </LinearGradient>
    </Defs>
    <Path d="M0 0h375v225H0z" fill="url(#staff-banner)" />
    <Circle cx={330} cy={40} r={95} fill="#FFFFFF" opacity={0.08} />
    <Circle cx={330} cy={40} r={55} fill="#FFFFFF" opacity={0.08} />
    <Path d="M0 176c70-36 130-32 196-8s122 22 179-14v71H0z" fill="#FFFFFF" opacity={0.1} />
  </Svg>
);
