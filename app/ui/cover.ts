import { takeBackKey } from './backKey';

const covers = new Set<() => void>();

/** Whether nothing below may be touched: a tap can come before the phone has drawn what covers it. */
export const isCovered = () => covers.size > 0;

/** For toasts that hold up everything below them, Android's back key included, until the returned function is called. */
export function coverScreens() {
  const freeBackKey = takeBackKey();
  const uncover = () => {
    covers.delete(uncover);
    freeBackKey();
  };
  covers.add(uncover);
  return uncover;
}
