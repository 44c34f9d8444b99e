import { apiClient, type Quiet } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { CourseDetail, CourseRecord, LessonStudent, SignStatistics } from './CourseRecord';
import type { AbnormalCourseType, ExceptionRecord } from './ExceptionRecord';
import { type RollCall, type RollCallRow, SignInStatus, type StudentAttendance } from './RollCall';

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
  studentGroupId: string;
  studentId: string;
}

/** The id stands in the address, and no body is sent. */
const move = (step: 'start' | 'end' | 'consume') => (scheduleId: string) =>
  apiClient.put(`/course/${step}?scheduleId=${encodeURIComponent(scheduleId)}`);

/** What the platform sends: it may leave out what is 0 or empty. */
type Without<Reply, Nothing> = Omit<Reply, keyof Nothing> & { [Key in keyof Nothing & keyof Reply]?: Reply[Key] };

const notCalled = { signInStatus: SignInStatus.notSign };
const nobody = { total: 0, signIn: 0, unSignIn: 0, leave: 0, truant: 0 };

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

  static getClassDetail = (scheduleId: string, studentGroupId?: string, isQuiet?: Quiet) =>
    apiClient.getRecord<CourseDetail>('/course/details', { params: { scheduleId, studentGroupId }, isQuiet });

  /** For the roll call. */
  static async getStudentGroup(params: LessonStudentsRequest): Promise<RollCall> {
    const reply = await apiClient.postRecord<Without<RollCall, { listData: [] }>>('/course/sign-in/sg-students', { ...params });
    const listData = (reply.listData ?? []).map((row: Without<RollCallRow, typeof notCalled>) => ({ ...notCalled, ...row }));
    return { ...reply, statistics: { ...nobody, ...reply.statistics }, listData };
  }

  static oldGetStudentGroup = pagedPost<LessonStudent, LessonStudentsRequest>('/course/student-group/students');

  static getExceptionRecordsList = pagedPost<ExceptionRecordRow, ExceptionRecordsRequest>('/course/exception-records');

  static getExceptionRecordDetail = (id: string) =>
    apiClient.getRecord<ExceptionRecord>('/course/exception-record-details', { params: { id } });

  static exceptionConsume = (explanation: ExceptionExplanation) => apiClient.put('/course/exception-consume', { ...explanation });

  static handleSign = (signed: { studentIds: string[]; scheduleId: string; studentGroupId: string }) =>
    apiClient.put('/course/students/sign-in-manually/batch', { ...signed });

  static getStudentDetail = async ({ periodCardBankId, scheduleId, studentId }: OneStudent): Promise<StudentAttendance> => ({
    ...notCalled,
    ...(await apiClient.getRecord<Without<StudentAttendance, typeof notCalled>>('/course/sign-in/sg-students/detail', {
      params: { periodCardBankId, scheduleId, studentId },
    })),
  });

  /** The result arrives over the websocket. */
  static faceSign = (face: { scheduleId: string; studentGroupId: string; faceUrl: string; clientId?: string }) =>
    apiClient.put('/course/students/sign-in-by-face/batch-async', { ...face });

  static updateSignStatus = (change: {
    signInStatus: SignInStatus;
    signInStatusChangeReason: string;
    scheduleId: string;
    studentId: string;
  }) => apiClient.put('/course/student/sign-in-status', { ...change });

  static getSignStatusStatic = async (scheduleId: string): Promise<SignStatistics> => ({
    ...nobody,
    ...(await apiClient.getRecord<Without<SignStatistics, typeof nobody>>('/course/student/sign-in-status/statistics', {
      params: { scheduleId },
    })),
  });
}
