import { observer } from 'mobx-react';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { CourseSearchApi, type StudentLessonDetail } from '../../../services/timetables/CourseSearchApi';
import type { ScheduleCell } from '../week/mergeWeek';
import { ScheduleView } from '../week/ScheduleView';
import { calendarStyle } from '../week/sizes';
import { StudentLessonDetailSheet } from './LessonSheet';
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
  store = new StuScheduleStore(this.params.studentId!);

  componentDidMount() {
    void this.store.getScheduleData();
  }

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={() => <CalendarButton style={calendarStyle} onChange={store.getScheduleData} />} />
        <ScheduleView store={store.week} onWeekChange={store.getScheduleData} onClickSchedule={store.onClickSchedule} />
        <StudentLessonDetailSheet visible={store.isShowDetailModalView} data={store.courseDetail} onRequestClose={store.closeDetail} />
      </>
    );
  }
}
