import { getDepartmentList } from '../../services/attendance/departments';
import { getCallSignData, verifyStaffStatus } from '../../services/calls/callSeat';
import { apiClient } from '../../services/http/HttpClient';
import { StorageHelper } from '../../services/session/StorageHelper';
import { getUserInfo, saveTenantAndUserInfo, verifyLoginStatus } from '../../services/session/userEnv';
import { CHANNEL_SERVER } from '../../services/settings';
import { digest } from '../../services/utils/digest';
import type { AgreementType } from './AgreementType';

export interface LoginInfo {
  token: string;
}

export type SmsPurpose = 'login' | 'resetPwd' | 'registration' | 'resetPhone' | 'resetAdmin';

/** The address of an agreement's text, a Markdown file. */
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

/** A role of the user in the current organisation. */
export interface Role {
  id: string;
  name: string;
  level?: number;
  levelName?: string;
}

export interface RolesReply {
  roles?: Role[];
  /** The user's name in the organisation. */
  nickName?: string;
}

export interface FunctionReply {
  work?: { name: string; children?: { id: string; name: string; icon: string }[] }[];
}

const DEVICE_TYPE = android ? 'android' : 'ios';

async function keepLogin(request: Promise<LoginInfo>) {
  const login = await request;
  await StorageHelper.set('loginInfo', login);
  return login;
}

const resetPassword = (phone: string, code: string, password: string) =>
  apiClient.put('/pub/user/password', { phone, code, password: digest(password) });

export const UserApi = {
  getVerifyCode: (phone: string, type: SmsPurpose) => apiClient.post('/pub/user/mobile-code', { phone, type }),

  login: (phone: string, password: string, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) =>
    keepLogin(apiClient.postRecord('/pub/user/login', { phone, password: digest(password), deviceId, deviceType })),

  loginBySmsCode(phone: string, code: string, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) {
    console.log('[deviceType][deviceId]', deviceType, deviceId);
    return keepLogin(apiClient.postRecord('/pub/user/login/mobile-code', { phone, code, deviceType, deviceId }));
  },

  /** Is refused if nobody has this number and password. The user stays who they are. */
  tryLogin: (phone: string, password: string, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) =>
    apiClient.post('/pub/user/login', { phone, password: digest(password), deviceId, deviceType }, { isQuiet: true }),

  logout: () => apiClient.get('/user/logout'),

  resetPassword,

  editUserInfo: (phone: string, name: string, password: string) => apiClient.put('/user/info', { phone, name, password: digest(password) }),

  modifyUserPassword: resetPassword,

  verifyLoginStatus,

  getProtocol: (type: AgreementType) => apiClient.getRecord<ProtocolInfo>('/pub/user/protocol', { params: { type } }),

  register: (data: Registration, deviceType = DEVICE_TYPE, deviceId = DeviceInfo.uniqueId) =>
    apiClient.post('/pub/user/registration', { ...data, password: digest(data.password), deviceType, deviceId }),

  /** The channel on which a web login waits for its confirmation. */
  getScannerSocketInfo: () => ({ url: `${CHANNEL_SERVER}/qrcode/login`, path: '/v1/api/ws' }),

  getUserInfo,

  verifyCode: (phone: string, code: string) =>
    apiClient.get('/pub/user/valid-mobile-code', { params: { phone, code, type: 'resetPwd' satisfies SmsPurpose } }),

  getRoles: () => apiClient.getRecord<RolesReply>('tenant/role/level/me'),

  /** The user's functions in the current organisation. */
  getRouter: () => apiClient.getRecord<FunctionReply>('tenant/route/me'),

  saveTenantAndUserInfo,

  verifyStaffStatus,

  getDepartmentList,

  getCallSignData,
};
