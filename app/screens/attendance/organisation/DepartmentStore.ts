import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import { getDepartmentList, type ManagedDepartment } from '../../../services/attendance/departments';
import { LazyRequest } from '../../../ui/loading/attempt';
import { AskedStore } from '../AskedStore';
import { AttendanceStatisticsApi, type DayCounts, type RangeTotals } from '../AttendanceStatisticsApi';
import { type AttendanceRange, getTimeInterval, toRequest } from '../figures/ranges';

export interface DayQuestion {
  orgId: string;
  date: Date;
}

export type RangeQuestion = AttendanceRange & { orgId: string };

/** Without an id it stands for everything. */
const ALL: ManagedDepartment = { id: '', name: '全校区' };

/** The departments whose attendance the user may see, and the figures of the chosen one. */
export class DepartmentStore {
  @observable.ref accessor departments: ManagedDepartment[] | undefined;
  @observable.ref accessor current: ManagedDepartment | undefined;
  day?: AskedStore<DayQuestion, DayCounts>;
  range?: AskedStore<RangeQuestion, RangeTotals>;

  constructor(private readonly hasWholeCampus: boolean) {}

  /** The figures of the whole campus don't wait for its departments. */
  load = () => {
    if (this.hasWholeCampus) this.begin(ALL);
    return LazyRequest(async () => {
      const own = await getDepartmentList();
      this.setDepartments(this.hasWholeCampus ? [ALL, ...own] : own);
    }, '加载中...');
  };

  @action private setDepartments(departments: ManagedDepartment[]) {
    const [first] = departments;
    this.departments = departments;
    this.current = first;
    if (first) this.begin(first);
  }

  private begin(first: ManagedDepartment) {
    if (this.day) return;
    this.day = new AskedStore({ orgId: first.id, date: dayjs().toDate() }, ({ orgId, date }) =>
      AttendanceStatisticsApi.getRecordRealTimeTtatistics(orgId, date.toISOString()),
    );
    this.range = new AskedStore({ orgId: first.id, ...getTimeInterval('week') }, (range) =>
      AttendanceStatisticsApi.getIntervalStatistics({ ...toRequest(range), orgId: range.orgId }),
    );
    void this.day.load();
    void this.range.load();
  }

  /** Both pages keep their date and range. */
  @action.bound choose(department: ManagedDepartment) {
    this.current = department;
    this.day!.ask({ ...this.day!.question, orgId: department.id });
    this.range!.ask({ ...this.range!.question, orgId: department.id });
  }

  chooseDate = (date: Date) => this.day!.ask({ ...this.day!.question, date });

  /** Figures that stay open over the night go on to the new day, unless another day than the last one was chosen. */
  followDay = (lastDay: string) => {
    if (dayjs(this.day?.question.date).isSame(lastDay, 'day')) this.chooseDate(dayjs().toDate());
  };

  chooseRange = (range: AttendanceRange) => this.range!.ask({ ...range, orgId: this.current!.id });

  /** The department and the day in which the search looks. */
  @computed get searched() {
    return { orgId: this.current?.id, dateTime: dayjs(this.day?.question.date).toDate() };
  }
}
