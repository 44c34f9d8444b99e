import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Outside of tabs a page is always in view. */
export const PageInView = createContext(true);

/** Runs each time the page around it is turned to, also the first time. */
export function OnPageView({ run }: { run: () => unknown }) {
  const isInView = useContext(PageInView);
  const turnedTo = useEffectEvent(run);
  useEffect(() => {
    if (isInView) turnedTo();
  }, [isInView]);
  return null;
}
