import { Circle, Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A chart that waits for its first figures. */
export function NoData(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M108 172l-14 32M192 172l14 32" stroke={tint.soft} strokeWidth={8} strokeLinecap="round" />
      <Rect x={60} y={46} width={180} height={132} rx={14} fill={tint.paper} stroke={tint.soft} strokeWidth={4} />
      <Path d="M80 76h140M80 106h140M80 136h140" stroke={tint.sky} strokeWidth={3} />
      <Rect x={82} y={122} width={28} height={38} rx={6} fill={tint.pale} />
      <Rect x={190} y={104} width={28} height={56} rx={6} fill={tint.soft} />
      <Rect x={119} y={82} width={62} height={78} rx={10} fill={tint.brand} />
      <Face x={150} y={114} />
      <Path d="M96 106l40-38 28-6 40 22" stroke={tint.sun} strokeWidth={4} strokeDasharray="2 9" strokeLinecap="round" fill="none" />
      <Circle cx={96} cy={106} r={5} fill={tint.sunDeep} />
      <Circle cx={204} cy={84} r={5} fill={tint.sunDeep} />
    </Scene>
  );
}
