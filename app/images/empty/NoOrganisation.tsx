import { Circle, Path, Rect } from 'react-native-svg';
import { Face, type PictureSize, Scene, tint } from './Scene';

/** A school house that nobody has moved into yet, with its keys beside it. */
export function NoOrganisation(size: PictureSize) {
  return (
    <Scene {...size}>
      <Path d="M150 26v30" stroke={tint.ink} strokeWidth={4} strokeLinecap="round" />
      <Path d="M152 28c12-6 18 6 32 0v16c-14 6-20-6-32 0z" fill={tint.sun} />
      <Path d="M70 128h160v66c0 5-3 8-8 8H78c-5 0-8-3-8-8z" fill={tint.soft} />
      <Path d="M62 120h176c5 0 7 3 7 6s-2 6-7 6H62c-5 0-7-3-7-6s2-6 7-6z" fill={tint.deep} />
      <Path d="M106 96l44-38 44 38v106h-88z" fill={tint.brand} />
      <Path
        d="M98 100l48-42c3-2 5-2 8 0l48 42"
        stroke={tint.deep}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Face x={150} y={116} />
      <Path d="M134 202v-34c0-20 32-20 32 0v34z" fill={tint.pale} />
      <Circle cx={160} cy={182} r={2.6} fill={tint.ink} />
      {[80, 204].map((x) => (
        <Rect key={x} x={x} y={146} width={16} height={22} rx={4} fill={tint.paper} />
      ))}
      <Circle cx={252} cy={172} r={8} stroke={tint.sunDeep} strokeWidth={5} fill="none" />
      <Path d="M252 180v22M252 194h8M252 201h6" stroke={tint.sunDeep} strokeWidth={5} strokeLinecap="round" />
    </Scene>
  );
}
