import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListPage, ListStore } from '../../../ui/paging';
import { type ClassGroupRecord, type GroupStudent, type GroupStudentRequest, TimetableScheduleApi } from '../scheduling/api';
import { CARD_HEIGHT, GroupStudentCard } from './GroupStudentCard';
import { renderNoStudents, StudentCount } from './LessonStudentList';

class ScheduleClassStuStore extends ListStore<GroupStudent> {
  protected readonly fetch = TimetableScheduleApi.getScheduleStudent;
  protected readonly toast = '加载中';
  protected readonly idOf = ({ studentId }: GroupStudent) => studentId;

  constructor(private readonly studentGroupId: string) {
    super();
  }

  /** The text is looked for in the names of students and of schools. */
  protected request(): GroupStudentRequest {
    const text = this.searchString;
    return { studentGroupId: this.studentGroupId, studentName: text, schoolName: text };
  }
}

const renderRow = (student: GroupStudent) => <GroupStudentCard student={student} />;

/** The students of a class group. */
export class ScheduleClassStuScreen extends BaseScreen<{ classData: ClassGroupRecord }> {
  store = new ScheduleClassStuStore(this.params.classData.id);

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
