import Svg, { Line } from 'react-native-svg';

interface DashedLineProps {
  color: string;
  width: number;
  dashes: [stroke: number, gap: number];
  vertical?: boolean;
}

/** A dashed line, drawn by hand, because phones can't dash a border on one side only. */
export function DashedLine({ color, width, dashes, vertical }: DashedLineProps) {
  const middle = width / 2;
  const along = vertical ? { x1: middle, x2: middle, y1: 0, y2: '100%' } : { x1: 0, x2: '100%', y1: middle, y2: middle };
  return (
    <Svg width={vertical ? width : '100%'} height={vertical ? '100%' : width}>
      <Line {...along} stroke={color} strokeWidth={width} strokeDasharray={dashes} />
    </Svg>
  );
}
