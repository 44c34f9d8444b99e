import { computed } from 'mobx';
import { UserEnvChangedType } from '../../services/userEnvChanged';
import { OrganisationStore } from '../../ui/organisations/OrganisationStore';
import { OrganisationDesk } from './OrganisationDesk';

export class WorkbenchStore {
  readonly organisations = new OrganisationStore();

  /** Another organisation has another desk: replies for the one before it reach nobody. */
  @computed({ keepAlive: true }) get desk() {
    return this.orgId === undefined ? undefined : new OrganisationDesk();
  }

  @computed private get orgId() {
    return this.organisations.currentOrg?.id;
  }

  /** Whenever the tab comes to the front: another screen may have switched the organisation. */
  fetchData = async () => {
    await this.organisations.handleTenantsAndOrgs();
    await (this.desk?.isLoaded ? this.desk.getWorkForm() : this.desk?.load());
  };

  headerInfoChoose = async (index: number) => {
    await this.organisations.setCurrentOrgIndex(index);
    await this.desk?.load();
  };

  updateBadge = () => this.desk?.updateBadge().catch(() => {});

  envChangedNoticeCallback = (type: UserEnvChangedType) =>
    type === UserEnvChangedType.badge ? this.updateBadge() : this.fetchData().catch(() => {});
}
