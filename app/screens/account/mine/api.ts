import { digest } from '../../../services/digest';
import { apiClient } from '../../../services/HttpClient';

/** The user's own record. It goes back whole, with the fields that the app doesn't know. */
export interface UserData {
  id: string | number;
  name: string;
  phone: string;
  avatar?: string;
  email?: string;
  /** 1 a man, 0 a woman; otherwise nothing is known. */
  gender?: number | null;
}

/** A chosen gender is sent as text. */
export type SentUserData = Partial<Omit<UserData, 'gender'>> & { gender?: number | string | null };

export const MineApi = {
  getUserData: () => apiClient.get<UserData>('user/info'),

  modifyUserData: (record: SentUserData) => apiClient.post('user/info', record),

  /** As finished text, because the client leaves empty values out of a record. */
  clearEmail: (record: SentUserData) =>
    apiClient.post('user/info', JSON.stringify({ ...record, email: '' }), { headers: { 'Content-Type': 'application/json' } }),

  resetPhone: ({ phone, code, pwd }: { phone: string; code: string; pwd: string }) =>
    apiClient.post('user/reset-phone', { phone, code, pwd: digest(pwd) }),

  resetPwdByOldPwd: (oldPwd: string, newPwd: string) => apiClient.post('user/resetpwd', { oldPwd: digest(oldPwd), newPwd: digest(newPwd) }),

  checkOldPwdCorrect: (pwd: string) => apiClient.post<boolean>('user/validpwd', { pwd: digest(pwd) }),
};
