import type { RoleKind, TenantInviteState, TenantUserType } from '../../services/contacts/tenantUser';
import { apiClient } from '../../services/http/HttpClient';
import type { PhoneStatus, StaffMemberStatus } from './staffKinds';

export interface Named {
  id: string;
  name: string;
}

export interface StaffRole extends Named {
  type: RoleKind;
  /** The default role with the highest number comes first. */
  orders?: number;
}

export interface RoleGroup {
  name: string;
  type: RoleKind;
  roles?: Named[];
}

export interface DepartmentNode extends Named {
  children?: DepartmentNode[];
}

export interface SubDepartment extends Named {
  count?: number;
  type: number;
}

export interface StaffMember extends Named {
  uri: string;
  /** For people who are not staff yet, the state of their invitation. */
  status: StaffMemberStatus | TenantInviteState;
  roles?: StaffRole[];
}

export interface OrgMembership {
  org: Named;
  deps?: Named[];
  roles?: Named[];
  /** Their place among the colleagues. */
  orders?: number;
}

export interface StaffDetail {
  id: string;
  userId?: string;
  /** The file of earlier years that belongs to somebody who is coming back. */
  employeeFileId?: string;
  baseInfo: {
    name: string;
    phone: string;
    sn?: string;
    email?: string;
    entryTime?: string;
    orgs?: OrgMembership[];
  };
}

export interface StaffSaveBody {
  name: string;
  phone: string;
  sn?: string;
  email?: string;
  org: { orgId: string; depIds: string[]; roleIds: string[]; orders: number };
  employeeFileId?: string;
}

export interface StaffChange extends StaffSaveBody {
  type: TenantUserType;
  id: string;
}

/** What the institution has kept of somebody who has left. */
export interface EmployeeFile extends Named {
  phone: string;
  /** Where they worked. */
  orgName?: string[];
}

export interface PhoneCheckResult {
  status: PhoneStatus;
  msg?: string;
  employeeFile?: EmployeeFile;
}

export type FoundStaff = Named & { uri: string; phone: string };

export const StaffApi = {
  getRole: () => apiClient.getList<RoleGroup>('role/all'),
  getDepTree: (orgId: string) => apiClient.getRecord<DepartmentNode>('org/current/tree', { params: { orgId } }),
  getOrgDep: (orgId: string) => apiClient.getList<SubDepartment>('org/subdep', { params: { orgId } }),
  getOrgStaff: (orgId: string, type: TenantUserType) => apiClient.getList<StaffMember>('user/tenant', { params: { type, orgId } }),
  addStaff: (body: StaffSaveBody) => apiClient.post('user/org', body),
  /** `inviteId` is the person to be activated whose number it may be. */
  verifyPhone: (phone: string, inviteId?: string) =>
    apiClient.getRecord<PhoneCheckResult>('user/org/valid-phone', { params: { phone, inviteId } }),
  modifyStaff: (body: StaffChange) => apiClient.put('user/org', body),
  getStaffDetail: (id: string, type: TenantUserType) => apiClient.getRecord<StaffDetail>('user/tenant/userinfo', { params: { type, id } }),
  inviteJoin: (id: string) => apiClient.post('user/tenant/invite', { id }),
  deleteTempStaff: (ids: string) => apiClient.delete('user/org', { params: { ids } }),
  searchStaff: (name: string) => apiClient.getList<FoundStaff>('user/tenant/search-name', { params: { name } }),
};
