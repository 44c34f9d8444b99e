import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

const SHADE = '#C9D2FB';
const INK = '#5B6FD8';

const Cloud = ({ x, y, scale = 1, opacity = 1 }: { x: number; y: number; scale?: number; opacity?: number }) => (
  <G x={x} y={y} scale={scale} opacity={opacity}>
    <Path fill="#fff" d="M14 34a14 14 0 010-28 20 20 0 0137-6 15 15 0 0123 9 12.5 12.5 0 01-2 25z" />
  </G>
);

/** The picture on the cards that offer an update, 320 by 170 units. */
export function Airplane({ width }: { width: number }) {
  const id = useId();
  return (
    <Svg width={width} height={(width * 170) / 320} viewBox="0 0 320 170">
      <Defs>
        <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#5A90EB" />
          <Stop offset="1" stopColor="#BF8BF6" />
        </LinearGradient>
        <LinearGradient id={`${id}body`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.45" stopColor="#fff" />
          <Stop offset="1" stopColor={SHADE} />
        </LinearGradient>
        <LinearGradient id={`${id}wing`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFD98A" />
          <Stop offset="1" stopColor="#FF9F6B" />
        </LinearGradient>
        <LinearGradient id={`${id}trail`} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#fff" stopOpacity="0" />
          <Stop offset="1" stopColor="#fff" stopOpacity="0.75" />
        </LinearGradient>
      </Defs>

      <Rect width={320} height={170} rx={14} fill={`url(#${id}sky)`} />
      <Circle cx={262} cy={38} r={46} fill="#fff" opacity={0.1} />
      <Circle cx={262} cy={38} r={28} fill="#fff" opacity={0.14} />
      <Path
        d="M52 30v10M47 35h10M286 92v8M282 96h8M130 20v8M126 24h8"
        stroke="#fff"
        strokeWidth={2.5}
        strokeLinecap="round"
        opacity={0.8}
      />
      <Cloud x={26} y={62} scale={0.62} opacity={0.55} />
      <Cloud x={238} y={52} scale={0.72} opacity={0.5} />

      <G x={162} y={84} rotation={-16}>
        <Rect x={-170} y={-3} width={96} height={5} rx={2.5} fill={`url(#${id}trail)`} />
        <Rect x={-150} y={10} width={70} height={4} rx={2} fill={`url(#${id}trail)`} />
        <Path d="M8-14l-34-34h15L34-15z" fill={SHADE} />
        <Path d="M-62-4l-26-34h17l30 27z" fill={`url(#${id}wing)`} />
        <Path d="M-84-8C-50-18 0-21 40-18c26 2 46 10 46 19S62 18 34 19C-6 20-62 12-84-8z" fill={`url(#${id}body)`} />
        <Path d="M56-14c14 3 25 8 29 13-10 1-24 0-33-3-5-2-2-11 4-10z" fill={INK} />
        {[-34, -16, 2, 20].map((x) => (
          <Circle key={x} cx={x} cy={-5} r={4.2} fill={INK} />
        ))}
        <Path d="M-72-3l-24 12h14l30-5z" fill="#FF9F6B" />
        <Path d="M22 6L-32 46h18L50 10c4-4-20-10-28-4z" fill={`url(#${id}wing)`} />
      </G>

      <Cloud x={70} y={126} scale={1.2} opacity={0.6} />
      <Cloud x={196} y={122} scale={1.3} opacity={0.6} />
      <Cloud x={-22} y={130} scale={1.25} />
      <Cloud x={60} y={146} />
      <Cloud x={134} y={140} scale={1.15} />
      <Cloud x={208} y={146} />
      <Cloud x={262} y={128} scale={1.3} />
      <Rect y={160} width={320} height={10} fill="#fff" />
    </Svg>
  );
}
