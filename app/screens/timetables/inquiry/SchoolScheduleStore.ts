import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import {
  CourseSearchApi,
  type SchoolDayRequest,
  type SchoolScheduleRow,
  type TeacherLessonDetail,
} from '../../../services/timetables/CourseSearchApi';
import type { CourseStatus } from '../../../services/timetables/CourseStatus';
import type { TeacherDayLesson } from '../../../services/timetables/mergeSchoolSchedule';
import { weekdayOf } from '../../../services/timetables/weeks';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';
import { ListStore, type PagedList } from '../../../ui/paging';
import type { TappedLesson } from './LessonSheet';
import { openLessonStudents } from './lessonStudents';

export interface SchoolDayFilter {
  teachers?: StaffUser[];
  timetableStatuses?: CourseStatus[];
  sequences?: number[];
  /** Names. */
  subjects?: string[];
}

const TEXT = '数据加载中...';

/** The lessons of one day. They arrive slot by slot, and are shown by teacher. */
export class SchoolScheduleStore extends ListStore<SchoolScheduleRow, SchoolDayFilter> {
  /** The day that is shown. */
  @observable.ref accessor date: Date;
  @observable accessor totalCourse = 0;
  @observable accessor isShowDetailModalView = false;
  @observable.ref accessor courseDetail: TappedLesson<TeacherLessonDetail> | undefined;
  protected readonly toast = TEXT;
  protected readonly emptiesAtOnce = true;
  /** A lesson has a row for each of its teachers and slots. */
  protected readonly idOf = ({ teacherId, scheduleId, startTime }: SchoolScheduleRow) => [teacherId, scheduleId, startTime].join();
  private wanted: Date;
  private readonly begin = newestOnly();

  constructor(date = dayjs().toDate()) {
    super();
    this.date = this.wanted = date;
  }

  @computed get dateDisplay() {
    return `${dayjs(this.date).format('YYYY/MM/DD')} ${weekdayOf(this.date)}`;
  }

  @computed get scheduleData() {
    return CourseSearchApi.mergeSchoolSchedule(this.pageData);
  }

  /** The list has a row for each teacher. */
  @computed get wrappedData() {
    return this.scheduleData.length ? [{ items: this.scheduleData as any[] }] : [];
  }

  protected readonly fetch = async (request: SchoolDayRequest, page: number, size: number) => {
    if (page > 1) return CourseSearchApi.getSchoolSchedule(request, page, size);
    const isNewest = this.begin();
    try {
      const [first, { courseTotal }] = await Promise.all([
        CourseSearchApi.getSchoolSchedule(request, page, size),
        CourseSearchApi.getSchoolSchedule(request, 1, 1),
      ]);
      if (isNewest()) this.setDay(request.date, courseTotal ?? 0);
      return first;
    } catch (error) {
      // The lessons on the screen still belong to the former day, so that one is shown again.
      if (isNewest()) this.wanted = this.date;
      throw error;
    }
  };

  protected request(): SchoolDayRequest {
    const { teachers, ...filters } = this.params;
    const name = this.searchString;
    return {
      ...filters,
      ...(teachers?.length && { teachers: teachers.map(({ userId }) => userId) }),
      date: this.wanted,
      ...(name && { searchCriteria: { type: 'allName', name } }),
    };
  }

  /** Leaves the date out: when another day does not load, the lessons stay, and so does the date above them. */
  protected queryOf({ date: _, ...query }: SchoolDayRequest) {
    return query;
  }

  @action private setDay(date: Date, courseTotal: number) {
    this.date = date;
    this.totalCourse = courseTotal;
  }

  onCalendarChange = (date: Date) => {
    this.wanted = date;
    void this.reload();
  };

  onPrevDay = () => this.turn(-1);

  onNextDay = () => this.turn(1);

  /** From the day that was asked for last: whoever taps twice wants to go two days on. */
  private turn(days: number) {
    this.onCalendarChange(dayjs(this.wanted).add(days, 'day').toDate());
  }

  @action.bound async onLoading(list?: PagedList) {
    await LazyRequest(() => super.onLoading(list), TEXT);
  }

  @action.bound setFilterParams(filter: SchoolDayFilter) {
    this.params = filter;
    void this.reload();
  }

  @action.bound setSearchString(text: string) {
    this.searchString = text;
    void this.reload();
  }

  onClickColorGrid = ({ scheduleId, groupId }: TeacherDayLesson) =>
    LazyRequest(async () => {
      // Meanwhile another day may come.
      const day = weekdayOf(this.date);
      this.openDetail({ ...(await CourseSearchApi.getTeacherCourseDetail(scheduleId)), day, groupId });
    }, '获取排课信息');

  @action private openDetail(detail: TappedLesson<TeacherLessonDetail>) {
    this.courseDetail = detail;
    this.isShowDetailModalView = true;
  }

  @action.bound onCloseDetailModalView() {
    this.isShowDetailModalView = false;
  }

  onViewerMoreStudent = () => {
    this.onCloseDetailModalView();
    openLessonStudents(this.courseDetail!);
  };
}
