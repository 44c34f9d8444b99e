import { Circle, Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A magnifying glass that found nothing on the page. */
export function NoOrder(size: PictureSize) {
  return (
    <Scene {...size}>
      <Rect x={70} y={50} width={112} height={150} rx={12} fill={tint.paper} stroke={tint.soft} strokeWidth={4} />
      <Path d="M88 76h46M88 96h28M88 116h20M88 168h40" stroke={tint.pale} strokeWidth={8} strokeLinecap="round" />
      <Path d="M213 165l28 29" stroke={tint.sunDeep} strokeWidth={16} strokeLinecap="round" />
      <Path d="M203 155l12 12" stroke={tint.deep} strokeWidth={10} />
      <Circle cx={172} cy={124} r={46} fill="#F4FAFF" stroke={tint.brand} strokeWidth={10} />
      <Path d="M144 108c5-10 13-15 22-17" stroke={tint.paper} strokeWidth={6} strokeLinecap="round" fill="none" />
      <Face x={172} y={124} />
    </Scene>
  );
}
