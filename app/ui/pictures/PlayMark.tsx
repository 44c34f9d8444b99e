import Svg, { Circle, Path } from 'react-native-svg';

/** Over the picture of a video. */
export const PlayMark = ({ size = 40 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={18.5} fill="#00000066" stroke="#fff" strokeWidth={2} />
    <Path d="M16 12.5v15l12-7.5z" fill="#fff" />
  </Svg>
);
