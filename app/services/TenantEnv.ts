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

/** Another organisation is chosen for as long as something of it is looked at. */
export interface Visit {
  home: string;
  away: string;
}

const SESSION_KEYS = ['loginInfo', 'tenants', 'tenantId', 'orgId', 'tempTenantId', 'tempOrgId', 'userInfo', 'visit'];

let switching: Promise<unknown> = Promise.resolve();
let beforeReading = () => {};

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

  /** Makes one switch after the other. Whoever asks for the current organisation waits for them, every request included. */
  static queueSwitch(make: () => Promise<unknown>) {
    return (switching = switching.then(make, make));
  }

  /** What can end a visit has its say before anybody speaks for the visited organisation. */
  static setBeforeReading(check: () => void) {
    beforeReading = check;
  }

  /** Whoever has chosen another organisation on the way keeps that. */
  static async returnFrom({ home, away }: Visit) {
    if ((await StorageHelper.get('orgId')) === away) await TenantEnv.switchOrgId(home);
  }

  /** The phone can end the app during a visit: the next start is at home again. */
  static endStoredVisit() {
    return TenantEnv.queueSwitch(async () => {
      const visit = await StorageHelper.get<Visit>('visit');
      if (!visit) return;
      await TenantEnv.returnFrom(visit);
      await StorageHelper.delete('visit');
    });
  }

  /** Both ids of one moment: a request never mixes the tenant of one choice with the organisation of another. */
  static async getCurrent(): Promise<{ tenantId: string | null; orgId: string | null }> {
    beforeReading();
    const awaited = switching;
    await awaited.catch(() => {});
    const current = await StorageHelper.getMany<{ tenantId: string; orgId: string }>(['tenantId', 'orgId']);
    return awaited === switching ? current : TenantEnv.getCurrent();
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
