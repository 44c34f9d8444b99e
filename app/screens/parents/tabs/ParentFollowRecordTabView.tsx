import { useState } from 'react';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { FormApi } from '../../../services/approvals/FormApi';
import type { FollowRecordType } from '../../../services/parents/customerRecords';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { followRecordFilter, followRecordName } from '../records/followRecords';
import { FormRecordRow } from '../records/FormRecordRow';
import type { ParentTab } from './ParentTab';

interface ParentFollowRecordTabProps extends ParentTab {
  type: FollowRecordType;
  /** Begins a new record of this kind; without it none can be added here. */
  addForm?: () => void;
}

/** Notes about talks with a parent. */
export function ParentFollowRecordTabView({ id, type, addForm }: ParentFollowRecordTabProps) {
  const [store] = useState(
    () => new RecentRecordsStore(`获取${followRecordName(type)}记录`, () => FormApi.getRecodeList(followRecordFilter(id, type), 1, 10)),
  );
  return (
    <>
      <OnEventInFront name="refreshMyCustomerTrackRecord" run={store.load} />
      <OnEventInFront name="refreshMyCustomerConsultationRecord" run={store.load} />
      <RecentRecords
        store={store}
        renderRow={(record) => <FormRecordRow record={record} />}
        onMore={() => navigate('ParentDetailFollowRecordListScreen', { id, type })}
        addForm={addForm}
      />
    </>
  );
}
