import { useEffect, useEffectEvent, useState } from 'react';

/** What a row does at a tap: it opens, or lets its options load first and then opens with them. */
export function useOpening(open: () => void, hasOptions: boolean, load?: () => unknown) {
  const [loads, setLoads] = useState(0);
  const openLoaded = useEffectEvent(() => hasOptions && open());
  useEffect(() => {
    if (loads) openLoaded();
  }, [loads]);
  if (hasOptions || !load) return open;
  return async () => {
    await load();
    // The options that have just come are drawn first.
    setLoads((times) => times + 1);
  };
}
