import { action, observable, runInAction } from 'mobx';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { OrganisationStore } from '../../../ui/organisations/OrganisationStore';
import { createAsyncIterator } from '../../../ui/paging';
import { CloudDiskApi, type FileFilter } from '../api';
import { HostStore } from '../operations/HostStore';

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
    if (orgId) await this.selectOrganisation();
    if (this.noOrg) this.$iterator = createAsyncIterator(async () => NOTHING);
    else await super.createIterator();
  }

  /** When the screen comes back to the front. */
  leaveEditMode = () => this.toggleMode(false);

  @action.bound async chooseOrganisation(index: number) {
    await this.organisations.setCurrentOrgIndex(index);
    await this.initIterator();
  }

  /** Selects the current organisation in the menu. The user may just have joined it. */
  private async selectOrganisation() {
    const { organisations } = this;
    try {
      if (!(await organisations.showStored())) await organisations.handleTenantsAndOrgs();
    } catch {
      // Either the user has no institution, or the client has told them of the failure.
    }
    const current = await TenantEnv.getOrgID();
    runInAction(() => (this.noOrg = !current));
  }
}
