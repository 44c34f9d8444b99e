import { useState } from 'react';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore, SHOWN } from '../../../crm/RecentRecordsStore';
import { VisitRow } from '../../../crm/visits/VisitRow';
import { navigate } from '../../../navigation/NavigationService';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import type { ParentTab } from './ParentTab';

export function ParentVisitTabView({ id }: ParentTab) {
  const [store] = useState(() => new RecentRecordsStore('获取到访列表...', () => ParentApi.getVisitList({ sort: 1, id }, 1, SHOWN)));
  return (
    <>
      <OnEventInFront name="ParentVisitNoti" run={store.load} />
      <RecentRecords
        store={store}
        renderRow={(visit) => <VisitRow visit={visit} />}
        onMore={() => navigate('ParentVisitListScreen', { id })}
      />
    </>
  );
}
