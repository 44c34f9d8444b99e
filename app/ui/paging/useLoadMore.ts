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
  /** Pass the same array until the rows change. */
  rows: readonly unknown[];
  /** The rows don't fill the screen, so the end cannot be scrolled to. */
  hasRoom: boolean;
  canLoad: boolean;
  onLoad: () => void;
}

/** Loads the next page when the user reaches the end of a list. If that fails, pulling the end up tries again. */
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
  /** Loads the next page, unless it was already asked for and failed. */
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
    // Runs once for each page that arrives. After a failure the user has to pull.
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
