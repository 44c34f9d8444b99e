import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddButton } from '../../../crm/AddButton';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { MoreButton } from '../../../crm/MoreButton';
import { RecentRecordsStore, SHOWN } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { MyStudentScoreApi } from '../scores/student/api';
import { StuScoreItem } from '../scores/student/StuScoreItem';

interface StuScoreTabProps {
  tabLabel: string;
  /** The student's id, name and number. */
  id: string;
  name: string;
  sn: string;
}

/** The newest scores of a student, in their detail. */
export const StuScoreTab = observer(function StuScoreTab({ id, name, sn }: StuScoreTabProps) {
  const [store] = useState(() => new RecentRecordsStore('加载中...', () => MyStudentScoreApi.getScoreList({ studentId: id }, 1, SHOWN)));
  const student = { id, name, sn };
  return (
    <CardPage>
      <RecordCard>
        <AddButton text="添加成绩" style={styles.add} onPress={() => navigate('MyStuScoreAddScreen', student)} />
        <Loaded data={store.data} load={store.load} loadsOnFocus inCard>
          {(data) => (
            <>
              <View style={styles.rows}>
                {data.map((score) => (
                  <StuScoreItem key={score.id} data={score} />
                ))}
              </View>
              {!data.length && <EmptyView inCard emptyText="暂时还没有信息哦~" />}
            </>
          )}
        </Loaded>
        <MoreButton text="查看更多" onPress={() => navigate('MyStuScoreListScreen', student)} />
      </RecordCard>
    </CardPage>
  );
});

const styles = StyleSheet.create({
  add: { marginBottom: 12 },
  // The line below the last row is the one above the button.
  rows: { marginBottom: -StyleSheet.hairlineWidth },
});
