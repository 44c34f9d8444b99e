import type { Crop, Photo } from '../../native/photos';

/** How a photo lies behind the frame that cuts it out. */
export interface Placement {
  /** Points on the screen for each pixel of the photo. */
  scale: number;
  /** From the middle of the frame to the middle of the photo. */
  x: number;
  y: number;
}

type Size = Pick<Photo, 'width' | 'height'>;

const MAX_ZOOM = 5;

const clamp = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

const fitting = ({ width, height }: Size, frame: number) => frame / Math.min(width, height);

export const firstPlacement = (photo: Size, frame: number): Placement => ({ scale: fitting(photo, frame), x: 0, y: 0 });

/** Moves and zooms, and keeps the frame filled. */
export function move(photo: Size, frame: number, from: Placement, by: { x: number; y: number; zoom: number }): Placement {
  const least = fitting(photo, frame);
  const scale = Math.min(Math.max(from.scale * by.zoom, least), least * MAX_ZOOM);
  const zoomed = scale / from.scale;
  const room = (length: number) => (length * scale - frame) / 2;
  return { scale, x: clamp(from.x * zoomed + by.x, room(photo.width)), y: clamp(from.y * zoomed + by.y, room(photo.height)) };
}

/** The pixels of the photo that lie in the frame. */
export function partInFrame(photo: Size, frame: number, { scale, x, y }: Placement): Crop {
  const side = Math.min(Math.floor(frame / scale), photo.width, photo.height);
  const from = (length: number, shift: number) => Math.round(clamp(-shift / scale, (length - side) / 2) + (length - side) / 2);
  return { originX: from(photo.width, x), originY: from(photo.height, y), width: side, height: side };
}
