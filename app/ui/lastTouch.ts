import type { GestureResponderEvent, View } from 'react-native';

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

/**
 * To be called when other things lie under the finger than before, because a dialog closed or a list shows other rows. `DoubleTapGuard`
 * then ignores a second tap there.
 */
export const tellUncovered = () => listeners.forEach((hear) => hear());

/** The same for something that changed only within a view: the button beside it that was tapped can be tapped again at once. */
export function tellChanged(view?: Pick<View, 'measure'>) {
  view?.measure((_x, _y, width, height, left, top) => {
    if (spot && spot.x >= left && spot.x <= left + width && spot.y >= top && spot.y <= top + height) tellUncovered();
  });
}

export function onUncovered(hear: () => void) {
  listeners.add(hear);
  return () => void listeners.delete(hear);
}
