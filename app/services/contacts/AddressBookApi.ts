import { apiClient } from '../http/HttpClient';
import { TenantEnv } from '../session/TenantEnv';
import { digest } from '../utils/digest';
import type { RoleKind, TenantInviteState, TenantUserType } from './tenantUser';

export interface AddressBookTenant {
  id: string;
  name: string;
  img: string;
  /** The organisation whose call records the tenant's card opens. */
  orgId: string;
}

export interface OrgEntry {
  id: string;
  name: string;
  count?: number;
}

export interface OrgMember {
  id: string;
  /** The name that the person goes by in this institution. */
  name: string;
  avatar: string;
  phone: string;
  defaultRoles?: string[];
  definitionRoles?: string[];
  /** The person's own name on the platform. Lists of whole organisations can lack it. */
  platformName?: string;
}

export interface MemberDetail {
  id: string;
  name: string;
  avatar: string;
  phone: string;
  /** What the signed-in user calls this person. */
  remark?: string;
  isFriend: boolean;
  userTenants?: { tenantName: string; userName: string; orgNames?: string[] }[];
}

export interface TenantUser {
  id: string;
  name: string;
  avatar: string;
  type: TenantUserType;
  status: TenantInviteState;
  roles?: { type: RoleKind; name: string }[];
}

export interface Region {
  label: string;
  value: string;
  children?: Region[];
}

export interface Constants {
  tenantSize: { key: string; value: string }[];
  edu: { value: string }[];
  degree: { value: string }[];
  area: Region[];
}

export interface Option {
  label: string;
  value: string;
}

export type DictionaryType = 'subject' | 'parent_transfer' | 'discard_reason';

export interface TenantSetting {
  name: string;
  img: string;
  province: string;
  city: string;
  prefecture: string;
  size: string;
}

/** Names the institution that a call is for, if it may be another than the current one. */
async function temporaryTenant() {
  return { VKTT: await TenantEnv.getTempTenantId(), VKTO: await TenantEnv.getTempOrgId() };
}

/** Calls about institutions and their people, and general ones: constants, dictionaries and upload tokens. */
export const AddressBookApi = {
  getTenantList: () => apiClient.get('/user/tenant/all-type'),

  getOrgChildren: (tenantId: string, orgId?: string) => apiClient.get('/org/children', { params: { orgId }, headers: { VKTT: tenantId } }),

  getTenantUserList: (tenantId: string, orgId?: string, type?: TenantUserType) =>
    apiClient.get('/user/tenant', { params: { type, orgId }, headers: { VKTT: tenantId } }),

  /** Without a tenant the invitation comes from the current one. */
  inviteTenant: async (id: string, tenantId?: string) =>
    apiClient.post('/user/tenant/invite', { id }, { headers: tenantId ? { VKTT: tenantId } : await temporaryTenant() }),

  getTenantUserListByName: async (tenantId: string, name: string) =>
    apiClient.getList<TenantUser>('/user/tenant/byname-list', {
      params: { name },
      headers: { VKTT: tenantId, VKTO: await TenantEnv.getTempOrgId() },
    }),

  tenantSetting: async () => apiClient.getRecord<TenantSetting>('/tenant/setting', { headers: await temporaryTenant() }),

  tenantLogout: async (reason: string, remark: string, password: string) =>
    apiClient.post('/tenant/setting/logout', { reason, remark, code: digest(password) }, { headers: await temporaryTenant() }),

  /** The token for public files. */
  getUploadToken: () => apiClient.getRecord<string>('/common/qiniu/token'),

  /** The token for private files such as face photos. `getPrivateImage` returns a temporary address for them. */
  getUploadPrivateToken: (data?: unknown) => apiClient.postRecord<string>('/clouddisk/upload/token', { data }),

  getPrivateImage: (url: string) => apiClient.getRecord<string>('/clouddisk/download/url', { params: { baseUrl: url } }),

  getTenantSearchList: (name: string) => apiClient.get('/user/tenant/search-list', { params: { name } }),

  settingAdmin: async (userId: string, validCode: string, password: string) =>
    apiClient.post('/tenant/setting/admin', { userId, validCode, code: digest(password) }, { headers: await temporaryTenant() }),

  async getConst<Key extends keyof Constants>(constKey: Key): Promise<Constants[Key]> {
    return (await apiClient.get<any>('/pub/common/const', { params: { constKey } })) ?? [];
  },

  async getParentConst(type: DictionaryType): Promise<Option[]> {
    const entries = await apiClient.getList<{ name: string }>('common/dictionaries', { params: { type } });
    return entries.map(({ name }) => ({ label: name, value: name }));
  },

  modifyTenent: async (name: string, img: string, province: string, city: string, prefecture: string, size: string) =>
    apiClient.put('/tenant/setting', { name, img, province, city, prefecture, size }, { headers: await temporaryTenant() }),

  verifyCode: async (phone: string, code: string) =>
    apiClient.get('/pub/user/valid-mobile-code', { params: { phone, code, type: 'resetAdmin' }, headers: await temporaryTenant() }),

  getMemberInOrg: (tenantId: string, orgId: string | undefined, name: string) =>
    apiClient.getList<OrgMember>('/address-book/user-search', { params: { tenantId, orgId, name } }),

  getMemberDetail: (id: string) => apiClient.getRecord<MemberDetail>('/address-book/user/detail', { params: { id } }),

  getAllTenants: () => apiClient.getList<AddressBookTenant>('/address-book/tenants'),

  getUsersInOrg: (tenantId: string, orgId?: string) =>
    apiClient.getList<OrgMember>('/address-book/org/user', { params: { tenantId, orgId } }),

  getSubOrgsInOrg: (tenantId: string, orgId?: string) =>
    apiClient.getList<OrgEntry>('/address-book/org/children', { params: { tenantId, orgId } }),

  /** The organisations that the user belongs to or may see. */
  getOrgsInRootTenant: (tenantId: string) => apiClient.getList<OrgEntry>('/address-book/my-orgs', { params: { tenantId } }),

  /** One level of an institution's tree: its departments, and the people who are in none of them. Without an organisation it is the first one. */
  async getLevel(tenantId: string, orgId?: string) {
    if (!orgId) return { orgList: await AddressBookApi.getOrgsInRootTenant(tenantId), officialUser: [] };
    const [orgList, officialUser] = await Promise.all([
      AddressBookApi.getSubOrgsInOrg(tenantId, orgId),
      AddressBookApi.getUsersInOrg(tenantId, orgId),
    ]);
    return { orgList, officialUser };
  },

  /** Also includes the people of all departments below. With the tenant's own id as organisation it returns all of its people. */
  getOrgAllMembers: (tenantId: string, orgId?: string) =>
    apiClient.getList<OrgMember>('/address-book/org/sub-user', {
      params: { tenantId, orgId: orgId === tenantId ? undefined : orgId },
    }),
};
