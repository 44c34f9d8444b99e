import type { FormSubmission } from '../approvals/FormApi';
import type { PhoneCallRecord } from '../calls/PhoneCallRecord';
import { apiClient, apiHzClient, type Quiet } from '../http/HttpClient';
import { pagedGet, pagedPost } from '../http/pagedCalls';
import type { OrderRecord } from '../orders/OrderRecord';
import type { PeriodCardRecord } from '../orders/PeriodCardRecord';
import type { MaintainRecord } from './MaintainRecord';
import type { OperationHistoryEntry } from './OperationHistoryEntry';
import type { DutyTeam, StudentContacts, StudentRecord, StudentTag, StuSignedType, Tags } from './StudentRecord';

type Moment = Date | string;

export interface MyStudentFilter {
  signedStatus: StuSignedType;
  name?: string;
  grades?: string[];
  /** Ids of tags by the id of their group. */
  tags?: Record<string, string[]>;
  /** Finds students who have no tag of these groups. */
  noTags?: string[];
  /** Ids of `myDuty`. */
  duties?: number[];
  startDate?: Moment;
  endDate?: Moment;
}

/** The fields of the form for a student's basic data. Fields that are not sent are emptied. */
export interface StudentBasics {
  id: string;
  name: string;
  gender: 0 | 1;
  /** The grade's id. */
  grade: string;
  school?: string;
  address?: string;
}

export interface MaintainFilter {
  id: string;
  name?: string;
  startTime?: Moment;
  endTime?: Moment;
  types?: number[];
}

export interface NewMaintainRecord {
  type: number;
  /** User ids. */
  partakeUsers?: string[];
  familyName: string;
  /** In seconds. */
  duration: number;
  studentId: string;
  routeId?: string;
  /** The reply to the submission of the attached form. */
  apply?: FormSubmission;
}

export interface HistoryFilter {
  studentId: string;
  operator?: string;
  startDate?: Moment;
  endDate?: Moment;
  actions?: string[];
}

export interface StudentCallFilter {
  studentId: string;
  startDate?: Moment;
  endDate?: Moment;
  operator?: string;
}

export interface StudentOrderFilter {
  id: string;
  orderBy: 'ASC' | 'DESC';
  /** The search text is sent in both fields, and a match in either counts. */
  name?: string;
  stuName?: string;
  status?: number[];
  startDate?: Moment;
  endDate?: Moment;
}

export interface PeriodCardFilter {
  id: string;
  orderBy: 'ASC' | 'DESC';
  /** 1 those in use, 2 those that are closed. */
  status: 1 | 2;
}

export interface Counted {
  name: string;
  count: number;
}

export interface StudentStatistics {
  grade?: Counted[];
  /** Only signed students have subjects. */
  subject?: { data?: Counted[]; total?: number; avg?: number };
}

/** Where nobody is counted the platform gives no number. */
const countedIn = (groups: Partial<Counted>[] = []) => groups.map((group) => ({ count: 0, ...group }) as Counted);

/** Calls about the students in the user's care. */
export class MyStudentApi {
  static getStuList = pagedPost<StudentRecord, MyStudentFilter>('my/student/list');

  static getStuBasicInfo = (id: string) => apiClient.getRecord<StudentRecord>('my/student/detail', { params: { id } });

  static editStuInfo = (basics: StudentBasics) => apiClient.put('my/student', basics);

  static getStuContacts = async (id: string, isQuiet?: Quiet) =>
    (await apiClient.get<StudentContacts>('my/student/contacts', { params: { id }, isQuiet })) ?? {};

  static addStuContact = (id: string, name: string, phone: string) => apiClient.post('my/student/contacts', { id, name, phone });

  static editStuContact = (id: string, name: string, phone: string, contactId: string) =>
    apiClient.put('my/student/contacts', { id, name, phone, contactId });

  static delStuContact = (id: string, contactId: string) => apiClient.delete('my/student/contacts', { params: { id, contactId } });

  static getDutyMember = async (id: string, isQuiet?: Quiet) =>
    (await apiClient.get<DutyTeam>('my/student/duties', { params: { id }, isQuiet })) ?? {};

  static getStudentTags = async (studentId: string, isQuiet?: Quiet) =>
    (await apiClient.get<Tags>('my/student/signs', { params: { studentId }, isQuiet })) ?? {};

  static editStuTags = (id: string, del: Pick<StudentTag, 'id' | 'parentTagId'>[], add: StudentTag[]) =>
    apiClient.put('my/student/signs', { id, del, add });

  /** `tags` replaces the whole list. */
  static editStuRemarkTags = (id: string, del: string[], add: string[], tags: string[]) =>
    apiClient.put('my/student/signs-remark', { id, del, add, tags });

  static getUpholdList = pagedGet<MaintainRecord, MaintainFilter>('my/student/detail/uphold/list');

  static getMaintainRecordDetail = (id: string) => apiClient.getRecord<MaintainRecord>('my/student/uphold', { params: { id } });

  static addMaintainRecord = (record: NewMaintainRecord) => apiClient.post('my/student/uphold', record);

  static getHistoryList = (filter: HistoryFilter) => apiClient.postList<OperationHistoryEntry>('my/student/history/list', filter);

  static getStuCallRecodeList = pagedGet<PhoneCallRecord, StudentCallFilter>('/my/student/user-contact/list');

  static getStuOrderList = pagedPost<OrderRecord, StudentOrderFilter>('/my/student/orders/list');

  static getStuPeriodList = pagedPost<PeriodCardRecord, PeriodCardFilter>('/my/student/period-card/list');

  static async getStuStatistics(type: StuSignedType): Promise<StudentStatistics> {
    const { grade, subject } = (await apiClient.get<StudentStatistics>('my/student/count', { params: { type } })) ?? {};
    return { grade: countedIn(grade), subject: subject && { ...subject, data: countedIn(subject.data) } };
  }

  static uploadStuCallBackRecord = (
    studentId: string,
    phone: string,
    duration: number,
    beginTime: Moment,
    endTime: Moment,
    parent?: string,
  ) => apiClient.post('my/student/call-back/add', { studentId, phone, duration, beginTime, endTime, parent });

  static getCallRecordOutbound = (filter: object, pageNum: number, pageSize: number) =>
    apiHzClient.post('call/getCallRecordByStudent', { ...filter, pageNum, pageSize });
}
