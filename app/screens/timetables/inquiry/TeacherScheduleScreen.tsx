import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CourseSearchApi, type TeacherLessonDetail } from '../../../services/timetables/CourseSearchApi';
import type { ScheduleCell } from '../week/mergeWeek';
import { TeacherLessonDetailSheet } from './LessonSheet';
import { openLessonStudents } from './lessonStudents';
import { LessonWeek } from './LessonWeek';
import { LessonWeekStore } from './LessonWeekStore';
import { SlotAttributeSheet } from './SlotAttributeSheet';

export class TeacherScheduleStore extends LessonWeekStore<TeacherLessonDetail> {
  @observable.ref accessor grayModalViewData: ScheduleCell | undefined;
  @observable accessor isShowGrayModalView = false;

  constructor(teacherId: string, day?: string) {
    super({
      getWeek: (date) => CourseSearchApi.getTeacherCourseList(teacherId, date),
      getLesson: CourseSearchApi.getTeacherCourseDetail,
    });
    if (day) this.week.want(new Date(day));
  }

  @action.bound onClickSchedule(cell: ScheduleCell) {
    if (cell.group) void this.openLesson(cell);
    else if (cell.rule) {
      this.grayModalViewData = cell;
      this.isShowGrayModalView = true;
    }
  }

  @action.bound closeRule() {
    this.isShowGrayModalView = false;
  }

  onViewerMoreStudent = () => {
    this.closeDetail();
    openLessonStudents(this.courseDetail!);
  };
}

interface TeacherScheduleParams {
  teacherId: string;
  title?: string;
  /** In the week that is shown first; otherwise that is the current one. */
  day?: string;
}

/** A teacher's week: lessons, and what the other slots were set aside for. */
@observer
export class TeacherScheduleScreen extends BaseScreen<TeacherScheduleParams> {
  store = new TeacherScheduleStore(this.params.teacherId, this.params.day);

  render() {
    const { store } = this;
    return (
      <>
        <LessonWeek week={store.week} onClickSchedule={store.onClickSchedule} />
        <SlotAttributeSheet visible={store.isShowGrayModalView} data={store.grayModalViewData} onRequestClose={store.closeRule} />
        <TeacherLessonDetailSheet
          visible={store.isShowDetailModalView}
          data={store.courseDetail}
          onRequestClose={store.closeDetail}
          onViewerMoreStudent={store.onViewerMoreStudent}
        />
      </>
    );
  }
}
