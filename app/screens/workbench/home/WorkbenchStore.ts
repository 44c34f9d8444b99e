import { action, computed, observable } from 'mobx';
import { UserEnvChangedType } from '../../../services/userEnvChanged';
import { OrganisationStore } from '../../../ui/organisations/OrganisationStore';
import { OrganisationDesk } from './OrganisationDesk';

export class WorkbenchStore {
  readonly organisations = new OrganisationStore();
  @observable private accessor hasFailed = false;

  /** Another organisation has another desk: replies for the one before it reach nobody. */
  @computed({ keepAlive: true }) get desk() {
    return this.orgId === undefined ? undefined : new OrganisationDesk();
  }

  @computed private get orgId() {
    return this.organisations.currentOrg?.id;
  }

  /** What the user can do here is not known. */
  @computed get isMissing() {
    return this.hasFailed && !this.desk?.isLoaded;
  }

  /** Whenever the tab comes to the front: another screen may have switched the organisation. */
  fetchData = () =>
    this.load(async () => {
      await this.organisations.handleTenantsAndOrgs();
      await (this.desk?.isLoaded ? this.desk.refresh() : this.desk?.load());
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
