import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

interface CouponTicketProps {
  width: number;
  height: number;
  /** Grey while it can't be used. */
  isUsable: boolean;
}

/** The paper of a coupon: its value stands on the coloured third. */
export function CouponTicket({ width, height, isUsable }: CouponTicketProps) {
  const id = useId();
  const third = width / 3;
  const notch = 7;
  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor={isUsable ? '#FF8A3D' : '#C9C9C9'} />
          <Stop offset="1" stopColor={isUsable ? '#FF5C5C' : '#B0B0B0'} />
        </LinearGradient>
      </Defs>
      <Path
        fill={`url(#${id})`}
        d={`M8 0H${third - notch}a${notch} ${notch} 0 0 0 ${notch} ${notch}V${height - notch}a${notch} ${notch} 0 0 0 ${-notch} ${notch}H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z`}
      />
      <Path
        fill="#FFFFFF"
        d={`M${third} ${notch}a${notch} ${notch} 0 0 0 ${notch} ${-notch}H${width - 8}a8 8 0 0 1 8 8V${height - 8}a8 8 0 0 1-8 8H${third + notch}a${notch} ${notch} 0 0 0 ${-notch} ${-notch}z`}
      />
      <Path d={`M${third} ${notch + 6}V${height - notch - 6}`} stroke="#E6E6E6" strokeWidth={1.5} strokeDasharray="4 4" />
    </Svg>
  );
}
