import { BaseScreen } from '../../../navigation/BaseScreen';
import { CourseSearchApi } from '../../../services/timetables/CourseSearchApi';
import { LessonStudentList } from './LessonStudentList';
import { LessonStudentsStore } from './LessonStudentsStore';

/** The students of a class group in one of its lessons, with the hours that they have left. */
export class TeacherGroupDetailScreen extends BaseScreen<{ studentGroupId: string; scheduleId: string }> {
  store = new LessonStudentsStore(CourseSearchApi.getStudentsInTeacherSchedule, {
    studentGroupId: this.params.studentGroupId,
    scheduleId: this.params.scheduleId,
  });

  render() {
    return <LessonStudentList store={this.store} showsHours />;
  }
}
