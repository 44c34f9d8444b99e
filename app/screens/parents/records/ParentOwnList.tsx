import type { ComponentProps, ReactElement } from 'react';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { CountLine, ListPage } from '../../../ui/paging';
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
  return (
    <>
      <FilterHeader store={store} openFilter={openFilter} />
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
