import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** A list of duties, all of them handed over or some still open. */
export const Detection = ({ isClear, size }: { isClear: boolean; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" fill="none">
    <Circle cx={50} cy={52} r={44} fill="#FFFFFF" opacity={0.2} />
    <Rect x={24} y={20} width={48} height={62} rx={7} fill="#FFFFFF" />
    <Rect x={37} y={14} width={22} height={12} rx={4} fill={isClear ? '#BFEBA0' : '#FFE1A8'} />
    <Path d="M34 40h28M34 52h28M34 64h16" stroke={isClear ? '#D8F3C6' : '#FFECCB'} strokeWidth={5} strokeLinecap="round" />
    <Circle cx={70} cy={72} r={17} fill={isClear ? '#27B84B' : '#FD7A2F'} stroke="#FFFFFF" strokeWidth={4} />
    {isClear ? (
      <Path d="m62.5 72.5 5.5 5.5 10-11" stroke="#FFFFFF" strokeWidth={4.5} strokeLinecap="round" strokeLinejoin="round" />
    ) : (
      <Path d="M70 63v10M70 80v.5" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
    )}
  </Svg>
);
