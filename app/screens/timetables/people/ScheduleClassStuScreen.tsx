import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListPage, PlainListStore } from '../../../ui/paging';
import { type ClassGroupRecord, type GroupStudent, TimetableScheduleApi } from '../scheduling/api';
import { CARD_HEIGHT, GroupStudentCard } from './GroupStudentCard';
import { renderNoStudents, StudentCount } from './LessonStudentList';

const renderRow = (student: GroupStudent) => <GroupStudentCard student={student} />;

/** The students of a class group. */
export class ScheduleClassStuScreen extends BaseScreen<{ classData: ClassGroupRecord }> {
  store = new PlainListStore(
    TimetableScheduleApi.getScheduleStudent,
    { studentGroupId: this.params.classData.id },
    { searchedFields: ['studentName', 'schoolName'], toast: '加载中', idOf: ({ studentId }) => studentId },
  );

  render() {
    const { store } = this;
    return (
      <ListPage
        store={store}
        search={{ placeholder: '请输入学员姓名/学校名称' }}
        renderHead={() => <StudentCount count={store.total} />}
        rowHeight={CARD_HEIGHT}
        renderRow={renderRow}
        renderEmpty={renderNoStudents}
      />
    );
  }
}
