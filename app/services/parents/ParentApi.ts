import type { LocalCallResult, PhoneCallRecord } from '../calls/PhoneCallRecord';
import { apiClient, apiHzClient, type Quiet } from '../http/HttpClient';
import { pagedGet, pagedPost } from '../http/pagedCalls';
import type { ParentOrder } from '../orders/OrderRecord';
import type { OrganisationHeaders } from '../session/TenantEnv';
import type { StudentRecord, StudentTag, Tags } from '../students/StudentRecord';
import type { ParentVisitRecord } from '../visits/VisitRecord';
import type { ConsultationIntention, ParentDetail, ParentRecord } from './ParentRecord';

export interface TagKey {
  id: string;
  parentTagId: string;
}

/** The fields of the information form. Fields that are not sent are emptied. */
export type ParentInformation = Pick<
  ParentRecord,
  'name' | 'backPhone' | 'address' | 'workName' | 'position' | 'edu' | 'degree' | 'note' | 'backPhones'
>;

/** What the list of the user's own parents asks for. */
export interface ParentListRequest {
  signedType: 0 | 1;
  orders: string;
  familyName?: string;
  sharer?: string;
  infoFrom?: string[];
  followAction?: string[];
  followDateStart?: string;
  followDateEnd?: string;
  signedTypeDateStart?: string;
  signedTypeDateEnd?: string;
  noTags?: string[];
  signs?: Record<string, string[]>;
}

/** The filter of a parent's own lists. */
export interface ParentOwnFilter {
  id: string;
  sort?: number;
  name?: string;
  startDateTime?: Date | string;
  endDateTime?: Date | string;
}

export interface NewStudent {
  pubFamilyId: string;
  avatar?: string;
  gender: 0 | 1;
  grade: string;
  name: string;
  school?: string;
}

const moment = (time: number | string) => new Date(Number(time) * (ios ? 1000 : 1)).toISOString();

/** A call reported by the phone's dialler, converted to the platform's fields. */
const callTimes = ({ startTime, endTime, callTime, phoneNumber }: LocalCallResult) => ({
  duration: callTime,
  toPhone: phoneNumber,
  beginTime: moment(startTime),
  endTime: moment(endTime),
});

/** All calls about a single parent. */
export class ParentApi {
  /** The order is always sent. */
  static getParentList = pagedPost<ParentRecord, ParentListRequest>('/family/person/list');

  static parentDetail = (id: string) => apiClient.getRecord<ParentDetail>('/family/person', { params: { id } });

  static modifyParentDetail = (id: string, information: ParentInformation) => apiClient.put('/family/person', { id, ...information });

  static updateConsultIntention = (id: string, intention: ConsultationIntention) =>
    apiClient.put('/family/person/intention', { id, ...intention });

  static transferParent = (ids: string[], userId: string, reason?: string, remark?: string) =>
    apiClient.post('/family/person/transfer', { ids, userId, reason, remark });

  static giveUpParent = (ids: string[], isValid: boolean, reason?: string, remark?: string) =>
    apiClient.post('/family/person/del', { ids, isValid, reason, remark });

  /** `userIds` replaces the list of people who share the parents. */
  static changeParentShare = (ids: string[], userIds: string[]) => apiClient.post('/family/person/share', { ids, userIds, channel: 1 });

  static getParentTags = async (id: string) => (await apiClient.get<Tags>('/family/person/signs', { params: { id } })) ?? {};

  static editParentTags = (id: string, del: TagKey[], add: StudentTag[]) => apiClient.put('/family/person/signs', { id, del, add });

  /** `tags` replaces the whole list. */
  static editRemarkTags = (id: string, del: string[], add: string[], tags: string[]) =>
    apiClient.put('/family/person/signs-remark', { id, del, add, tags });

  static parentStudent = (id: string) => apiClient.getList<StudentRecord>('/family/person/student', { params: { id } });

  static addStudent = (student: NewStudent) => apiClient.post('/family/person/student', student);

  static getStuOrders = pagedPost<ParentOrder, ParentOwnFilter & { status?: number[] }>('/my/student/orders');

  static getVisitList = pagedPost<ParentVisitRecord, ParentOwnFilter & { user?: number }>('/family/person/visit');

  static getApntList = pagedPost<ParentVisitRecord, ParentOwnFilter & { status?: number }>('/family/person/visit-all');

  static getParentVisAptDetails = ({ id }: { id: string }, isQuiet?: Quiet) =>
    apiClient.getRecord<ParentVisitRecord>('/family/person/visit/detail', { params: { id }, isQuiet });

  static parentCall = pagedGet<PhoneCallRecord, { id: string; startDate?: Date | string; endDate?: Date | string; name?: string }>(
    '/family/person/call',
  );

  /** A call from a parent's own page or list. */
  static addParentCallFormRecord = (familyId: string, call: LocalCallResult, headers?: OrganisationHeaders) =>
    apiClient.post('/family/person/user-call', { familyId, ...callTimes(call) }, { headers });

  /** A call from a list of visits. */
  static addCallRecord = (familyId: string, call: LocalCallResult, headers?: OrganisationHeaders) =>
    apiClient.post('/family/person/call', { familyId, ...callTimes(call) }, { headers });

  static addStuCallFormRecord = (
    studentId: string,
    call: LocalCallResult,
    callee?: string,
    fromPhone?: string,
    headers?: OrganisationHeaders,
  ) => apiClient.post('/my/student/user-call', { studentId, ...callTimes(call), callee, fromPhone }, { headers });

  /** Links a call of the seat to the person called. */
  static addOutboundRecord = (call: { cusData: unknown; familyId?: string; studentId?: string }, headers?: OrganisationHeaders) =>
    apiHzClient.post('/call/callRelate', call, { headers });
}
