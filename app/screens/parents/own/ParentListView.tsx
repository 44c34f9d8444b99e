import { useCallback } from 'react';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyView } from '../../../ui/views/EmptyView';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import type { ParentListStore } from './ParentListStore';
import { PARENT_ROW_HEIGHT, ParentRow } from './ParentRow';

export function ParentListView({ store }: { store: ParentListStore; tabLabel: string }) {
  const renderRow = useCallback((parent: ParentRecord) => <ParentRow parent={parent} store={store} />, [store]);
  return (
    <>
      {/* The list keeps its place, also far down. */}
      <OnEventInFront name="RefreshParent" run={store.renewQuietly} />
      <OnEventInFront name="ReRenderParentListScreen" run={store.updateCalled} />
      <ListPage
        store={store}
        search={{ placeholder: '请输入家长姓名/联系方式/学员学校' }}
        renderHead={() => <CountLine title="家长总数(人):" count={store.total} />}
        rowHeight={PARENT_ROW_HEIGHT}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyText="暂时没有信息哦~" />}
      />
    </>
  );
}
