import { navigate } from '../../../../navigation/NavigationService';
import { CountLine, ListPage } from '../../../../ui/paging';
import { AutoFocusSearchBar } from '../../../../ui/views/AutoFocusSearchBar';
import { EmptyView } from '../../../../ui/views/EmptyView';
import { OnEventInFront } from '../../../../ui/views/OnEvent';
import { AddScoreFooter } from '../AddScoreFooter';
import type { StudentScore } from '../ScoreRecord';
import { STU_SCORE_HEIGHT, StuScoreItem } from './StuScoreItem';
import type { StuScoreListStore } from './StuScoreListStore';

interface StuScoreListTabProps {
  tabLabel: string;
  store: StuScoreListStore;
  student: { id: string; name: string; sn: string };
}

const renderRow = (score: StudentScore) => <StuScoreItem data={score} />;

export const StuScoreListTab = ({ store, student }: StuScoreListTabProps) => (
  <>
    <OnEventInFront name="MyStuScoreListRefresh" run={store.reloadInPlace} />
    <AutoFocusSearchBar placeholder="请输入测试名称或操作人姓名" isFocus={false} onSubmit={store.onSubmit} onCancel={store.endSearch} />
    <ListPage
      store={store}
      renderHead={() => (store.pageData.length ? <CountLine title="共有成绩(条)：" count={store.total} /> : null)}
      rowHeight={STU_SCORE_HEIGHT}
      renderRow={renderRow}
      renderEmpty={() => <EmptyView emptyText="暂时还没有信息" />}
    >
      <AddScoreFooter onPress={() => navigate('MyStuScoreAddScreen', student)} />
    </ListPage>
  </>
);
