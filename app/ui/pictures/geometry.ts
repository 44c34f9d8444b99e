export interface Size {
  width: number;
  height: number;
}

/** The largest size at which a picture is seen whole. */
export function fitInto(area: Size, picture: Size): Size {
  'worklet';
  const scale = Math.min(area.width / picture.width, area.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** Limits how far an enlarged picture can be moved, so that it always covers the area. */
export function limitShift(shift: number, pictureLength: number, areaLength: number) {
  'worklet';
  const room = Math.max((pictureLength - areaLength) / 2, 0);
  return Math.min(Math.max(shift, -room), room);
}

/**
 * How far the picture has to move so that the point under the fingers stays where it is. Both points are measured from the middle of the
 * area.
 */
export function shiftAround(point: number, shift: number, growth: number) {
  'worklet';
  return point - (point - shift) * growth;
}

/** A double tap shows a picture twice as large, or a long one as wide as the screen. */
export function closeUp(area: Size, picture: Size) {
  'worklet';
  return Math.max(2, area.width / fitInto(area, picture).width);
}
