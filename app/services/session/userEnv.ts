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
  apiClient.getRecord<UserEnv>('/user/env', { headers: { requestType: RequestType.RequiredNone }, isQuiet });

export async function saveTenantAndUserInfo({ tenants, userInfo }: UserEnv) {
  if (userInfo) globalThis.userInfo = userInfo;
  if (tenants) await TenantEnv.saveEnv(tenants);
  if (userInfo) await StorageHelper.set('userInfo', userInfo);
}

/** Fetches the user and their institutions, and stores them as the current ones. */
export async function verifyLoginStatus(isQuiet?: boolean) {
  const { userInfo, tenants } = await getUserInfo(isQuiet);
  // Somebody without an institution gets only their own record. A Wi-Fi that wants a login of its own answers with a page, which has neither.
  const env: UserEnv = { userInfo, tenants: tenants ?? (userInfo && []) };
  await saveTenantAndUserInfo(env);
  return env;
}
