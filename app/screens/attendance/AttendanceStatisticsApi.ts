import { apiHzClient } from '../../services/http/HttpClient';
import type { PathTo } from '../../services/http/PathTo';
import type { MonthSignData, PersonStatistics, RangeType } from './records';
import type { AttendanceStatusKey } from './statuses';

/** How many persons are in each state on one day. */
export type DayCounts = Partial<Record<`${AttendanceStatusKey}` | 'shouldHaveAttendanceCount', number>>;

/** The figures that open a list of the persons behind them. */
export type RangeField = 'aveWorkTime' | 'late' | 'leaveEarly' | 'lackCard' | 'absenteeism' | 'field';

export interface RangeQuery {
  dateType: RangeType;
  /** A department; empty for the whole campus. */
  orgId: string;
  startTime: string;
  endTime: string;
}

/** Numbers of persons, except for the average working time, which is in minutes. */
export type RangeTotals = Partial<Record<RangeField | 'haveAttendance', number>>;

export interface AttendancePerson {
  userId: string;
  userName: string;
  url?: string;
}

/** One person's figures of a range: times, days and minutes. */
export interface PersonRange extends AttendancePerson, Partial<Record<RangeField, number>> {
  haveAttendance?: number;
  lateTime?: number;
  leaveEarlyTime?: number;
}

export interface PersonDay extends AttendancePerson {
  cardTypeList?: string[];
  /** The same states. The list of one kind of persons has them under this name. */
  cardStatus?: string[];
}

export interface DetailsQuery {
  /** The state that is asked for stands either here or in `cardStatus`. */
  attendanceType?: string;
  cardType?: string;
  /** The count that the caller knows already. */
  total?: number;
  dateTime?: string;
  orgId?: string;
}

export interface PersonSearch {
  orgId?: string;
  dateTime?: string | Date;
  name?: string;
}

const paged =
  <Row, Query extends object>(path: PathTo<Row>) =>
  (query: Query, page: number, size: number) =>
    apiHzClient.postPage<Row>(path, { ...query, page, size });

/** The attendance of those whom the user manages. */
export class AttendanceStatisticsApi {
  static getRecordRealTimeTtatistics = async (orgId: string, startToTime: string) =>
    (await apiHzClient.post<DayCounts>('attendance/getRecordRealTimeTtatistics', { orgId, startToTime })) ?? {};

  static getIntervalStatistics = async (query: RangeQuery) =>
    (await apiHzClient.post<RangeTotals>('attendance/getTypeStatistics', query)) ?? {};

  static getTypeStatistics = paged<PersonRange, RangeQuery & { cardType: RangeField }>('attendance/getRangeDetails');

  static getDetails = paged<PersonDay, DetailsQuery>('attendance/getDetails');

  static getPersonCardRecord = paged<PersonDay, PersonSearch>('attendance/getPersonRecord');

  static getPersonStatics = (query: Omit<RangeQuery, 'orgId'> & { userId: string }) =>
    apiHzClient.postRecord<PersonStatistics>('/attendance/getUserRecord', query);

  static getPersonalMonthly = (startTime: string, endTime: string, userId: string, dateType?: RangeType) =>
    apiHzClient.postRecord<MonthSignData>('attendance/getPersonalMonthly', { startTime, endTime, userId, dateType });
}
