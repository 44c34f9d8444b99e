import { useEffect, useRef, useState } from 'react';
import { useEndPull } from '../../native/endPull';

const TITLES = {
  waiting: '上拉加载更多',
  ready: '松开加载更多',
  loading: '正在加载数据...',
  cancelled: '放弃加载更多',
  loaded: '加载完成',
};

type State = keyof typeof TITLES;

const ENOUGH = 50;
const REBOUND = 600;

interface LoadMoreOptions {
  /** The same list until its rows change. */
  rows: readonly unknown[];
  /** The rows don't fill the list: there is no end to reach. */
  hasRoom: boolean;
  canLoad: boolean;
  onLoad: () => void;
}

/** The end of a paged list: reaching it loads the next page, pulling it up asks again for one that did not come. */
export function useLoadMore({ rows, hasRoom, canLoad, onLoad }: LoadMoreOptions) {
  const [state, setState] = useState<State>('waiting');
  const [askedAfter, setAskedAfter] = useState<readonly unknown[]>();
  const busy = useRef(false);
  const pulled = useRef(false);

  const load = () => {
    if (!canLoad || busy.current) return;
    busy.current = true;
    setAskedAfter(rows);
    setState('loading');
    onLoad();
  };
  /** Loads the next page, but does not ask again for one that did not come. */
  const reachEnd = () => {
    if (rows !== askedAfter) load();
  };
  const endLoading = () => {
    busy.current = false;
    setState('loaded');
  };

  const pull = useEndPull({
    enough: ENOUGH,
    onPull(distance) {
      if (!canLoad || busy.current) return;
      pulled.current = distance > 0;
      setState(distance >= ENOUGH ? 'ready' : 'waiting');
    },
    onRelease() {
      if (state === 'ready') load();
      else if (pulled.current) setState('cancelled');
      pulled.current = false;
    },
  });

  useEffect(() => {
    if (hasRoom) reachEnd();
    // Once for each page that arrives, also while another is on its way: one that failed waits to be pulled.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [hasRoom, rows, state]);

  useEffect(() => {
    if (state !== 'cancelled' && state !== 'loaded') return;
    const timer = setTimeout(() => setState('waiting'), REBOUND);
    return () => clearTimeout(timer);
  }, [state]);

  const failed = state === 'loaded' && rows === askedAfter;
  return { title: TITLES[failed ? 'waiting' : state], load, reachEnd, endLoading, pull };
}
