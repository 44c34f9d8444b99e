import { action, computed, observable } from 'mobx';
import { ListStore } from '../../../ui/paging';
import { AttendanceStatisticsApi, type DayCounts, type DetailsQuery, type PersonDay } from '../AttendanceStatisticsApi';
import { AttendanceStatusKey as Key, AttendanceStatusLabels } from '../statuses';

export interface StaffDayParams {
  orgId: string;
  dateTime: string;
  /** The counts that the day's page already showed. */
  cardRecordDetail?: DayCounts;
}

/** The order of the chips. */
const counted = [
  Key.haveAttendanceCount,
  Key.normal,
  Key.noAttendance,
  Key.late,
  Key.lackCard,
  Key.restCard,
  Key.noPlanCard,
  Key.field,
  Key.leaveEarly,
];

/** Those who were in one state on the day. How many are in each is asked for together with them, so that every number fits its rows. */
export class StaffDayStore extends ListStore<PersonDay> {
  protected readonly idOf = ({ userId }: PersonDay) => userId;
  @observable accessor currentSelectStatus: Key;
  @observable.ref private accessor counts: DayCounts;

  constructor(
    readonly day: StaffDayParams,
    status: Key,
  ) {
    super();
    this.currentSelectStatus = status;
    this.counts = day.cardRecordDetail ?? {};
  }

  @computed get cardRecordData() {
    return Object.fromEntries(counted.map((key) => [key, this.counts[key] ?? 0])) as Record<Key, number>;
  }

  protected readonly fetch = async (query: DetailsQuery, page: number, size: number) => {
    const [reply] = await Promise.all([AttendanceStatisticsApi.getDetails(query, page, size), page === 1 && this.loadCounts()]);
    return reply;
  };

  private async loadCounts() {
    const { orgId, dateTime } = this.day;
    this.setCounts(await AttendanceStatisticsApi.getRecordRealTimeTtatistics(orgId, dateTime));
  }

  protected request(): DetailsQuery {
    const { orgId, dateTime } = this.day;
    return { attendanceType: this.currentSelectStatus, total: this.cardRecordData[this.currentSelectStatus], dateTime, orgId };
  }

  /** Leaves out the count that the caller knew: it grows while people come in, but the question stays the same. */
  protected queryOf({ total: _, ...query }: DetailsQuery) {
    return query;
  }

  @computed get statusLabels() {
    return AttendanceStatusLabels.getStatusLabel(this.cardRecordData).map((label) => ({
      ...label,
      checked: label.status === this.currentSelectStatus,
    }));
  }

  /** Removes the rows of the former state at once, so that they never stand under the new one. */
  @action.bound onChangeLabel(status: Key) {
    if (status !== this.currentSelectStatus) this.dropRows();
    this.currentSelectStatus = status;
    void this.reload();
  }

  @action private setCounts(counts: DayCounts) {
    this.counts = counts;
  }
}
