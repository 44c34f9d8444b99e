import { action, observable, runInAction } from 'mobx';
import { TenantEnv } from '../../../services/TenantEnv';
import { OrganisationStore } from '../../../ui/organisations/OrganisationStore';
import { createAsyncIterator } from '../../../ui/paging';
import { CloudDiskApi } from '../api';
import { HostStore } from '../operations/HostStore';

const NOTHING = { total: 0, data: [] };

/** The recent files of the organisation that the whole app speaks for, which can also be changed here. */
export class CloudDiskMainStore extends HostStore {
  protected readonly fetch = CloudDiskApi.RecentFile;
  readonly organisations = new OrganisationStore();

  @observable accessor noOrg = false;

  protected request() {
    return this.params;
  }

  /** Before every load: other screens change the organisation, too. */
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

  /** An organisation that is not among the known ones may be new: only when it is none of the user's does another take its place. */
  private async selectOrganisation(orgId: string) {
    const { organisations } = this;
    try {
      if (organisations.orgs.some(({ id }) => id === orgId)) await organisations.setInitialOrg();
      else await organisations.handleTenantsAndOrgs();
    } catch {
      // Those of somebody without an institution are known to be none; otherwise the client has told of the failure.
    }
    const current = await TenantEnv.getOrgID();
    runInAction(() => (this.noOrg = !current));
  }
}
