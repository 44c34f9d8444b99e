import { apiClient } from '../../../services/http/HttpClient';
import type { LockStatus, ScheduleDay } from '../../../services/timetables/WeekRecord';

export interface PersonRange {
  personMin: number;
  personMax: number;
}

export interface SlotRuleRequest {
  status: LockStatus;
  date: Date;
  sequence: number;
  /** Names. */
  grades?: string[];
  subjects?: string[];
  studentGroup?: PersonRange[];
  /** Missing for the user's own timetable. */
  teacherId?: string;
}

/** `weekStatus` 1 leaves every other week out. */
export interface Repetition {
  id: string;
  weekTotal: number;
  weekStatus: 0 | 1;
}

/** Rules of a chosen teacher's slots, and the weeks of both timetables. */
export class TimetableRuleApi {
  static getTeacherSchedule = (date: Date, teacherId: string) =>
    apiClient.getList<ScheduleDay>('timetable/teacher', { params: { date, teacherId } });

  static getTeacherScheduleMine = (date: Date) => apiClient.getList<ScheduleDay>('timetable/teacher/my', { params: { date } });

  static setScheduleRule = (request: SlotRuleRequest) => apiClient.post('timetable/rule', { ...request });

  static delScheduleRule = (id: string) => apiClient.delete('timetable/rule', { params: { id } });

  static batchSetScheduleRule = (id: string, teacherId: string, weekTotal: number, weekStatus: 0 | 1) =>
    apiClient.post('timetable/rule/batch', { id, teacherId, weekTotal, weekStatus });

  /** Only `false` means that a deletion over these days would skip nothing. */
  static batchDelSkip = (id: string, startDate: Date, endDate: Date) =>
    apiClient.get<boolean>('timetable/rule/skip', { params: { id, startDate, endDate } });

  static batchDel = (id: string, startDate: Date, endDate: Date) =>
    apiClient.delete('timetable/rule/batch', { params: { id, startDate, endDate } });
}

/** The same for the rules of the user's own slots. */
export class MyTimetableRuleApi {
  static setSchedule = (request: SlotRuleRequest) => apiClient.post('timetable/my/rule', request);

  static delSchedule = (id: string) => apiClient.delete('timetable/my/rule', { params: { id } });

  static batchSetSchedule = (request: Repetition) => apiClient.post('timetable/my/rule/batch', request);

  static batchDelScheduleSkip = (id: string, startDate: Date, endDate: Date) =>
    apiClient.get<boolean>('timetable/my/rule/skip', { params: { id, startDate, endDate } });

  static batchDelSchedule = (id: string, startDate: Date, endDate: Date) =>
    apiClient.delete('timetable/my/rule/batch', { params: { id, startDate, endDate } });
}
