import { observer } from 'mobx-react';
import { type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { OnPageView, PageInView } from '../tabs/OnPageView';
import { theme } from '../theme';
import { EmptyType, EmptyView } from './EmptyView';
import { OnFocus } from './OnFocus';
import { ReloadView } from './ReloadView';

interface LoadedProps<Data> {
  /** Missing until `load` has stored it. */
  data: Data | undefined;
  load: () => Promise<unknown>;
  /** Loads whenever the screen comes to the front, instead of until it is there. */
  loadsOnFocus?: boolean;
  /** Loads whenever the page around it is turned to. */
  loadsOnTurn?: boolean;
  /** It stands in a card; otherwise it fills a page. */
  inCard?: boolean;
  children: (data: Data) => ReactNode;
}

/** What a page has to load before it can be drawn. When it did not load the page says so, and offers to load it again. */
export const Loaded = observer(function Loaded<Data>(props: LoadedProps<Data>) {
  const { data, loadsOnFocus, loadsOnTurn, inCard, children } = props;
  const isInView = useContext(PageInView);
  const [isLoading, setLoading] = useState(true);
  const [isGone, setGone] = useState(false);
  const latest = useRef(props);
  const loads = useRef(0);
  useEffect(() => {
    latest.current = props;
  });
  const load = useCallback(async () => {
    loads.current += 1;
    setLoading(true);
    try {
      const outcome = await latest.current.load();
      setGone(!!Object(outcome).isGone);
    } finally {
      loads.current -= 1;
      setLoading(loads.current > 0);
    }
  }, []);
  const loadMissing = useCallback(() => {
    if (latest.current.data === undefined && !loads.current) void load();
  }, [load]);
  const renderMissing = () => {
    if (isGone) return <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="内容已不存在，可能已被删除" inCard={inCard} />;
    if (!isLoading) return <ReloadView inCard={inCard} onReload={load} />;
    return inCard && <Text style={styles.loading}>加载中...</Text>;
  };
  return (
    <>
      {loadsOnTurn && <OnPageView run={load} />}
      {isInView && <OnFocus run={loadsOnFocus ? load : loadMissing} />}
      {data === undefined ? renderMissing() : children(data)}
    </>
  );
});

const styles = StyleSheet.create({ loading: { padding: 40, textAlign: 'center', fontSize: 14, color: theme.color_text_caption } });
