import type { GestureResponderEvent } from 'react-native';

/** A place in the window. */
export interface Spot {
  x: number;
  y: number;
}

let spot: Spot | undefined;
const listeners = new Set<() => void>();

/** The outermost view calls it for every touch, also for those in dialogs. */
export function noteTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  spot = { x: pageX, y: pageY };
}

export const lastTouch = () => spot;

/** A dialog has closed, or a list shows other rows: a second tap would press what nobody has aimed at. */
export const tellUncovered = () => listeners.forEach((hear) => hear());

export function onUncovered(hear: () => void) {
  listeners.add(hear);
  return () => void listeners.delete(hear);
}
