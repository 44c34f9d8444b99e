import { apiClient, RequestType } from '../http/HttpClient';
import { StorageHelper } from './StorageHelper';
import { type Tenant, TenantEnv } from './TenantEnv';
import type { UserInfo } from './userInfo';

/** The user and their institutions. */
export interface UserEnv {
  tenants?: Tenant[];
  userInfo?: UserInfo;
}

export const getUserInfo = (isQuiet?: boolean) =>
  apiClient.getRecord<UserEnv & { userInfo: UserInfo }>('/user/env', { headers: { requestType: RequestType.RequiredNone }, isQuiet });

export async function saveTenantAndUserInfo({ tenants, userInfo }: UserEnv) {
  if (userInfo) globalThis.userInfo = userInfo;
  if (tenants) await TenantEnv.saveEnv(tenants);
  if (userInfo) await StorageHelper.set('userInfo', userInfo);
}

/** Fetches the user and their institutions, and stores them as the current ones. */
export async function verifyLoginStatus(isQuiet?: boolean) {
  // Somebody without an institution gets only their own record.
  const { userInfo, tenants = [] } = await getUserInfo(isQuiet);
  const env = { userInfo, tenants };
  await saveTenantAndUserInfo(env);
  return env;
}
