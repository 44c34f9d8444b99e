import { LinearGradient } from 'expo-linear-gradient';
import { Circle, Path, Svg } from 'react-native-svg';

/** Behind the name of a colleague. */
export const StaffBanner = ({ width, height }: { width: number; height: number }) => (
  <LinearGradient colors={['#1C6FE8', '#3FC1FF']} end={{ x: 1, y: 1 }} style={{ width, height }}>
    <Svg width={width} height={height} viewBox="0 0 375 225" preserveAspectRatio="none" fill="none">
      <Circle cx={330} cy={40} r={95} fill="#FFFFFF" opacity={0.08} />
      <Circle cx={330} cy={40} r={55} fill="#FFFFFF" opacity={0.08} />
      <Path d="M0 176c70-36 130-32 196-8s122 22 179-14v71H0z" fill="#FFFFFF" opacity={0.1} />
    </Svg>
  </LinearGradient>
);
