import { action, observable } from 'mobx';
import type { ScheduleDay } from '../../../services/timetables/WeekRecord';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { ScheduleCell } from '../week/mergeWeek';
import { ScheduleViewStore } from '../week/ScheduleViewStore';
import type { TappedLesson } from './LessonSheet';

interface WeekSource<Detail> {
  getWeek: (date?: Date) => Promise<ScheduleDay[]>;
  getLesson: (scheduleId: string) => Promise<Detail>;
}

/** Somebody's week, and the lesson of it that is looked at. */
export class LessonWeekStore<Detail extends object> {
  @observable.ref accessor courseDetail: TappedLesson<Detail> | undefined;
  @observable accessor isShowDetailModalView = false;
  readonly week: ScheduleViewStore;

  constructor(private readonly source: WeekSource<Detail>) {
    this.week = new ScheduleViewStore(source.getWeek, '加载中');
  }

  openLesson = ({ group, day }: Pick<ScheduleCell, 'group' | 'day'>) =>
    LazyRequest(async () => this.show({ ...(await this.source.getLesson(group!.scheduleId)), day, groupId: group!.id }), '获取排课信息');

  @action private show(detail: TappedLesson<Detail>) {
    this.courseDetail = detail;
    this.isShowDetailModalView = true;
  }

  @action.bound closeDetail() {
    this.isShowDetailModalView = false;
  }
}
