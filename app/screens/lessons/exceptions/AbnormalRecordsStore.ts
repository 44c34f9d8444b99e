import type { SubmitDays } from '../../../crm/SubmitDaysScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { RouteKey } from '../../../navigation/routeTypes';
import { CourseApi, type ExceptionRecordRow, type ExceptionRecordsRequest } from '../../../services/timetables/CourseApi';
import { AbnormalCourseType } from '../../../services/timetables/ExceptionRecord';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import type { FilterParams } from '../../../ui/filter/FilterStore';
import { ListStore, ListTabsStore } from '../../../ui/paging';

/** The records of one kind. */
export class AbnormalRecordsListStore extends ListStore<ExceptionRecordRow, SubmitDays> {
  protected readonly fetch = CourseApi.getExceptionRecordsList;
  protected readonly toast = '加载中...';

  constructor(
    readonly name: string,
    private readonly type: AbnormalCourseType,
    /** Shows one of them. */
    readonly detail: RouteKey,
  ) {
    super();
  }

  /** Both days belong to the range. One of them alone does not filter anything. */
  protected request(): ExceptionRecordsRequest {
    const { startDate, endDate } = this.params;
    return {
      type: this.type,
      studentGroupName: this.searchString,
      ...(startDate && endDate && { startTime: startOfDay(startDate), endTime: endOfDay(endDate) }),
    };
  }
}

export class AbnormalRecordsStore extends ListTabsStore<AbnormalRecordsListStore> {
  constructor() {
    super([
      new AbnormalRecordsListStore('请假', AbnormalCourseType.leave, 'AttendClassLeaveDetailScreen'),
      new AbnormalRecordsListStore('未消课', AbnormalCourseType.notConsumed, 'NotEndClassDetailScreen'),
      new AbnormalRecordsListStore('已消课', AbnormalCourseType.consumed, 'EndClassDetailScreen'),
    ]);
  }

  openFilter = () => {
    const { params: filter, setFilter: callBack } = this.shown;
    navigate('AbnormalRecordFilterScreen', { filter, callBack } satisfies FilterParams<SubmitDays>);
  };
}
