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

export interface ParentCallTabProps extends ParentTab {
  /** Handed on to the list of all calls. */
  name?: string;
}

export function ParentCallTabView({ id, name }: ParentCallTabProps) {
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
            onPress={() => navigate('CallRecodeVisitForm', { type: PARENT, item: { ...call, parent: call.calleeNum } })}
          />
        )}
        onMore={() => navigate('CallRecordListScreen', { id, name, type: PARENT })}
      />
    </>
  );
}
