import { apiClient, RequestType } from '../../services/HttpClient';
import { StorageHelper } from '../../services/StorageHelper';
import { TenantEnv, type Tenant } from '../../services/TenantEnv';
import type { UserInfo } from '../../services/userInfo';

export interface LoginInfo {
  token: string;
}

export interface UserEnv {
  tenants?: Tenant[];
  userInfo?: UserInfo;
}

export type SmsPurpose = 'login' | 'resetPwd' | 'registration' | 'resetPhone';

async function saveTenantAndUserInfo({ tenants, userInfo }: UserEnv) {
  if (tenants) await TenantEnv.saveEnv(tenants);
  if (!userInfo) return;
  globalThis.userInfo = userInfo;
  await StorageHelper.set('userInfo', userInfo);
}

export const UserApi = {
  getVerifyCode: (phone: string, type: SmsPurpose) => apiClient.post('/pub/user/mobile-code', { phone, type }),

  async loginBySmsCode(phone: string, code: string, deviceType = android ? 'android' : 'ios', deviceId = DeviceInfo.uniqueId) {
    const login = await apiClient.post<LoginInfo>('/pub/user/login/mobile-code', { phone, code, deviceType, deviceId });
    await StorageHelper.set('loginInfo', login);
    return login;
  },

  logout: () => apiClient.get('/user/logout'),

  async verifyLoginStatus() {
    const env = await apiClient.get<UserEnv>('/user/env', { headers: { requestType: RequestType.RequiredNone } });
    await saveTenantAndUserInfo(env);
    return env;
  },
};
