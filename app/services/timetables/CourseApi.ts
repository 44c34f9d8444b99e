import { apiClient } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { CourseDetail, CourseRecord, LessonStudent, SignStatistics } from './CourseRecord';
import type { AbnormalCourseType, ExceptionRecord } from './ExceptionRecord';
import type { RollCall, SignInStatus, StudentAttendance } from './RollCall';

export interface LessonStudentsRequest {
  scheduleId: string;
  studentGroupId?: string;
  name?: string;
}

export interface ExceptionRecordsRequest {
  type: AbnormalCourseType;
  studentGroupName?: string;
  startTime?: Date | string;
  endTime?: Date | string;
}

export interface ExceptionRecordRow {
  id: string;
  studentGroupName: string;
  createdAt: string;
  createdBy: string;
  outTime?: boolean;
}

export interface ExceptionExplanation {
  scheduleId: string;
  reason: string;
  work: number;
  reasonType: number;
  consume: number;
  actualStartTime?: Date | string;
  actualEndTime?: Date | string;
}

export interface OneStudent {
  periodCardBankId?: string;
  scheduleId: string;
  studentId: string;
}

/** The id stands in the address, and no body is sent. */
const move = (step: 'start' | 'end' | 'consume') => (scheduleId: string) =>
  apiClient.put(`/course/${step}?scheduleId=${encodeURIComponent(scheduleId)}`);

/** The platform's lessons, for the people who teach them or look them up. */
export class CourseApi {
  /** The lessons of one day. */
  static getAttendClassList = (date: Date) => apiClient.getPage<CourseRecord>('/course/list', { params: { date } });

  /** Whether lessons of yesterday still wait for their explanation. People who may not explain lessons aren't told of that. */
  static getExceptionValid = () => apiClient.ask('/course/exception-valid', { isQuiet: 'refused' });

  static attendClass = move('start');
  static endClass = move('end');
  static consumeClass = move('consume');

  /** `reasonType` is 1 for the teacher's reason, 2 for the student's. */
  static leaveClass = (scheduleId: string, reasonType: 1 | 2, reason: string) =>
    apiClient.put('/course/leave', { scheduleId, reasonType, reason });

  static getClassDetail = (scheduleId: string, studentGroupId?: string) =>
    apiClient.getRecord<CourseDetail>('/course/details', { params: { scheduleId, studentGroupId } });

  /** For the roll call. */
  static getStudentGroup = (params: LessonStudentsRequest) => apiClient.postRecord<RollCall>('/course/sign-in/sg-students', { ...params });

  static oldGetStudentGroup = pagedPost<LessonStudent, LessonStudentsRequest>('/course/student-group/students');

  static getExceptionRecordsList = pagedPost<ExceptionRecordRow, ExceptionRecordsRequest>('/course/exception-records');

  static getExceptionRecordDetail = (id: string) =>
    apiClient.getRecord<ExceptionRecord>('/course/exception-record-details', { params: { id } });

  static exceptionConsume = (explanation: ExceptionExplanation) => apiClient.put('/course/exception-consume', { ...explanation });

  static handleSign = (signed: { studentIds: string[]; scheduleId: string; studentGroupId: string }) =>
    apiClient.put('/course/students/sign-in-manually/batch', { ...signed });

  static getStudentDetail = (student: OneStudent) =>
    apiClient.getRecord<StudentAttendance>('/course/sign-in/sg-students/detail', { params: student });

  /** The result arrives over the websocket. */
  static faceSign = (face: { scheduleId: string; studentGroupId: string; faceUrl: string; clientId?: string }) =>
    apiClient.put('/course/students/sign-in-by-face/batch-async', { ...face });

  static updateSignStatus = (change: {
    signInStatus: SignInStatus;
    signInStatusChangeReason: string;
    scheduleId: string;
    studentId: string;
  }) => apiClient.put('/course/student/sign-in-status', { ...change });

  static getSignStatusStatic = (scheduleId: string) =>
    apiClient.getRecord<SignStatistics>('/course/student/sign-in-status/statistics', { params: { scheduleId } });
}
