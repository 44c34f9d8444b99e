import { useCallback, type ReactNode } from 'react';
import type { InfoPubRecord } from '../../services/InfoLibApi';
import { CountLine, ListPage } from '../../ui/paging';
import { EmptyView } from '../../ui/views/EmptyView';
import type { InfoPubListStore } from './InfoPubListStore';
import { INFO_ROW_HEIGHT, InfoPubRow } from './InfoPubRow';
import { SelectionBar } from './SelectionBar';

interface InfoPubListViewProps {
  tabLabel: string;
  store: InfoPubListStore;
  placeholder: string;
  /** What listens for this tab. */
  children?: ReactNode;
}

export function InfoPubListView({ store, placeholder, children }: InfoPubListViewProps) {
  const renderRow = useCallback((parent: InfoPubRecord) => <InfoPubRow parent={parent} store={store} />, [store]);
  return (
    <>
      {children}
      <ListPage
        store={store}
        search={{ placeholder }}
        renderHead={() => <CountLine title="记录总数(条)：" count={store.total} />}
        rowHeight={INFO_ROW_HEIGHT}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyText="暂时没有信息哦~" />}
      />
      <SelectionBar store={store} />
    </>
  );
}
