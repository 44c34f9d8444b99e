import Svg, { Path } from 'react-native-svg';

/** Says that a row can be dragged by this. */
export const DragMark = () => (
  <Svg width={16} height={11} viewBox="0 0 16 11">
    <Path d="M0.75 1h14.5M0.75 5.5h14.5M0.75 10h14.5" stroke="#C4C4C4" strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
);
