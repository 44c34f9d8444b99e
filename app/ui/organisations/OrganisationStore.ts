import { action, computed, observable, runInAction } from 'mobx';
import { unRegisterCallVox } from '../../services/calls/callSeat';
import { StorageHelper } from '../../services/session/StorageHelper';
import { type Org, shortened, type Tenant, TenantEnv } from '../../services/session/TenantEnv';
import { verifyLoginStatus } from '../../services/session/userEnv';
import type { MenuItem } from '../filter/DropChoiceMenu';

let hasLeft = false;

/**
 * The user has left an organisation. The next tab that comes to the front asks for those that remain. Before that the current one stays: a form
 * that is open now must not reach another one.
 */
export const noteLeaving = () => void (hasLeft = true);

/** The organisations of the signed-in user, and the one among them that the whole app speaks for. */
export class OrganisationStore {
  /** The organisations of all institutions, in one list. */
  @observable.ref accessor orgs: Org[] = [];
  @observable accessor currentOrgIndex: number | undefined;
  /** The platform has confirmed that the user has no organisation. A failed request does not set it. */
  @observable accessor hasNone = false;

  @computed get currentOrg(): Org | undefined {
    return this.orgs[this.currentOrgIndex ?? -1];
  }

  @computed get currentOrgName() {
    return this.currentOrg && shortened(this.currentOrg.name);
  }

  /** The rows of the menu, in the order of `orgs`. */
  @computed get sortOrgs(): MenuItem[] {
    return this.orgs.map(({ name, isRoot, img }) => {
      if (!isRoot) return { name, icon: require('../../images/rootArch.png') };
      return { name, icon: img ? { uri: img } : require('../../images/arch.png') };
    });
  }

  /** Takes the organisations that the start or another screen has received. Returns false if the current one is not among them. */
  async showStored() {
    if (hasLeft) return false;
    const [tenants, orgId] = await Promise.all([StorageHelper.get<Tenant[]>('tenants'), TenantEnv.getOrgID()]);
    if (!tenants?.some(({ orgs }) => orgs?.some(({ id }) => id === orgId))) return false;
    this.setOrgs(tenants);
    await this.setInitialOrg();
    return true;
  }

  /** Asks the platform for the organisations; fails for a user without any institution. */
  async handleTenantsAndOrgs() {
    const { tenants } = await verifyLoginStatus();
    if (!tenants) throw new Error('The platform has not answered');
    hasLeft = false;
    this.setOrgs(tenants);
    runInAction(() => (this.hasNone = !this.orgs.length));
    if (!tenants.length) throw new Error('该用户没有子机构');
    await this.setInitialOrg();
  }

  @action private setOrgs(tenants: Tenant[]) {
    const shown = this.currentOrg?.id;
    this.orgs = tenants.flatMap(({ orgs }) => orgs ?? []);
    const index = this.orgs.findIndex(({ id }) => id === shown);
    this.currentOrgIndex = index < 0 ? undefined : index;
  }

  /** Takes the organisation that is stored as the current one, or the first of the list. */
  async setInitialOrg() {
    const orgId = await TenantEnv.getOrgID();
    const index = this.orgs.findIndex(({ id }) => id === orgId);
    if (index < 0) return this.setCurrentOrgIndex(0);
    // Only reads the stored choice: another screen may be changing it right now.
    runInAction(() => (this.currentOrgIndex = index));
    await StorageHelper.set('currentOrgName', this.currentOrgName);
  }

  @action.bound async setCurrentOrgIndex(index: number) {
    this.currentOrgIndex = index;
    const { currentOrg } = this;
    if (!currentOrg) return;
    // The call seat was signed in for the previous organisation.
    void unRegisterCallVox();
    await TenantEnv.queueSwitch(() => TenantEnv.switchOrgId(currentOrg.id));
  }
}
