import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { MoreButton } from '../../../crm/MoreButton';
import { RecentRecordsStore } from '../../../crm/RecentRecordsStore';
import { navigate } from '../../../navigation/NavigationService';
import { pageOf } from '../../../services/http/pageReply';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { StuSignedType } from '../../../services/students/StudentRecord';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { HistoryItemView } from '../history/HistoryItemView';

interface StuOperationHistoryCardProps {
  tabLabel: string;
  /** The student's id. */
  id: string;
  stuSignedType?: StuSignedType;
}

/** The last changes to a student. */
export const StuOperationHistoryCardView = observer(({ id, stuSignedType }: StuOperationHistoryCardProps) => {
  const [store] = useState(
    () => new RecentRecordsStore('', async () => pageOf({ data: await MyStudentApi.getHistoryList({ studentId: id }) })),
  );
  return (
    <CardPage>
      <RecordCard style={styles.card}>
        <Loaded data={store.data} load={store.load} loadsOnTurn inCard>
          {(data) => (
            <>
              {data.map((entry, index) => (
                <HistoryItemView key={entry.id} recordItem={entry} isFirst={!index} isLast={index === data.length - 1} />
              ))}
              {data.length > 0 ? (
                <MoreButton onPress={() => navigate('StuOperationHistoryScreen', { stuId: id, stuSignedType })} />
              ) : (
                <EmptyView inCard emptyType={EmptyType.EmptyTypeNoData} emptyText="暂时还没有操作记录哦~" />
              )}
            </>
          )}
        </Loaded>
      </RecordCard>
    </CardPage>
  );
});

const styles = StyleSheet.create({
  card: { paddingTop: 20 },
});
