import { StorageHelper } from './StorageHelper';

export interface Org {
  id: string;
  name: string;
  isRoot?: boolean;
  img?: string;
  count?: number;
}

export interface Tenant {
  id: string;
  name: string;
  img?: string;
  orgs: Org[];
}

const SESSION_KEYS = ['loginInfo', 'tenants', 'tenantId', 'orgId', 'tempTenantId', 'tempOrgId', 'userInfo'];

/** The organisation belongs to the institution, or neither has one to choose. */
const isChoice = ({ id, orgs = [] }: Tenant, tenantId: string | null, orgId: string | null) =>
  id === tenantId && (orgId ? orgs.some((org) => org.id === orgId) : !orgs.some((org) => org.id));

/** The institutions of the signed-in user, and the one that every request speaks for. */
export class TenantEnv {
  /** Chooses for the user at first, and when they left the institution or the organisation that they had chosen. */
  static async saveEnv(tenants: Tenant[]) {
    await StorageHelper.set('tenants', tenants);
    const { tenantId, orgId } = await TenantEnv.getCurrent();
    if (tenants.some((tenant) => isChoice(tenant, tenantId, orgId))) return;
    await StorageHelper.multiDelete(['tenantId', 'orgId']);
    if (!tenants.length) return;
    const tenant = tenants.find(({ orgs }) => orgs?.some((org) => org.id)) ?? tenants[0];
    const org = tenant.orgs?.find(({ id }) => id);
    await StorageHelper.setMany({ ...(org && { orgId: org.id }), tenantId: tenant.id });
  }

  static async switchOrgId(orgId: string) {
    const tenants = (await StorageHelper.get<Tenant[]>('tenants')) ?? [];
    const tenant = tenants.findLast(({ orgs }) => orgs?.some((org) => org.id === orgId));
    if (tenant) await StorageHelper.setMany({ orgId, tenantId: tenant.id });
  }

  /** Both ids of one moment: a request never mixes the tenant of one choice with the organisation of another. */
  static getCurrent() {
    return StorageHelper.getMany<{ tenantId: string; orgId: string }>(['tenantId', 'orgId']);
  }

  static getTenantId() {
    return StorageHelper.get<string>('tenantId');
  }

  static getOrgID() {
    return StorageHelper.get<string>('orgId');
  }

  static getTempTenantId() {
    return StorageHelper.get<string>('tempTenantId');
  }

  static getTempOrgId() {
    return StorageHelper.get<string>('tempOrgId');
  }

  static async clearLocalStorage() {
    await StorageHelper.multiDelete(SESSION_KEYS);
  }
}
