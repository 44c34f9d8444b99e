import { Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Puff, Scene, tint } from './Scene';

/** An open box with nothing in it. */
export function NoRecord(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M110 94h80l-8-22h-64z" fill={tint.soft} />
      <Path d="M92 118l18-24h80l18 24z" fill={tint.deep} />
      <Path d="M92 118l18-24-32-20-26 26zM208 118l-18-24 32-20 26 26z" fill={tint.soft} />
      <Rect x={92} y={118} width={116} height={86} rx={5} fill={tint.brand} />
      <Path d="M90 118h120l8 18H82z" fill={tint.pale} />
      <Face x={150} y={160} />
      <Puff />
    </Scene>
  );
}
