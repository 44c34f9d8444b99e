import { useState } from 'react';
import { PeriodCardRow } from '../../../crm/orders/PeriodCardRow';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore, SHOWN } from '../../../crm/RecentRecordsStore';
import { MyStudentApi } from '../../../services/students/MyStudentApi';

/** What the tab asks the detail screen to do. */
export enum PeriodCardAction {
  addOrder,
  more,
}

interface StuPeriodCardTabProps {
  tabLabel: string;
  stuId: string;
  /** Opened from the student library, where nobody orders. */
  isStuLib?: boolean;
  /** The user may create orders. */
  isAddOrder: boolean;
  onActionBtnPress: (action: PeriodCardAction) => void;
}

/** A student's lesson hours that are in use. */
export function StuPeriodCardTab({ stuId, isStuLib, isAddOrder, onActionBtnPress }: StuPeriodCardTabProps) {
  const [store] = useState(
    () => new RecentRecordsStore(null, () => MyStudentApi.getStuPeriodList({ id: stuId, orderBy: 'DESC', status: 1 }, 1, SHOWN)),
  );
  return (
    <RecentRecords
      store={store}
      renderRow={(card) => <PeriodCardRow card={card} />}
      emptyText="暂时还没有课时卡哦~"
      addText="添加订单"
      mayAdd={isAddOrder}
      addForm={isStuLib ? undefined : () => onActionBtnPress(PeriodCardAction.addOrder)}
      moreText="查看更多"
      onMore={() => onActionBtnPress(PeriodCardAction.more)}
    />
  );
}
