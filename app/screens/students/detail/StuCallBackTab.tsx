import { useState } from 'react';
import { CallRow } from '../../../crm/calls/CallRow';
import { OnCallEnd } from '../../../crm/calls/OnCallEnd';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { MyStudentApi } from '../../../services/students/MyStudentApi';

/** The screens for calls also show those of parents; this number says that it is a student. */
const STUDENT = 2;

interface StuCallBackTabProps {
  tabLabel: string;
  id: string;
}

/** The last calls to a student's contacts. */
export function StuCallBackTab({ id }: StuCallBackTabProps) {
  const [store] = useState(
    () => new RecentRecordsStore('获取回访记录...', () => MyStudentApi.getStuCallRecodeList({ studentId: id }, 1, 10)),
  );
  return (
    <>
      <OnCallEnd run={store.loadQuietly} />
      <RecentRecords
        store={store}
        renderRow={(call) => (
          <CallRow
            {...call}
            phone={call.toPhone}
            seconds={call.duration}
            onPress={() =>
              navigate('CallRecodeVisitForm', {
                type: STUDENT,
                stuId: id,
                item: call,
                canOperation: call.canOperation,
              })
            }
          />
        )}
        moreText="查看更多"
        onMore={() => navigate('CallRecordListScreen', { id, type: STUDENT, isStu: true })}
      />
    </>
  );
}
