import { useState } from 'react';
import { OrderRow } from '../../../crm/orders/OrderRow';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore, SHOWN } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentTab } from './ParentTab';

interface ParentOrderTabProps extends ParentTab {
  /** The parent has not signed. */
  isUnsigned?: boolean;
}

/** The orders of a parent's children. */
export function ParentOrderTabView({ id, isUnsigned }: ParentOrderTabProps) {
  const [store] = useState(() => new RecentRecordsStore('获取订单列表中...', () => ParentApi.getStuOrders({ id }, 1, SHOWN)));
  return (
    <RecentRecords
      store={store}
      renderRow={(order) => <OrderRow order={order} hasArrow />}
      onMore={() => navigate('ParentOrderListScreen', { isUnsigned, id })}
    />
  );
}
