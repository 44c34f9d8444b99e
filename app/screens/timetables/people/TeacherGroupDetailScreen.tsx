import { BaseScreen } from '../../../navigation/BaseScreen';
import { CourseSearchApi } from '../../../services/timetables/CourseSearchApi';
import { PlainListStore } from '../../../ui/paging';
import { LessonStudentList } from './LessonStudentList';

/** The students of a class group in one of its lessons, with the hours that they have left. */
export class TeacherGroupDetailScreen extends BaseScreen<{ studentGroupId: string; scheduleId: string }> {
  store = new PlainListStore(
    CourseSearchApi.getStudentsInTeacherSchedule,
    { studentGroupId: this.params.studentGroupId, scheduleId: this.params.scheduleId },
    { searchedFields: ['name'] },
  );

  render() {
    return <LessonStudentList store={this.store} showsHours />;
  }
}
