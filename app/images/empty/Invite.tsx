import { Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A letter box of invitations that nobody has written yet. */
export function Invite(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M68 112l82-62 82 62v80c0 8-4 12-12 12H80c-8 0-12-4-12-12z" fill={tint.deep} />
      <Rect x={90} y={72} width={120} height={110} rx={10} fill={tint.paper} />
      <Face x={150} y={104} />
      <Path d="M68 114l82 54 82-54v78c0 8-4 12-12 12H80c-8 0-12-4-12-12z" fill={tint.brand} />
      <Path d="M72 202l64-48M228 202l-64-48" stroke={tint.soft} strokeWidth={4} strokeLinecap="round" />
      <Path d="M68 114l82 54 82-54" stroke={tint.soft} strokeWidth={4} strokeLinejoin="round" fill="none" />
      <Path d="M230 84l42-18-18 42-8-15z" fill={tint.sun} />
      <Path d="M246 93l26-27-18 42z" fill={tint.sunDeep} />
      <Path d="M222 52c-12 6-12 20 2 26" stroke={tint.sun} strokeWidth={4} strokeDasharray="1 8" strokeLinecap="round" fill="none" />
    </Scene>
  );
}
