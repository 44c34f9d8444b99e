import { apiClient, apiHzClient } from '../../services/HttpClient';
import type { Page } from '../../ui/paging';
import { UserApi } from '../account/api';
import type { CompanyInviteStatus } from './organisations/CompanyInviteStatus';

export interface Invitation {
  id: string;
  /** Picture of whoever invites. */
  avatar: string;
  inviter: string;
  /** The institution, and the department that the user is invited to. */
  tenant: string;
  org: string;
  status: CompanyInviteStatus;
}

export interface OutboundCallFilter {
  orgId?: string;
  tenantName?: string;
  /** Name of whoever made the call. */
  parentName?: string;
  startTime?: Date | string;
  endTime?: Date | string;
}

export interface OutboundCall {
  id: string;
  /** 1 incoming, 2 outgoing. */
  callType: 1 | 2;
  callerNumber: string;
  calleeNumber: string;
  startTime: string;
  userName: string;
  /** Seconds. */
  callLastsTime: number;
}

/** Loads the user's institutions again. The answer has been stored even if this fails. */
const readEnv = () => UserApi.verifyLoginStatus().catch(() => {});

export const ContactsInviteApi = {
  getInviteList: () => apiClient.get<Invitation[]>('/contacts/invite/list'),

  getUnReadInviteCount: () => apiClient.get<{ count: number }>('/contacts/count'),

  async handleInvite(id: string, isAgree: boolean) {
    const reply = await apiClient.post('/contacts/invite', { id, isAgree });
    if (isAgree) await readEnv();
    return reply;
  },

  CallRecordOutbound: (filter: OutboundCallFilter, pageNum: number, pageSize: number) =>
    apiHzClient.post<Page<OutboundCall>>('call/getCallRecord', { ...filter, pageNum, pageSize }),
};

export const EnterpriseApi = {
  async createEnterprise(name: string, size?: string, province?: string, city?: string, prefecture?: string) {
    await apiClient.post('/tenant', { name, size, province, city, prefecture });
    await readEnv();
  },
};
