import { apiClient } from '../http/HttpClient';
import { pagedGet, pagedPost } from '../http/pagedCalls';
import type { PageReply } from '../http/pageReply';
import type { StudentRecord } from '../students/StudentRecord';
import type { LessonStudentsRequest } from './CourseApi';
import type { LessonStudent } from './CourseRecord';
import type { CourseStatus } from './CourseStatus';
import { mergeSchoolSchedule } from './mergeSchoolSchedule';
import type { ScheduleDay } from './WeekRecord';
import type { TimeRange } from './weeks';

export interface Lesson {
  /** Texts, as they are shown. */
  localDate: string;
  startTime: string;
  endTime: string;
  subject: string;
}

interface LessonDetail {
  scheduleTimes?: TimeRange[];
  status?: CourseStatus;
  /** The number of the class group. */
  sn?: string;
  name?: string;
  periodCardName?: string;
  subject?: string;
  teacherName?: string;
  schedulePerson?: string;
}

export interface TeacherLessonDetail extends LessonDetail {
  scheduleId: string;
  studentNames?: string[];
}

export interface StudentLessonDetail extends LessonDetail {
  studentName?: string;
  grade?: string;
}

/** One slot of a lesson on a school day. */
export interface SchoolScheduleRow extends TimeRange {
  teacherId?: string;
  teacherName?: string;
  scheduleId: string;
  courseName?: string;
  status: CourseStatus;
  subject: string;
  groupId: string;
  groupName: string;
  studentNames?: string[];
}

export interface SchoolDayRequest {
  date: Date;
  /** Finds class groups and teachers. */
  searchCriteria?: { type: 'allName'; name: string };
  /** User ids. */
  teachers?: string[];
  timetableStatuses?: CourseStatus[];
  sequences?: number[];
  subjects?: string[];
}

export type SchoolDayPage = PageReply<SchoolScheduleRow> & { courseTotal?: number };

/** Looks lessons up: of a day, of a teacher, of a student. */
export class CourseSearchApi {
  static getStudents = pagedGet<StudentRecord, { grade?: string; name?: string }>('/course/search/students');

  /** Without a date it is the current week. */
  static getStudentCourseList = (studentId: string, date?: Date) =>
    apiClient.getList<ScheduleDay>('/course/search/student/list', { params: { studentId, date } });

  /** The student's lessons of today. */
  static getStuCourseOfToday = (studentId: string) =>
    apiClient.getList<Lesson>('/course/search/student/current', { params: { studentId } });

  static getStudentCourseDetail = (id: string, studentId: string) =>
    apiClient.getRecord<StudentLessonDetail>('/course/search/student/detail', { params: { id, studentId } });

  static getTeacherCourseList = (teacherId: string, date?: Date) =>
    apiClient.getList<ScheduleDay>('/course/search/teacher/list', { params: { teacherId, date } });

  static getTeacherCourseDetail = (id: string) =>
    apiClient.getRecord<TeacherLessonDetail>('/course/search/teacher/detail', { params: { id } });

  static getSchoolSchedule = (query: SchoolDayRequest, page: number, size: number) =>
    apiClient.postPage<SchoolScheduleRow, { courseTotal?: number }>('course/search/org/day', { ...query, page, size });

  static mergeSchoolSchedule = mergeSchoolSchedule;

  /** The slots of a day. */
  static getTimeRanges = (date: Date) =>
    apiClient.getList<{ sequence: number; timeInterval: string; checked?: boolean }>('course/search/org/timetable/template-item', {
      params: { date },
    });

  static getStudentsInTeacherSchedule = pagedPost<LessonStudent, LessonStudentsRequest>('course//student-group/students');
}
