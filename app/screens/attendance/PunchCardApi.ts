import { apiHzClient } from '../../services/http/HttpClient';
import type { CardType, DaySignData, MonthSignData, PersonStatistics, RangeType, ShiftPlan } from './records';

export interface SignQuery {
  /** Local midnight of the day; without it the platform answers for its current attendance day. */
  dateTime?: string;
  /** A colleague; without it the user. */
  userId?: string;
}

/** Without coordinates it only adds remark and photos to a punch. */
export interface PunchEntry {
  cardType?: CardType;
  longitude?: number;
  latitude?: number;
  poi?: string;
  photo: string[];
  remark?: string;
}

const save = (entry: PunchEntry) => apiHzClient.post('attendanceCard/saveOrUpdate', entry);

/** The user's own attendance. */
export class PunchCardApi {
  static getSignData = (query: SignQuery, isQuiet?: boolean) =>
    apiHzClient.getRecord<DaySignData>('attendanceCard/getCard', { params: { ...query }, isQuiet });

  static sendSignRequest = (entry: PunchEntry) => save({ ...entry });

  static getClassesDetail = (ids: string[]) => apiHzClient.postList<ShiftPlan>('/plan/getPlanByIds', ids);

  static getClassesWeeks = async (dateType: RangeType, startTime: string, endTime: string) =>
    (await apiHzClient.post<PersonStatistics>('/attendance/getUserRecord', { dateType, startTime, endTime })) ?? {};

  static getMonthSign = async (startTime: string, endTime: string) =>
    (await apiHzClient.post<MonthSignData>('/attendance/getMonthly', { startTime, endTime })) ?? {};

  static setSign = (cardType: CardType, poi: string, remark: string, latitude: number, longitude: number, photo: string[]) =>
    save({ cardType, latitude, longitude, poi, remark, photo });
}
