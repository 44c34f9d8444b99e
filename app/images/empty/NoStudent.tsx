import { Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A school bag without its student. */
export function NoStudent(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M128 60c0-26 44-26 44 0" stroke={tint.deep} strokeWidth={8} fill="none" strokeLinecap="round" />
      <Path d="M104 96h-12c-8 0-12 6-12 14v54c0 8 4 12 12 12h12zM196 96h12c8 0 12 6 12 14v54c0 8-4 12-12 12h-12z" fill={tint.deep} />
      <Path d="M98 104c0-30 22-50 52-50s52 20 52 50v82c0 10-6 16-16 16h-72c-10 0-16-6-16-16z" fill={tint.brand} />
      <Path d="M98 104c0-30 22-50 52-50s52 20 52 50z" fill={tint.soft} />
      <Face x={150} y={122} />
      <Rect x={114} y={146} width={72} height={44} rx={10} fill={tint.pale} />
      <Path d="M114 160h72" stroke={tint.brand} strokeWidth={4} />
      <Rect x={144} y={154} width={12} height={16} rx={4} fill={tint.sunDeep} />
      <Path d="M232 198l6-74 14 1-6 74-8 9z" fill={tint.sun} />
      <Path d="M232 198l14 1-8 9z" fill={tint.ink} />
      <Path d="M238 124l1-10c1-6 13-5 13 1l0 10z" fill={tint.blush} />
    </Scene>
  );
}
