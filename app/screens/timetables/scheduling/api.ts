import { apiClient } from '../../../services/http/HttpClient';
import { pagedPost } from '../../../services/http/pagedCalls';
import type { ScheduleDay } from '../../../services/timetables/WeekRecord';
import type { TimeRange } from '../../../services/timetables/weeks';

export interface ClassGroupRecord {
  id: string;
  sn: string;
  name: string;
  enableScheduling?: boolean | 0 | 1;
  studentNames?: string[];
  /** The card whose hours pay the group's lessons. */
  periodCardName: string;
  subject: string;
  teachers?: { id: string; name: string }[];
  /** Hours that can still be scheduled. */
  residueSchedulePeriod?: number;
  /** Between these days the group may have lessons. */
  scheduleDateStart?: string;
  scheduleDateEnd?: string;
}

export interface ClassGroupFilter {
  enableScheduling?: 0 | 1;
  /** 1 for groups of one student. */
  studentGroupType?: 1 | 2;
  hasTeacher?: 0 | 1;
  /** Names. */
  subjects?: string[];
  scheduleDateStart?: Date | string;
  scheduleDateEnd?: Date | string;
  residueSchedulePeriodMin?: number;
  residueSchedulePeriodMax?: number;
}

export type GroupOrder = 'allocTimeASC' | 'allocTimeDESC' | 'residueSchedulePeriodASC' | 'residueSchedulePeriodDESC';

export interface ClassGroupRequest extends ClassGroupFilter {
  orders: GroupOrder;
  /** The list has every group in which one of these three is found. */
  studentGroupName?: string;
  studentName?: string;
  teacherName?: string;
}

/** A lesson that was scheduled. */
export interface ScheduleDetailRecord {
  /** The reply does not have the two ids: the caller adds them. */
  scheduleId: string;
  teacherId: string;
  date: string;
  scheduleTimes?: TimeRange[];
  name: string;
  sn: string;
  periodCardName: string;
  studentNames?: string[];
  subject: string;
  teacherName: string;
  schedulePerson: string;
  visibleDelBtn?: boolean;
  visibleBtn?: boolean;
}

export interface GroupStudentRequest {
  studentGroupId: string;
  /** The list has every student in whom one of these two is found. */
  studentName?: string;
  schoolName?: string;
}

export interface GroupStudent {
  studentId: string;
  studentName: string;
  gender: 0 | 1;
  gradeName: string;
  schoolName?: string;
  periodCardName: string;
  enableScheduling?: boolean;
  residueSchedulePeriod?: number;
  duties?: Record<string, { users?: { name: string }[] } | undefined>;
}

/** Puts the lessons of class groups into the weeks of their teachers. */
export const TimetableScheduleApi = {
  getScheduleList: pagedPost<ClassGroupRecord, ClassGroupRequest>('/timetable/schedule/group'),

  getScheduleStudent: pagedPost<GroupStudent, GroupStudentRequest>('/timetable/schedule/group/student'),

  getClassDetail: (id: string) => apiClient.getRecord<{ residueEnableSchedulePeriod?: number }>('/student-group', { params: { id } }),

  /** Without a date it is the current week. */
  getTeacherSchedule: (date: Date | undefined, teacherId: string) =>
    apiClient.getList<ScheduleDay>('/timetable/teacher', { params: { date, teacherId } }),

  scheduleClass: (studentGroupId: string, teacherId: string, date: Date, sequence: number) =>
    apiClient.post('/timetable/schedule', { studentGroupId, teacherId, date, sequence }),

  getScheduleDetail: (id: string) =>
    apiClient.getRecord<Omit<ScheduleDetailRecord, 'scheduleId' | 'teacherId'>>('/timetable/schedule', { params: { id } }),

  deleteSchedule: (id: string) => apiClient.delete('/timetable/schedule', { params: { id } }),

  /** The numbers are sent as texts. */
  batchSchedule: (id: string, weekTotal: string, weekStatus: string) =>
    apiClient.post('/timetable/schedule/batch', { id, weekTotal, weekStatus }),

  batchDeleteSchedule: (id: string, startDate: Date, endDate: Date) =>
    apiClient.delete('/timetable/schedule/batch', { params: { id, startDate, endDate } }),
};
