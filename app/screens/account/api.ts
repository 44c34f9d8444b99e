import { digest } from '../../services/digest';
import { apiClient, apiHzClient, RequestType } from '../../services/HttpClient';
import { SocketUrlMap } from '../../services/settings';
import { StorageHelper } from '../../services/StorageHelper';
import { TenantEnv, type Tenant } from '../../services/TenantEnv';
import type { UserInfo } from '../../services/userInfo';
import type { AgreementType } from './AgreementType';

export interface LoginInfo {
  token: string;
}

export interface UserEnv {
  tenants?: Tenant[];
  userInfo?: UserInfo;
}

export type SmsPurpose = 'login' | 'resetPwd' | 'registration' | 'resetPhone' | 'resetAdmin';

/** Where the text of an agreement lies, a Markdown file. */
export interface ProtocolInfo {
  url: string;
}

export interface Registration {
  phone: string;
  code: string;
  name: string;
  password: string;
  agreeProtocol: true;
}

/** The SIP account of the call seat. */
export interface CallDeploy {
  sipAccount: string;
  sipPwd: string;
  sipServer: string;
  sipPort: string;
}

const DEVICE_TYPE = android ? 'android' : 'ios';

async function keepLogin(request: Promise<LoginInfo>) {
  const login = await request;
  await StorageHelper.set('loginInfo', login);
  return login;
}

const getUserInfo = () => apiClient.get<UserEnv>('/user/env', { headers: { requestType: RequestType.RequiredNone } });

const resetPassword = (phone: string, code: string, password: string) =>
  apiClient.put('/pub/user/password', { phone, code, password: digest(password) });

export const UserApi = {
  getVerifyCode: (phone: string, type: SmsPurpose) => apiClient.post('/pub/user/mobile-code', { phone, type }),

  login: (phone: string, password: string, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) =>
    keepLogin(apiClient.post('/pub/user/login', { phone, password: digest(password), deviceId, deviceType })),

  loginBySmsCode(phone: string, code: string, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) {
    console.log('[deviceType][deviceId]', deviceType, deviceId);
    return keepLogin(apiClient.post('/pub/user/login/mobile-code', { phone, code, deviceType, deviceId }));
  },

  logout: () => apiClient.get('/user/logout'),

  resetPassword,

  editUserInfo: (phone: string, name: string, password: string) => apiClient.put('/user/info', { phone, name, password: digest(password) }),

  modifyUserPassword: resetPassword,

  /** Fetches the signed-in user with their institutions, and makes them the app's own. */
  async verifyLoginStatus() {
    const env = await getUserInfo();
    await UserApi.saveTenantAndUserInfo(env);
    return env;
  },

  getProtocol: (type: AgreementType) => apiClient.get<ProtocolInfo>('/pub/user/protocol', { params: { type } }),

  register: (data: Registration, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) =>
    apiClient.post('/pub/user/registration', { ...data, password: digest(data.password), deviceType, deviceId }),

  /** The channel on which a web login waits for its confirmation. */
  getScannerSocketInfo: () => ({ url: `${SocketUrlMap[BuildType]}/qrcode/login`, path: '/v1/api/ws' }),

  getUserInfo,

  verifyCode: (phone: string, code: string) =>
    apiClient.get('/pub/user/valid-mobile-code', { params: { phone, code, type: 'resetPwd' satisfies SmsPurpose } }),

  getRoles: () => apiClient.get('tenant/role/level/me'),

  getRouter: () => apiClient.get('tenant/route/me'),

  async saveTenantAndUserInfo({ tenants, userInfo }: UserEnv) {
    if (tenants) await TenantEnv.saveEnv(tenants);
    if (!userInfo) return;
    globalThis.userInfo = userInfo;
    await StorageHelper.set('userInfo', userInfo);
  },

  /** Whether a staff member has an outbound-call number in the current organisation; without an id, the user. */
  verifyStaffStatus: (userId?: string) => apiHzClient.get<boolean>('call/getStaffStatus', { params: { userId } }),

  getDepartmentList: () => apiClient.get('user/manage-org/list'),

  getCallSignData: () => apiHzClient.get<CallDeploy>('call/getDeploy'),
};
