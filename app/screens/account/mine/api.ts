import { apiClient } from '../../../services/http/HttpClient';
import { digest } from '../../../services/utils/digest';

/** The user's own record. It must be sent back whole, with fields that the app doesn't know. */
export interface UserData {
  id: string | number;
  name: string;
  phone: string;
  avatar?: string;
  email?: string;
  /** 1 for a man, 0 for a woman, otherwise unknown. */
  gender?: number | null;
}

/** A gender chosen in the app is sent as text. */
export type SentUserData = Partial<Omit<UserData, 'gender'>> & { gender?: number | string | null };

export const MineApi = {
  getUserData: () => apiClient.getRecord<UserData>('user/info'),

  modifyUserData: (record: SentUserData) => apiClient.post('user/info', record),

  /** The record as JSON text, because the HTTP client removes empty values from objects. */
  clearEmail: (record: SentUserData) =>
    apiClient.post('user/info', JSON.stringify({ ...record, email: '' }), { headers: { 'Content-Type': 'application/json' } }),

  resetPhone: ({ phone, code, pwd }: { phone: string; code: string; pwd: string }) =>
    apiClient.post('user/reset-phone', { phone, code, pwd: digest(pwd) }),

  resetPwdByOldPwd: (oldPwd: string, newPwd: string) => apiClient.post('user/resetpwd', { oldPwd: digest(oldPwd), newPwd: digest(newPwd) }),

  checkOldPwdCorrect: (pwd: string) => apiClient.post<boolean>('user/validpwd', { pwd: digest(pwd) }),
};
