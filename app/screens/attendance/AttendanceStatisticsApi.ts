import { apiHzClient } from '../../services/http/HttpClient';
import { pagedPost } from '../../services/http/pagedCalls';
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

/** The attendance of those whom the user manages. */
export class AttendanceStatisticsApi {
  static getRecordRealTimeTtatistics = async (orgId: string, startToTime: string) =>
    (await apiHzClient.post<DayCounts>('attendance/getRecordRealTimeTtatistics', { orgId, startToTime })) ?? {};

  static getIntervalStatistics = async (query: RangeQuery) =>
    (await apiHzClient.post<RangeTotals>('attendance/getTypeStatistics', query)) ?? {};

  static getTypeStatistics = pagedPost<PersonRange, RangeQuery & { cardType: RangeField }>('attendance/getRangeDetails', apiHzClient);

  static getDetails = pagedPost<PersonDay, DetailsQuery>('attendance/getDetails', apiHzClient);

  static getPersonCardRecord = pagedPost<PersonDay, PersonSearch>('attendance/getPersonRecord', apiHzClient);

  static getPersonStatics = async (query: Omit<RangeQuery, 'orgId'> & { userId: string }) =>
    (await apiHzClient.post<PersonStatistics>('/attendance/getUserRecord', query)) ?? {};

  static getPersonalMonthly = async (startTime: string, endTime: string, userId: string, dateType?: RangeType) =>
    (await apiHzClient.post<MonthSignData>('attendance/getPersonalMonthly', { startTime, endTime, userId, dateType })) ?? {};
}
