import { useState } from 'react';
import { RecentRecords } from '../../../crm/RecentRecords';
import { RecentRecordsStore, SHOWN } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { MaintainRecordItemView } from '../maintenance/MaintainRecordItemView';

interface StuMaintainRecordCardProps {
  tabLabel: string;
  /** The student's id. */
  id: string;
}

/** How the staff have lately looked after a student's family. */
export function StuMaintainRecordCardView({ id }: StuMaintainRecordCardProps) {
  const [store] = useState(() => new RecentRecordsStore('', () => MyStudentApi.getUpholdList({ id }, 1, SHOWN)));
  return (
    <>
      <OnEventInFront name="MaintainRecordShouldRefresh" run={store.load} />
      <RecentRecords
        store={store}
        renderRow={(record) => <MaintainRecordItemView recordItem={record} />}
        onMore={() => navigate('StuMaintainRecordScreen', { stuId: id })}
        addForm={() => navigate('StuMaintainRecordAddScreen', { studentId: id })}
        addText="添加维护记录"
        emptyText="暂时还没有维护记录哦~"
      />
    </>
  );
}
