import { useState } from 'react';
import { CallRow } from '../../../crm/calls/CallRow';
import { OnCallEnd } from '../../../crm/calls/OnCallEnd';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentTab } from './ParentTab';

const OUTGOING = 2;
/** The list of calls and a call's own screen serve students too. */
const PARENT = 1;

export function ParentCallTabView({ id }: ParentTab) {
  const [store] = useState(() => new RecentRecordsStore('获取通话记录...', () => ParentApi.parentCall({ id }, 1, 10)));
  return (
    <>
      <OnCallEnd run={store.loadQuietly} />
      <RecentRecords
        store={store}
        renderRow={(call) => (
          <CallRow
            {...call}
            phone={call.contactNumber}
            isIncoming={call.callType !== OUTGOING}
            seconds={call.callLastsTime}
            onPress={() => navigate('CallRecodeVisitForm', { type: PARENT, item: call })}
          />
        )}
        onMore={() => navigate('CallRecordListScreen', { id, type: PARENT })}
      />
    </>
  );
}
