import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { CourseApi, type ExceptionRecordRow, type ExceptionRecordsRequest } from '../../../services/timetables/CourseApi';
import { AbnormalCourseType } from '../../../services/timetables/ExceptionRecord';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';

export interface SubmissionDays {
  startTime?: Date;
  endTime?: Date;
}

/** The records of one kind. */
export class AbnormalRecordsListStore extends ListStore<ExceptionRecordRow, SubmissionDays> {
  protected readonly fetch = CourseApi.getExceptionRecordsList;
  protected readonly toast = '加载中...';

  constructor(private readonly type: AbnormalCourseType) {
    super();
  }

  /** Both days count whole; one alone says nothing. */
  protected request(): ExceptionRecordsRequest {
    const { startTime, endTime } = this.params;
    return {
      type: this.type,
      studentGroupName: this.searchString || undefined,
      ...(startTime && endTime && { startTime: startOfDay(startTime), endTime: endOfDay(endTime) }),
    };
  }
}

/** The three kinds, each with its own search and filter. */
export class AbnormalRecordsStore {
  readonly tabs = (
    [
      ['请假', AbnormalCourseType.leave, 'AttendClassLeaveDetailScreen'],
      ['未消课', AbnormalCourseType.notConsumed, 'NotEndClassDetailScreen'],
      ['已消课', AbnormalCourseType.consumed, 'EndClassDetailScreen'],
    ] as const
  ).map(([name, type, route]) => ({
    name,
    list: new AbnormalRecordsListStore(type),
    open: ({ id }: ExceptionRecordRow) => navigate(route, { id }),
  }));
  @observable accessor curTypeIndex = 0;

  @computed get shown() {
    return this.tabs[this.curTypeIndex].list;
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('AbnormalRecordFilterScreen', {
      ...params,
      callBack: (startTime?: Date, endTime?: Date) => setFilter({ startTime, endTime }),
    });
  };
}
