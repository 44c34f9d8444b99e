import { action, computed, observable } from 'mobx';
import type { MemberInfo } from '../../../../im/messages';
import { AddressBookApi, type OrgEntry, type OrgMember } from '../../../../services/contacts/AddressBookApi';
import { isRefused } from '../../../../services/http/refusal';
import { oneAtATime } from '../../../../services/utils/oneAtATime';
import { LazyRequest } from '../../../../ui/loading/attempt';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import type { SelectContactStore } from './SelectContactStore';

export type ColleagueRow = { org: OrgEntry } | { member: OrgMember } | { title: string };

/** Everybody in an organisation and below it. */
interface OrgPeople {
  ids: ReadonlySet<string>;
  data: MemberInfo[];
}

/** One level of an institution's tree, in which people are picked one by one or by whole organisations. */
export class SelectColleaguesStore extends RecordStore<Awaited<ReturnType<typeof AddressBookApi.getLevel>>> {
  private readonly people = observable.map<string, OrgPeople>([], { deep: false });
  /** The keys of the rows. */
  private inView: string[] = [];

  /** The institution's own id stands for its first level. */
  constructor(
    private readonly selection: SelectContactStore,
    private readonly tenantId: string,
    private readonly orgId: string,
  ) {
    super('数据加载中...', () => AddressBookApi.getLevel(tenantId, orgId === tenantId ? undefined : orgId));
  }

  @computed get rows(): ColleagueRow[] {
    const { orgList = [], officialUser = [] } = this.data ?? {};
    return [
      ...orgList.map((org) => ({ org })),
      ...(officialUser.length ? [{ title: '组织成员' }] : []),
      ...officialUser.map((member) => ({ member })),
    ];
  }

  onViewable = ({ viewableItems }: { viewableItems: { key: string }[] }) => {
    this.inView = viewableItems.map(({ key }) => key);
  };

  /**
   * Asks who belongs to each organisation, first to those in view. One question at a time, and none once the level is left: the next level
   * would wait for the answers.
   */
  loadBelow = oneAtATime(async (isInFront: () => boolean) => {
    const left = new Set(this.data?.orgList.map(({ id }) => id).filter((id) => !this.people.has(id)));
    while (left.size && isInFront()) {
      const next = this.inView.find((id) => left.has(id)) ?? [...left][0];
      left.delete(next);
      if (!(await this.loadPeople(next))) return;
    }
  });

  /** Tells whether the platform answers. */
  private async loadPeople(orgId: string) {
    try {
      const data = await this.selection.getOrgPeople(this.tenantId, orgId);
      this.setPeople(orgId, { data, ids: new Set(data.map(({ id }) => id)) });
      return true;
    } catch (error) {
      // The client has told the user. A tap on the organisation's box asks again.
      return isRefused(error);
    }
  }

  @action private setPeople(orgId: string, people: OrgPeople) {
    this.people.set(orgId, people);
  }

  orgState({ id }: OrgEntry) {
    const people = this.people.get(id);
    return people ? this.selection.checkState(people.ids) : '';
  }

  async toggleOrg(org: OrgEntry) {
    const shown = this.orgState(org);
    if (!this.people.has(org.id)) await this.loadPeople(org.id);
    const people = this.people.get(org.id);
    if (people) this.selection.toggleMultiPerson(people.data, shown);
  }

  @computed private get everybody() {
    const below = [...this.people.values()].flatMap(({ data }) => data);
    return new Set([...(this.data?.officialUser ?? []), ...below].map(({ id }) => id));
  }

  @computed get allState() {
    return this.selection.checkState(this.everybody);
  }

  toggleAll = () => {
    const shown = this.allState;
    return LazyRequest(async () => {
      this.selection.toggleMultiPerson(await this.selection.getOrgPeople(this.tenantId, this.orgId), shown);
    }, '数据加载中...');
  };
}
