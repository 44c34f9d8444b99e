import { Circle, Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A clipboard with everything ticked. */
export function NoTask(size: PictureSize) {
  return (
    <Scene {...size}>
      <Rect x={84} y={44} width={132} height={160} rx={16} fill={tint.brand} />
      <Rect x={97} y={60} width={106} height={132} rx={8} fill={tint.paper} />
      <Path d="M124 40h10c2-18 30-18 32 0h10c5 0 8 3 8 8v12c0 5-3 8-8 8h-52c-5 0-8-3-8-8V48c0-5 3-8 8-8z" fill={tint.sun} />
      <Circle cx={150} cy={42} r={5} fill={tint.paper} />
      <Face x={150} y={98} />
      <Path
        d="M112 136l5 5 9-10M112 164l5 5 9-10"
        stroke={tint.deep}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Path d="M138 137h48M138 165h34" stroke={tint.pale} strokeWidth={8} strokeLinecap="round" />
    </Scene>
  );
}
