import { apiClient } from '../../services/http/HttpClient';
import { UserApi } from '../account/api';
import type { CompanyInviteStatus } from './organisations/CompanyInviteStatus';

export interface Invitation {
  id: string;
  /** The picture of the person who invites. */
  avatar: string;
  inviter: string;
  /** The institution, and the department that the user is invited to. */
  tenant: string;
  org: string;
  status?: CompanyInviteStatus;
}

/** Loads the user's institutions again. The answer has been stored even if this fails. */
const readEnv = () => UserApi.verifyLoginStatus().catch(() => {});

export const ContactsInviteApi = {
  getInviteList: () => apiClient.getList<Invitation>('/contacts/invite/list'),

  getUnReadInviteCount: () => apiClient.getRecord<{ count?: number }>('/contacts/count'),

  async handleInvite(id: string, isAgree: boolean) {
    const reply = await apiClient.post('/contacts/invite', { id, isAgree });
    if (isAgree) await readEnv();
    return reply;
  },
};

export interface Enterprise {
  name: string;
  size?: string;
  province?: string;
  city?: string;
  prefecture?: string;
}

export const EnterpriseApi = {
  async createEnterprise(enterprise: Enterprise) {
    await apiClient.post('/tenant', enterprise);
    await readEnv();
  },
};
