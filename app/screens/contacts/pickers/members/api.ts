import { apiClient } from '../../../../services/http/HttpClient';

export interface StaffMember {
  userId: string;
  name: string;
  avatar: string;
  phone?: string;
}

export const MemberApi = {
  /** A person stands in every group that they belong to. */
  getMemberList: () => apiClient.getList<{ users?: StaffMember[] }>('/transfer/org/repeat/with-phone'),
};
