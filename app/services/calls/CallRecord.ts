import { apiClient, apiHzClient } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { OrganisationHeaders } from '../session/TenantEnv';
import type { CallContent, PhoneCallRecord } from './PhoneCallRecord';

/** The content of a call made through the seat. */
export interface CallContact {
  cusData: unknown;
  toPhone: string;
  familyId?: string;
  studentId?: string;
  /** Name of the student's contact. */
  callee?: string;
}

/** What the call management asks for. */
export interface CallManagementFilter {
  departmentIdList: string[];
  userId?: string;
  familyId?: string;
  callerNum?: string;
  calleeNum?: string;
  /** Seconds. A highest time of 0 means no limit. */
  lowTime?: number;
  highTime?: number;
  startTime?: string;
  endTime?: string;
}

export interface OutboundCallFilter {
  orgId?: string;
  tenantName?: string;
  /** The search text. The platform looks for it among those who made the calls. */
  parentName?: string;
  startTime?: string;
  endTime?: string;
}

export interface ContentChange {
  id: string;
  callContent: string;
  nextContactTime?: string;
}

/** Calls about telephone calls and what was said in them. */
export class CallRecord {
  static getCallList = pagedPost<PhoneCallRecord, CallManagementFilter>('/call/manager/list');

  /** The outbound calls of an organisation. */
  static callRecordOutbound = (filter: OutboundCallFilter, pageNum: number, pageSize: number) =>
    apiHzClient.postPage<PhoneCallRecord>('call/getCallRecord', { ...filter, pageNum, pageSize });

  static getCallContent = async (params: { id: string }) =>
    (await apiClient.get<CallContent>('/family/person/user-contact', { params })) ?? {};

  static getStuCallContent = async (params: { id: string }) =>
    (await apiClient.get<CallContent>('/my/student/user-contact', { params })) ?? {};

  static putCallContent = (change: ContentChange) => apiClient.put('/family/person/user-contact', change);

  static putStuCallContent = (change: ContentChange & { studentId: string }) => apiClient.put('/my/student/user-contact', change);

  static subCallContent = (contact: CallContact, headers?: OrganisationHeaders) =>
    apiClient.post('/family/person/user-contact', contact, { headers });

  static subStuCallContent = (contact: CallContact, headers?: OrganisationHeaders) =>
    apiClient.post('/my/student/user-contact', contact, { headers });
}
