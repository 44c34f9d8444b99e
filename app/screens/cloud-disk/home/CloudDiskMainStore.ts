import { action, observable, runInAction } from 'mobx';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { type Org, type Tenant, TenantEnv } from '../../../services/session/TenantEnv';
import { OrganisationStore } from '../../../ui/organisations/OrganisationStore';
import { createAsyncIterator } from '../../../ui/paging';
import { CloudDiskApi, type FileFilter } from '../api';
import { HostStore } from '../operations/HostStore';

const idsOf = (orgs: Org[]) => orgs.map(({ id }) => id).join();

const NOTHING = { total: 0, data: [] };

/** The recent files of the current organisation, which can be changed here for the whole app. */
export class CloudDiskMainStore extends HostStore {
  protected readonly fetch = CloudDiskApi.RecentFile;
  readonly organisations = new OrganisationStore();

  @observable accessor noOrg = false;

  protected request(): FileFilter {
    return this.params;
  }

  /** Checks the organisation before every load, because other screens may have changed it. */
  async createIterator() {
    const orgId = await TenantEnv.getOrgID();
    runInAction(() => (this.noOrg = !orgId));
    if (orgId) await this.selectOrganisation(orgId);
    if (this.noOrg) this.$iterator = createAsyncIterator(async () => NOTHING);
    else await super.createIterator();
  }

  /** When the screen comes back to the front. */
  leaveEditMode = () => this.toggleMode(false);

  @action.bound async chooseOrganisation(index: number) {
    await this.organisations.setCurrentOrgIndex(index);
    await this.initIterator();
  }

  /** Whether the menu has the current organisation, and all the others that another screen may have learnt of since. */
  private async isMenuComplete(orgId: string) {
    const tenants = (await StorageHelper.get<Tenant[]>('tenants')) ?? [];
    const { orgs } = this.organisations;
    return orgs.some(({ id }) => id === orgId) && idsOf(tenants.flatMap((tenant) => tenant.orgs ?? [])) === idsOf(orgs);
  }

  /** Selects the current organisation in the menu. The user may have joined or left one, and then the list is loaded again first. */
  private async selectOrganisation(orgId: string) {
    const { organisations } = this;
    try {
      if (await this.isMenuComplete(orgId)) await organisations.setInitialOrg();
      else await organisations.handleTenantsAndOrgs();
    } catch {
      // Either the user has no institution, or the client has told them of the failure.
    }
    const current = await TenantEnv.getOrgID();
    runInAction(() => (this.noOrg = !current));
  }
}
