import type { GestureResponderEvent, View } from 'react-native';

/** A place in the window. */
export interface Spot {
  x: number;
  y: number;
}

interface Touch extends Spot {
  at: number;
}

/** The second tap of a double tap follows within this many milliseconds. */
export const DOUBLE_TAP = 300;
/** It can miss the first one by this much. */
export const REACH = 32;

let touches: Touch[] = [];
const listeners = new Set<() => void>();

/** The outermost view calls it for every touch, also for those in dialogs. */
export function noteTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  touches = [{ x: pageX, y: pageY, at: Date.now() }, ...touches.slice(0, 1)];
}

export const lastTouch = (): Spot | undefined => touches[0];

export const isNear = (one: Spot, other: Spot) => Math.max(Math.abs(one.x - other.x), Math.abs(one.y - other.y)) < REACH;

function isSecondTap() {
  const [second, first] = touches;
  return !!first && isNear(first, second) && Date.now() - second.at < DOUBLE_TAP && second.at - first.at < DOUBLE_TAP;
}

/** For touches beside a menu or sheet, which close it: the second tap of the double tap that has opened it does not. */
export const unlessSecondTap = (close: () => void) => () => {
  if (!isSecondTap()) close();
};

/**
 * To be called when other things lie under the finger than before, because a dialog closed or a list shows other rows. `DoubleTapGuard`
 * then ignores a second tap there.
 */
export const tellUncovered = () => listeners.forEach((hear) => hear());

/** The same for something that changed only within a view: the button beside it that was tapped can be tapped again at once. */
export function tellChanged(view?: Pick<View, 'measure'>) {
  const spot = lastTouch();
  view?.measure((_x, _y, width, height, left, top) => {
    if (spot && spot.x >= left && spot.x <= left + width && spot.y >= top && spot.y <= top + height) tellUncovered();
  });
}

export function onUncovered(hear: () => void) {
  listeners.add(hear);
  return () => void listeners.delete(hear);
}
