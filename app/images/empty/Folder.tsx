import { Path } from 'react-native-svg';
import { Face, type PictureSize, Puff, Scene, tint } from './Scene';

/** An empty folder. */
export function Folder(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M70 76c0-8 5-14 14-14h40c6 0 9 2 12 7l7 11h73c9 0 14 5 14 14v90H70z" fill={tint.deep} />
      <Path d="M82 96h136v20H82z" fill={tint.ink} opacity={0.25} />
      <Path d="M58 124c-2-9 3-14 12-14h160c9 0 14 5 12 14l-11 66c-1 9-7 14-15 14H84c-8 0-14-5-15-14z" fill={tint.brand} />
      <Path d="M70 122h160" stroke={tint.soft} strokeWidth={5} strokeLinecap="round" />
      <Face x={150} y={156} />
      <Puff />
    </Scene>
  );
}
