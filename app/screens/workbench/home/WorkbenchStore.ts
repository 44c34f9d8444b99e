import { action, computed, observable } from 'mobx';
import { UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { OrganisationStore } from '../../../ui/organisations/OrganisationStore';
import { OrganisationDesk } from './OrganisationDesk';

export class WorkbenchStore {
  readonly organisations = new OrganisationStore();
  @observable private accessor hasFailed = false;

  /** Each organisation gets a new desk, so late replies for the previous one change nothing. */
  @computed({ keepAlive: true }) get desk() {
    return this.orgId === undefined ? undefined : new OrganisationDesk();
  }

  @computed private get orgId() {
    return this.organisations.currentOrg?.id;
  }

  /** The load failed, and nothing from before can be shown. */
  @computed get isMissing() {
    return this.hasFailed && !this.desk?.isLoaded;
  }

  /** Called whenever the tab comes to the front, because another screen may have changed the organisation. */
  fetchData = () =>
    this.load(async () => {
      await this.organisations.showStored();
      const { desk } = this;
      const filled = desk?.isLoaded ? desk.refresh() : desk?.load();
      filled?.catch(() => {});
      await this.organisations.handleTenantsAndOrgs();
      // The user may have left the organisation that was stored.
      await (this.desk === desk ? filled : this.desk?.load());
    });

  headerInfoChoose = (index: number) =>
    this.load(async () => {
      await this.organisations.setCurrentOrgIndex(index);
      await this.desk?.load();
    });

  private async load(work: () => Promise<void>) {
    this.setFailed(false);
    try {
      await work();
    } catch (error) {
      this.setFailed(true);
      throw error;
    }
  }

  @action private setFailed(hasFailed: boolean) {
    this.hasFailed = hasFailed;
  }

  updateBadge = () => this.desk?.updateBadge().catch(() => {});

  envChangedNoticeCallback = (type: UserEnvChangedType) =>
    type === UserEnvChangedType.badge ? this.updateBadge() : this.fetchData().catch(() => {});
}
