import { createContext, useContext, useEffect } from 'react';

/** Outside of tabs a page is always in view. */
export const PageInView = createContext(true);

/** Runs each time the page around it is turned to, also the first time. */
export function OnPageView({ run }: { run: () => unknown }) {
  const isInView = useContext(PageInView);
  useEffect(() => {
    if (isInView) void run();
    // Another function alone is no reason to run.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isInView]);
  return null;
}
