import { type ReactElement, useCallback, useState } from 'react';
import type { LessonStudent } from '../../../services/timetables/CourseRecord';
import { CountLine, ListPage, type ListStore } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { ColorPool } from '../week/colors';
import { LessonStudentRow, ROW_HEIGHT } from './LessonStudentRow';

/** An empty list shows no count. */
export const StudentCount = ({ count }: { count: number }) => (count ? <CountLine title="班组学员总数(人):" count={count} /> : null);

export const renderNoStudents = (): ReactElement => <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="未查询到相关信息~" />;

/** The students of a lesson, loaded whenever the screen comes to the front. */
export function LessonStudentList({ store, showsHours }: { store: ListStore<LessonStudent>; showsHours?: boolean }) {
  const [gradeColors] = useState(() => new ColorPool());
  const renderRow = useCallback(
    (student: LessonStudent) => <LessonStudentRow student={student} gradeColor={gradeColors.of(student.grade)} showsHours={showsHours} />,
    [gradeColors, showsHours],
  );
  return (
    <ListPage
      store={store}
      loadsOnFocus
      search={{ placeholder: '请输入学员姓名' }}
      renderHead={() => <StudentCount count={store.total} />}
      rowHeight={ROW_HEIGHT}
      renderRow={renderRow}
      renderEmpty={renderNoStudents}
    />
  );
}
