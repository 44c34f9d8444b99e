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

/** Changes to which institutions the user belongs, and loads them again: also after a lost reply, because the change may have been made. */
async function changeTenants<Reply>(change: Promise<Reply>) {
  try {
    return await change;
  } finally {
    // The change stands even if this fails.
    await UserApi.verifyLoginStatus().catch(() => {});
  }
}

export const ContactsInviteApi = {
  getInviteList: () => apiClient.getList<Invitation>('/contacts/invite/list'),

  getUnReadInviteCount: () => apiClient.getRecord<{ count?: number }>('/contacts/count'),

  handleInvite(id: string, isAgree: boolean) {
    const answer = apiClient.post('/contacts/invite', { id, isAgree });
    return isAgree ? changeTenants(answer) : answer;
  },
};

interface Enterprise {
  name: string;
  size?: string;
  province?: string;
  city?: string;
  prefecture?: string;
}

export const EnterpriseApi = {
  createEnterprise: (enterprise: Enterprise) => changeTenants(apiClient.post('/tenant', enterprise)),
};
