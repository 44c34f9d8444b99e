import { observer } from 'mobx-react';
import { type ReactElement, type ReactNode, useCallback, useContext, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PageInView } from '../tabs/OnPageView';
import { KeyboardSpace } from '../views/KeyboardSpace';
import { OnFocus } from '../views/OnFocus';
import { ReloadView } from '../views/ReloadView';
import { SearchBarView, type SearchBarViewProps } from '../views/SearchBarView';
import { IsTotalKnown } from './CountLine';
import type { ListStore } from './ListStore';
import { Drawn, RefreshLargeList } from './RefreshLargeList';

export interface ListPageProps<Row> {
  store: ListStore<Row, any>;
  /** The search bar's placeholder and looks; without them there is no search. */
  search?: Pick<SearchBarViewProps, 'placeholder' | 'autoFocus' | 'inputLengthLimit' | 'style' | 'wrapperStyle'>;
  /** A function also gets the window's width, which a phone that is folded changes. */
  rowHeight: number | ((row: Row, windowWidth: number) => number);
  /** Keep it the same function between renders: then a row is drawn again only when its own data changes. */
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Between search bar and rows, such as a `CountLine`. */
  renderHead?: () => ReactElement | null;
  /** Shown when the list has no rows. If they could not be loaded, the list says so by itself. */
  renderEmpty?: () => ReactElement | null;
  /** Loads whenever it comes to the front, instead of once; quietly means without any toast, and also when another tab is in view. */
  loadsOnFocus?: boolean | 'quietly';
  /** A bar below the rows; `false` while it is hidden. */
  children?: ReactNode;
}

/**
 * A list screen below its header: search, count, rows page by page. It loads by itself, and again when the user returns to
 * what did not load.
 */
export function ListPage<Row>({ store, search, renderHead, loadsOnFocus, children, ...list }: ListPageProps<Row>) {
  const hasBar = children !== undefined;
  const isInView = useContext(PageInView);
  useEffect(() => {
    if (!loadsOnFocus) void store.initIterator();
  }, [store, loadsOnFocus]);
  return (
    <View style={styles.page}>
      {loadsOnFocus === 'quietly' && <OnFocus run={store.renewQuietly} />}
      {isInView && <OnFocus run={loadsOnFocus === true ? store.renewOnReturn : store.loadMissing} />}
      {search && (
        <SearchBarView
          {...search}
          ref={store.onSearchBarRef}
          keepsPunctuation
          onChange={store.onSearchChange}
          onSubmit={store.onSubmit}
          onCancel={store.onCancel}
          onBlur={store.onBlur}
        />
      )}
      {renderHead && (
        <IsTotalKnown value={() => store.isTotalKnown}>
          <Drawn draw={renderHead} />
        </IsTotalKnown>
      )}
      {/* With a bar below it, the list already ends above the keyboard. */}
      <Rows store={store} {...list} automaticallyAdjustKeyboardInsets={!hasBar} />
      {children}
      {hasBar && <KeyboardSpace />}
    </View>
  );
}

interface RowsProps extends Pick<ListPageProps<any>, 'store' | 'rowHeight' | 'renderRow' | 'renderEmpty'> {
  automaticallyAdjustKeyboardInsets: boolean;
}

const Rows = observer(({ store, rowHeight, renderRow, renderEmpty, ...rest }: RowsProps) => {
  const { width } = useWindowDimensions();
  return (
    <RefreshLargeList
      {...rest}
      ref={store.onListRef}
      data={store.wrappedData}
      allLoaded={store.allLoaded}
      heightForIndexPath={useCallback(
        (_: unknown, row: any) => (typeof rowHeight === 'number' ? rowHeight : rowHeight(row, width)),
        [rowHeight, width],
      )}
      renderIndexPath={useCallback(({ row: index }: { row: number }, row: any) => renderRow(row, index), [renderRow])}
      renderEmpty={() => {
        if (store.loading) return null;
        if (store.isMissing) return <ReloadView text="列表没有加载出来" onReload={store.loadMissing} />;
        return store.total ? null : (renderEmpty?.() ?? null);
      }}
      onRefresh={store.onRefresh}
      onLoading={store.onLoading}
    />
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
