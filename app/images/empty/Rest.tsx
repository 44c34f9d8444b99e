import { Ellipse, Path } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A cup of tea on a free day. */
export function Rest(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M246 84a27 27 0 1 1-31-33 22 22 0 0 0 31 33z" fill={tint.sun} />
      <Path
        d="M118 90c-10-12 10-18 0-32M146 84c-10-14 10-20 0-36M174 90c-10-12 10-18 0-32"
        stroke={tint.soft}
        strokeWidth={6}
        strokeLinecap="round"
        fill="none"
      />
      <Ellipse cx={146} cy={198} rx={84} ry={9} fill={tint.soft} />
      <Path d="M200 122h14c32 0 28 48-16 46" stroke={tint.deep} strokeWidth={11} fill="none" strokeLinecap="round" />
      <Path d="M86 106h120v44c0 30-20 48-44 48h-32c-24 0-44-18-44-48z" fill={tint.brand} />
      <Ellipse cx={146} cy={106} rx={60} ry={10} fill={tint.pale} />
      <Ellipse cx={146} cy={107} rx={50} ry={6.5} fill={tint.sunDeep} />
      <Face x={146} y={148} asleep />
    </Scene>
  );
}
