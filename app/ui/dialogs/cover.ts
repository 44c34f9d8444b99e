import { takeBackKey } from './backKey';

const covers = new Set<() => void>();

/** Whether a loading toast covers the screens. It is true from the start of the work, before the phone has drawn the toast. */
export const isCovered = () => covers.size > 0;

/** Blocks all touches below a toast, and Android's back key if the work must not be left, until the returned function is called. */
export function coverScreens(canLeave = false) {
  const freeBackKey = canLeave ? () => {} : takeBackKey();
  const uncover = () => {
    covers.delete(uncover);
    freeBackKey();
  };
  covers.add(uncover);
  return uncover;
}
