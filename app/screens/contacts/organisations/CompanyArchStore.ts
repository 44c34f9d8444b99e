import { action, computed, observable } from 'mobx';
import { AddressBookApi, type OrgEntry, type OrgMember } from '../../../services/contacts/AddressBookApi';
import { LazyRequest } from '../../../ui/loading/attempt';

export type ArchRow = { org: OrgEntry } | { member: OrgMember } | { note: 'hint' | 'members' };

/** One level of an institution's tree. */
export class CompanyArchStore {
  @observable.ref accessor orgList: OrgEntry[] | undefined;
  @observable.ref accessor officialUser: OrgMember[] | undefined;

  /** Left out on the first level, which lists the organisations that the user may see. */
  constructor(
    readonly tenantId: string,
    readonly orgId?: string,
  ) {}

  get isRoot() {
    return !this.orgId;
  }

  @computed get rows(): ArchRow[] {
    const { orgList = [], officialUser = [], isRoot } = this;
    return [
      ...orgList.map((org) => ({ org })),
      ...(isRoot ? [{ note: 'hint' as const }] : []),
      ...(officialUser.length ? [{ note: 'members' as const }] : []),
      ...officialUser.map((member) => ({ member })),
    ];
  }

  initData = () =>
    LazyRequest(async () => {
      const { tenantId, orgId } = this;
      if (!orgId) return this.show(await AddressBookApi.getOrgsInRootTenant(tenantId), []);
      this.show(...(await Promise.all([AddressBookApi.getSubOrgsInOrg(tenantId, orgId), AddressBookApi.getUsersInOrg(tenantId, orgId)])));
    }, '数据加载中...');

  @action private show(orgs: OrgEntry[], members: OrgMember[]) {
    this.orgList = orgs;
    this.officialUser = members;
  }
}
