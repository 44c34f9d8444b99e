import { Circle, Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A notice board. With `asleep` it is empty, and sleeps. */
export function Notice({ asleep, ...size }: PictureSize & { asleep?: boolean }) {
  return (
    <Scene {...size}>
      <Path d="M104 196l12-34M196 196l-12-34" stroke={tint.deep} strokeWidth={8} strokeLinecap="round" />
      <Rect x={66} y={56} width={168} height={112} rx={12} fill={tint.brand} />
      <Rect x={78} y={68} width={144} height={88} rx={6} fill={tint.soft} />
      <Rect x={104} y={76} width={92} height={70} rx={6} fill={tint.paper} />
      <Face x={150} y={106} asleep={asleep} />
      <Path d="M124 132h52" stroke={tint.pale} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={150} cy={76} r={6} fill={tint.sunDeep} />
      {!asleep && (
        <>
          <Path d="M208 128l36-20v52l-36-18z" fill={tint.sun} />
          <Path d="M196 128h14v14h-14c-4 0-7-3-7-7s3-7 7-7z" fill={tint.sunDeep} />
          <Path d="M254 116l12-8M256 134h14M254 152l12 8" stroke={tint.sun} strokeWidth={4} strokeLinecap="round" />
        </>
      )}
    </Scene>
  );
}
