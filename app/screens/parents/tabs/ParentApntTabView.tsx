import { useState } from 'react';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore, SHOWN } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { ParentApntItemView } from '../records/ParentApntItemView';
import type { ParentTab } from './ParentTab';

interface ParentApntTabProps extends ParentTab {
  /** The parent's id from the loaded detail. Without it an appointment cannot be changed. */
  parentId?: string;
  /** Begins a new appointment; without it none can be added here. */
  addForm?: () => void;
}

export function ParentApntTabView({ id, disableEdit, parentId, addForm }: ParentApntTabProps) {
  const [store] = useState(() => new RecentRecordsStore('获取预约列表中...', () => ParentApi.getApntList({ sort: 1, id }, 1, SHOWN)));
  return (
    <>
      <OnEventInFront name="ParentVisitNoti" run={store.load} />
      <OnEventInFront name="ParentApntDeleted" run={store.load} />
      <RecentRecords
        store={store}
        renderRow={(visit) => <ParentApntItemView item={visit} disableEdit={disableEdit} parentId={parentId} />}
        onMore={() => navigate('ParentApntRecordScreen', { parentId: id, disableEdit })}
        addForm={addForm}
      />
    </>
  );
}
