import { takeBackKey } from './backKey';

/** Each with whether the user may leave the screen meanwhile. */
const covers = new Map<() => void, boolean>();

/** Whether a loading toast covers the screens. It is true from the start of the work, before the phone has drawn the toast. */
export const isCovered = () => covers.size > 0;

/** Whether something is under way that must not be left, such as an upload. */
export const isHeld = () => [...covers.values()].includes(false);

/** Blocks all touches below a toast, and Android's back key if the work must not be left, until the returned function is called. */
export function coverScreens(canLeave = false) {
  const freeBackKey = canLeave ? () => {} : takeBackKey();
  const uncover = () => {
    covers.delete(uncover);
    freeBackKey();
  };
  covers.set(uncover, canLeave);
  return uncover;
}
