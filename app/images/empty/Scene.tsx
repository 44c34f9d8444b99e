import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';

export interface PictureSize {
  width: number;
  height: number;
}

/** One palette for the whole family: blues for things, one warm touch in each picture. */
export const tint = {
  sky: '#EDF7FF',
  pale: '#D6ECFF',
  soft: '#A9D8FF',
  brand: '#4DB8FF',
  deep: '#1E96EA',
  ink: '#2B5F8C',
  paper: '#FFFFFF',
  sun: '#FFC857',
  sunDeep: '#F7AE2B',
  blush: '#FFB3A7',
};

/** Where every picture of an empty list stands: a soft hill, the ground and a few sparks. */
export function Scene({ width, height, children }: PictureSize & { children: ReactNode }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 300 236">
      <Path
        fill={tint.sky}
        d="M28 150c-14-38 10-74 46-80 22-4 30-34 66-42 44-10 72 14 92 34 16 16 44 20 50 54 6 36-16 74-56 82-52 10-176 12-198-48z"
      />
      <Ellipse cx={150} cy={204} rx={104} ry={9} fill={tint.pale} />
      <Path d="M48 58v12M42 64h12" stroke={tint.soft} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M256 44v10M251 49h10" stroke={tint.sun} strokeWidth={3.5} strokeLinecap="round" />
      <Circle cx={30} cy={112} r={4} fill={tint.pale} />
      <Circle cx={272} cy={96} r={4.5} fill={tint.soft} />
      {children}
    </Svg>
  );
}

/** The same small face on every one of them. */
export function Face({ x, y, asleep }: { x: number; y: number; asleep?: boolean }) {
  return (
    <G x={x} y={y}>
      {asleep ? (
        <Path d="M-19 0c2 4 8 4 10 0M9 0c2 4 8 4 10 0" stroke={tint.ink} strokeWidth={3.2} strokeLinecap="round" fill="none" />
      ) : (
        <>
          <Circle cx={-14} r={4} fill={tint.ink} />
          <Circle cx={14} r={4} fill={tint.ink} />
        </>
      )}
      <Path d="M-6 7c2 5 10 5 12 0" stroke={tint.ink} strokeWidth={3.2} strokeLinecap="round" fill="none" />
      <Ellipse cx={-22} cy={9} rx={5} ry={3.2} fill={tint.blush} />
      <Ellipse cx={22} cy={9} rx={5} ry={3.2} fill={tint.blush} />
    </G>
  );
}

/** All that comes out of an empty box. */
export const Puff = () => (
  <Path
    d="M150 84c-4-16 16-18 14-32-2-11-16-12-18-1"
    stroke={tint.sunDeep}
    strokeWidth={4}
    strokeDasharray="1 8"
    strokeLinecap="round"
    fill="none"
  />
);
