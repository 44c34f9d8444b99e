import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CourseSearchApi, type StudentLessonDetail } from '../../../services/timetables/CourseSearchApi';
import type { ScheduleCell } from '../week/mergeWeek';
import { StudentLessonDetailSheet } from './LessonSheet';
import { LessonWeek } from './LessonWeek';
import { LessonWeekStore } from './LessonWeekStore';

export class StuScheduleStore extends LessonWeekStore<StudentLessonDetail> {
  constructor(studentId: string) {
    super({
      getWeek: (date) => CourseSearchApi.getStudentCourseList(studentId, date),
      getLesson: (id) => CourseSearchApi.getStudentCourseDetail(id, studentId),
    });
  }

  onClickSchedule = (cell: ScheduleCell) => {
    if (cell.group) void this.openLesson(cell);
  };
}

/** A student's week. */
@observer
export class StuScheduleScreen extends BaseScreen<{ studentId: string; title?: string }> {
  store = new StuScheduleStore(this.params.studentId);

  render() {
    const { store } = this;
    return (
      <>
        <LessonWeek week={store.week} onClickSchedule={store.onClickSchedule} />
        <StudentLessonDetailSheet visible={store.isShowDetailModalView} data={store.courseDetail} onRequestClose={store.closeDetail} />
      </>
    );
  }
}
