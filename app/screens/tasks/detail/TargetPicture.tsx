import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

const looks = {
  reached: { ring: '#9CC8FF', card: '#E7F1FF', line: '#8DB8F5', mark: '#2C6CFE' },
  open: { ring: '#FFD7A0', card: '#FFF3E2', line: '#FFC27A', mark: '#FF781B' },
};

/** A large ring, and a sheet on it with a tick or a way to go. */
export function TargetPicture({ isReached, size }: { isReached: boolean; size: number }) {
  const { ring, card, line, mark } = isReached ? looks.reached : looks.open;
  return (
    <Svg width={size} height={size * 0.66} viewBox="0 0 360 238" fill="none">
      <Circle cx={122} cy={119} r={108} stroke={ring} strokeOpacity={0.35} strokeWidth={20} />
      <Circle cx={122} cy={119} r={78} fill="#FFFFFF" fillOpacity={0.12} />
      <G transform="rotate(8 270 124)">
        <Rect x={214} y={52} width={112} height={144} rx={12} fill={card} />
        <Rect x={246} y={42} width={48} height={20} rx={8} fill={line} />
        <Path d="M234 92h72M234 114h72M234 136h44" stroke={line} strokeWidth={7} strokeLinecap="round" />
        <Circle cx={292} cy={164} r={22} fill={mark} />
        <Path
          d={isReached ? 'm282 165 7 7 13-15' : 'M292 153v12l8 6'}
          stroke="#FFFFFF"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
