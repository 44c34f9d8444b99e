import { type ReactNode, useCallback } from 'react';
import { ListPage, type ListStore } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { type CardParam, getCardHeight } from './cardParam';
import { CardUIView } from './CardUIView';

const EmptyCardUIView = () => <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="暂无数据" />;

interface CardListProps<Row> {
  store: ListStore<Row, any>;
  /** The placeholder of the search field. Without it there is no search. */
  placeholder?: string;
  /** This and `open` stay the same functions. */
  toCard: (row: Row) => CardParam;
  open?: (row: Row) => void;
  loadsOnFocus?: 'quietly';
  /** A bar below the cards. */
  children?: ReactNode;
}

/** All lists of the warehouse look like this. */
export function CardList<Row>({ store, placeholder, toCard, open, ...page }: CardListProps<Row>) {
  return (
    <ListPage
      {...page}
      store={store}
      search={placeholder ? { placeholder } : undefined}
      rowHeight={useCallback((row: Row) => getCardHeight(toCard(row)), [toCard])}
      renderRow={useCallback(
        (row: Row) => (
          <CardUIView cardParam={toCard(row)} onPress={open && (() => open(row))} />
        ),
        [toCard, open],
      )}
      renderEmpty={EmptyCardUIView}
    />
  );
}
