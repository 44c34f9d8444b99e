import { action, observable } from 'mobx';
import { AppStore } from '../../../services/AppStore';
import { StorageHelper } from '../../../services/session/StorageHelper';
import type { Org, Tenant } from '../../../services/session/TenantEnv';
import { FilterStore } from '../../../ui/filter/FilterStore';
import type { CallQuery } from './CallRecordListStore';

export interface CallFilterParams {
  /** Missing for the calls of an organisation. */
  type?: number;
  /** The institution whose calls are listed. */
  tenantId?: string;
  query: CallQuery;
  callBack: (query: CallQuery) => void;
}

/** The root stands first, under a name of its own. */
const inOrder = (orgs: Org[]) => [
  ...orgs.filter(({ isRoot }) => isRoot).map((root) => ({ ...root, name: '根机构' })),
  ...orgs.filter(({ isRoot }) => !isRoot),
];

export class FilterDateStore extends FilterStore<CallQuery> {
  @observable.ref accessor organisations: Org[] = [];

  constructor(private readonly opened: CallFilterParams) {
    // If the seat has signed out meanwhile, the calls of a single organisation can no longer be listed.
    super(opened.query, ({ orgId, ...days }) => opened.callBack(orgId && AppStore.isCallRegistered ? { ...days, orgId } : days));
  }

  /** Offers the parts of the institution whose calls are listed: it need not be the current one. */
  loadOrganisations = async () => {
    if (this.opened.type) return;
    const tenants = (await StorageHelper.get<Tenant[]>('tenants')) ?? [];
    const tenant = tenants.find(({ id }) => id === this.opened.tenantId);
    this.setOrganisations(inOrder(tenant?.orgs ?? []));
  };

  @action private setOrganisations(organisations: Org[]) {
    this.organisations = organisations;
  }
}
