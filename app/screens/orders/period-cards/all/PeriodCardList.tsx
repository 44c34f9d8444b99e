import { useCallback } from 'react';
import { navigate } from '../../../../navigation/NavigationService';
import type { ListedPeriodCard } from '../../../../services/orders/PeriodCardRecord';
import { CountLine, ListPage } from '../../../../ui/paging';
import { EmptyType, EmptyView } from '../../../../ui/views/EmptyView';
import { OnOrdersChanged } from '../../shared/OnOrdersChanged';
import { cardHeight, PeriodCardItem } from './PeriodCardItem';
import type { PeriodCardListStore } from './PeriodCardListStore';

export function PeriodCardList({ store }: { store: PeriodCardListStore; tabLabel: string }) {
  const { useStatusType } = store.tab;
  const renderRow = useCallback(
    (card: ListedPeriodCard) => (
      <PeriodCardItem data={card} type={useStatusType} onPress={() => navigate('PeriodCardDetailScreen', { id: card.id })} />
    ),
    [useStatusType],
  );
  return (
    <>
      <OnOrdersChanged run={store.renewQuietly} />
      <ListPage
        store={store}
        search={{ placeholder: '请输入学员姓名/教师名字/课时卡名称' }}
        renderHead={() => (store.pageData.length ? <CountLine title="课时卡总数(条)：" count={store.total} /> : null)}
        rowHeight={cardHeight(useStatusType)}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦～" />}
      />
    </>
  );
}
