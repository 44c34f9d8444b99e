import type { StudentRecord } from '../../services/students/StudentRecord';
import { CountLine, ListPage } from '../../ui/paging';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import type { OwnStudentsStore } from './OwnStudentsStore';

interface OwnStudentsListProps {
  store: OwnStudentsStore;
  rowHeight: (student: StudentRecord) => number;
  renderRow: (student: StudentRecord) => React.ReactElement;
}

/** The page of one tab. */
export const OwnStudentsList = ({ store, ...rows }: OwnStudentsListProps) => (
  <ListPage
    {...rows}
    store={store}
    search={{ placeholder: '请输入学员姓名/学校名称' }}
    renderHead={() => (store.pageData.length ? <CountLine title="学员总数(人): " count={store.total} /> : null)}
    renderEmpty={() => (
      <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText={store.searchString ? '没有符合条件的学员哟~' : '暂时还没有学员哦~'} />
    )}
  />
);
