import { useCallback, useMemo } from 'react';
import { OwnStudentsList } from '../../../crm/students/OwnStudentsList';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { OnFocus } from '../../../ui/views/OnFocus';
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
    <>
      {/* Each card tells the student's basics, and whether somebody has spoken with the family this week. */}
      <OnEventInFront name="refreshStuInfo" run={store.renewQuietly} />
      <OnEventInFront name="ReRenderParentListScreen" run={store.renewQuietly} />
      <OnEventInFront name="MaintainRecordShouldRefresh" run={store.renewQuietly} />
      <OnFocus run={store.loadMissingRight} />
      <OwnStudentsList store={store} rowHeight={rowHeight} renderRow={renderRow} />
    </>
  );
}
