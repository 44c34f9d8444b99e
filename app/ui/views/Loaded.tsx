import { observer } from 'mobx-react';
import { useCallback, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { PageInView } from '../tabs/OnPageView';
import { OnFocus } from './OnFocus';
import { ReloadView } from './ReloadView';

interface LoadedProps<Data> {
  /** Missing until `load` has stored it. */
  data: Data | undefined;
  load: () => Promise<unknown>;
  /** Loads whenever the page comes to the front, instead of until it is there. */
  loadsOnFocus?: boolean;
  /** It stands in a card; otherwise it fills a page. */
  inCard?: boolean;
  children: (data: Data) => ReactNode;
}

/** What a page has to load before it can be drawn. When it did not load the page says so, and offers to load it again. */
export const Loaded = observer(function Loaded<Data>({ data, load, loadsOnFocus, inCard, children }: LoadedProps<Data>) {
  const isInView = useContext(PageInView);
  const [isLoading, setLoading] = useState(true);
  const latest = useRef({ load, isNeeded: true });
  useEffect(() => {
    latest.current = { load, isNeeded: loadsOnFocus || data === undefined };
  });
  const run = useCallback(async () => {
    if (!latest.current.isNeeded) return;
    setLoading(true);
    try {
      await latest.current.load();
    } finally {
      setLoading(false);
    }
  }, []);
  return (
    <>
      {isInView && <OnFocus run={run} />}
      {data === undefined ? !isLoading && <ReloadView inCard={inCard} onReload={run} /> : children(data)}
    </>
  );
});
