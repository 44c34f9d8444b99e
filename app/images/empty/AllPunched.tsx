import { Circle, Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A clock whose day is done. */
export function AllPunched(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M112 186l-14 18M188 186l14 18" stroke={tint.deep} strokeWidth={10} strokeLinecap="round" />
      <Path d="M84 84c-14-16-4-38 16-38 8 0 14 4 18 8zM216 84c14-16 4-38-16-38-8 0-14 4-18 8z" fill={tint.sun} />
      <Rect x={144} y={38} width={12} height={18} rx={5} fill={tint.deep} />
      <Circle cx={150} cy={126} r={70} fill={tint.brand} />
      <Circle cx={150} cy={126} r={55} fill={tint.paper} />
      <Path d="M150 80v8M150 164v8M104 126h8M188 126h8" stroke={tint.soft} strokeWidth={5} strokeLinecap="round" />
      <Face x={150} y={124} />
      <Circle cx={212} cy={178} r={24} fill={tint.sunDeep} stroke={tint.paper} strokeWidth={5} />
      <Path d="M201 178l8 8 14-15" stroke={tint.paper} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </Scene>
  );
}
