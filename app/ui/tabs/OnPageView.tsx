import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Whether the page is the one that is shown. Outside of tabs it always is. */
export const PageInView = createContext(true);

/** Stops the surrounding tabs from being swiped while a finger moves something on the page. */
export const HoldPages = createContext<(isHeld: boolean) => void>(() => {});

/** Calls `run` whenever the user turns to the page around it, including the first time. */
export function OnPageView({ run }: { run: () => unknown }) {
  const isInView = useContext(PageInView);
  const turnedTo = useEffectEvent(run);
  useEffect(() => {
    if (isInView) turnedTo();
  }, [isInView]);
  return null;
}
