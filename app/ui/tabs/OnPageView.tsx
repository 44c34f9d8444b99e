import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Outside of tabs a page is always in view. */
export const PageInView = createContext(true);

/** Keeps the tabs around at their page for as long as a finger moves something in it. */
export const HoldPages = createContext<(isHeld: boolean) => void>(() => {});

/** Runs each time the page around it is turned to, also the first time. */
export function OnPageView({ run }: { run: () => unknown }) {
  const isInView = useContext(PageInView);
  const turnedTo = useEffectEvent(run);
  useEffect(() => {
    if (isInView) turnedTo();
  }, [isInView]);
  return null;
}
