import { useCallback, useMemo } from 'react';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { CardButton, MyStuCard, rowHeightOf } from './MyStuCard';
import type { MyStuListStore } from './MyStuListStore';

export function MyStuList({ store }: { store: MyStuListStore; tabLabel: string }) {
  const { stuSignedType, openDetail, openOrders, addOrder } = store;
  const rowHeight = useMemo(() => rowHeightOf(stuSignedType), [stuSignedType]);
  const renderRow = useCallback(
    (student: StudentRecord) => (
      <MyStuCard
        student={student}
        signedType={stuSignedType}
        isAddOrder={store.isPromissions}
        onPress={() => openDetail(student)}
        onBottomBtnPress={(button) => (button === CardButton.orders ? openOrders : addOrder)(student)}
      />
    ),
    [store, stuSignedType, openDetail, openOrders, addOrder],
  );
  return (
    <ListPage
      store={store}
      search={{ placeholder: '请输入学员姓名/学校名称' }}
      renderHead={() => (store.pageData.length ? <CountLine title="学员总数(人): " count={store.total} /> : null)}
      rowHeight={rowHeight}
      renderRow={renderRow}
      renderEmpty={() => (
        <EmptyView
          emptyType={EmptyType.EmptyTypeNoStudent}
          emptyText={store.searchString ? '没有符合条件的学员哟~' : '暂时还没有学员哦~'}
        />
      )}
    />
  );
}
