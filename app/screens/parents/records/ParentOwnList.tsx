import { type ComponentProps, type ReactElement, useCallback } from 'react';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../../ui/paging';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { ParentOwnListStore } from './ParentOwnListStore';

interface ParentOwnListProps<Row> {
  store: ParentOwnListStore<Row, any>;
  /** Whose names are searched. */
  placeholder: string;
  countTitle: string;
  emptyType?: ComponentProps<typeof EmptyView>['emptyType'];
  rowHeight: number;
  renderRow: (row: Row) => ReactElement;
  openFilter: () => void;
}

/** Everything of one kind that belongs to a parent, with its filter in the header. */
export function ParentOwnList<Row>(props: ParentOwnListProps<Row>) {
  const { store, placeholder, countTitle, emptyType = EmptyType.EmptyTypeNoData, openFilter, ...rows } = props;
  const renderFilterButton = useCallback(
    () => (
      <AppHeaderButtons>
        <FilterButton isActive={() => store.hasFilters} onPress={openFilter} />
      </AppHeaderButtons>
    ),
    [store, openFilter],
  );
  return (
    <>
      <Header headerRight={renderFilterButton} />
      <ListPage
        {...rows}
        store={store}
        search={{ placeholder }}
        renderHead={() => <CountLine title={countTitle} count={store.total} />}
        renderEmpty={() => <EmptyView emptyType={emptyType} emptyText="暂时还没有记录哦~" />}
      />
    </>
  );
}
