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
  orgs?: Org[];
}

/** Make a request speak for this organisation, even if another one is the current one by then. */
export interface OrganisationHeaders {
  VKTT: string | null;
  VKTO: string | null;
}

/** A visit to another organisation: it is the current one only while the user looks at something of it. */
export interface Visit {
  home: string;
  away: string;
}

const SESSION_KEYS = ['loginInfo', 'tenants', 'tenantId', 'orgId', 'tempTenantId', 'tempOrgId', 'userInfo', 'visit'];

/** The current organisation's name as headers show it. The platform is told it with reports and lists of calls. */
export const shortened = (name: string) => (name.length > 12 ? `${name.slice(0, 9)}...` : name);

let switching: Promise<unknown> = Promise.resolve();
let beforeReading = () => {};

/** Whether this is a valid choice: the organisation belongs to the institution, or the institution has none. */
const isChoice = ({ id, orgs = [] }: Tenant, tenantId: string | null, orgId: string | null) =>
  id === tenantId && (orgId ? orgs.some((org) => org.id === orgId) : !orgs.some((org) => org.id));

/** The user's institutions, and the current one, which every request names. */
export class TenantEnv {
  /** Stores the institutions. Chooses one if the user has none yet, or no longer belongs to the one chosen before. */
  static async saveEnv(tenants: Tenant[]) {
    await StorageHelper.set('tenants', tenants);
    const { tenantId, orgId } = await TenantEnv.getCurrent();
    if (tenants.some((tenant) => isChoice(tenant, tenantId, orgId))) return;
    // The name may still be that of somebody who used this phone before.
    await StorageHelper.multiDelete(['tenantId', 'orgId', 'currentOrgName']);
    if (!tenants.length) return;
    const tenant = tenants.find(({ orgs }) => orgs?.some((org) => org.id)) ?? tenants[0];
    const org = tenant.orgs?.find(({ id }) => id);
    await TenantEnv.choose(tenant, org);
  }

  static async switchOrgId(orgId: string) {
    const tenants = (await StorageHelper.get<Tenant[]>('tenants')) ?? [];
    const tenant = tenants.findLast(({ orgs }) => orgs?.some((org) => org.id === orgId));
    const org = tenant?.orgs?.find(({ id }) => id === orgId);
    if (tenant) await TenantEnv.choose(tenant, org);
  }

  private static choose(tenant: Tenant, org?: Org) {
    return StorageHelper.setMany({ ...(org && { orgId: org.id, currentOrgName: shortened(org.name) }), tenantId: tenant.id });
  }

  /** Runs the switches one after another. Reading the current organisation waits for them, and so does every request. */
  static queueSwitch(make: () => Promise<unknown>) {
    return (switching = switching.then(make, make));
  }

  /** Registers a check that runs before the current organisation is read. It can end a visit first. */
  static setBeforeReading(check: () => void) {
    beforeReading = check;
  }

  /** Ends a visit, unless the user has chosen a third organisation meanwhile. */
  static async returnFrom({ home, away }: Visit) {
    if ((await StorageHelper.get('orgId')) === away) await TenantEnv.switchOrgId(home);
  }

  /** Ends a visit that was interrupted by the end of the app. */
  static endStoredVisit() {
    return TenantEnv.queueSwitch(async () => {
      const visit = await StorageHelper.get<Visit>('visit');
      if (!visit) return;
      await TenantEnv.returnFrom(visit);
      await StorageHelper.delete('visit');
    });
  }

  /** Reads both ids at once, so that a request never mixes the tenant of one choice with the organisation of another. */
  static async getCurrent(): Promise<{ tenantId: string | null; orgId: string | null }> {
    beforeReading();
    const awaited = switching;
    await awaited.catch(() => {});
    const current = await StorageHelper.getMany<{ tenantId: string; orgId: string }>(['tenantId', 'orgId']);
    return awaited === switching ? current : TenantEnv.getCurrent();
  }

  static async getHeaders(): Promise<OrganisationHeaders> {
    const { tenantId, orgId } = await TenantEnv.getCurrent();
    return { VKTT: tenantId, VKTO: orgId };
  }

  static async getTenantId() {
    return (await TenantEnv.getCurrent()).tenantId;
  }

  static async getOrgID() {
    return (await TenantEnv.getCurrent()).orgId;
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
