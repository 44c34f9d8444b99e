import { action, computed, observable } from 'mobx';
import { AuditApi, type AuditCounts } from '../../../services/approvals/AuditApi';
import { FormApi } from '../../../services/approvals/FormApi';
import { extra, unlessRefused } from '../../../services/http/refusal';
import { PersonnelApi } from '../../../services/personnel/PersonnelApi';
import { DEFAULT_FORM_ICON } from '../../../services/settings';
import { type FunctionReply, type Role, UserApi } from '../../account/api';
import type { FunctionGroup, Tile } from './tiles';

/** The kind of forms that belong to no business function. */
const OFFICE_FORMS = 1;

/** What the user is and can do in one organisation. */
export class OrganisationDesk {
  /** Missing until they are known. */
  @observable.ref accessor roles: Role[] | undefined;
  @observable.ref accessor badgeNums: Record<string, number> = { MyPending: 0, CcMe: 0, PersonnelToDo: 0, ShareMe: 0 };
  @observable.ref accessor formDatas: Tile[] = [];
  /** Everything was loaded, so what is missing here does not exist. */
  @observable accessor isLoaded = false;
  @observable.ref private accessor groups: NonNullable<FunctionReply['work']> = [];

  @computed get routers(): FunctionGroup[] {
    return this.groups.map(({ children = [], ...group }) => ({
      ...group,
      children: children.map(({ id, name, icon }) => ({ id, icon, text: name, badge: this.badgeNums[id] })),
    }));
  }

  async load() {
    try {
      const forms = this.getWorkForm();
      const [counts, functions] = await Promise.all([this.getCounts(), UserApi.getRouter(), this.getRoles(), extra(forms, undefined)]);
      this.show(counts, functions);
      // Whoever has no function may still have forms.
      if (!this.groups.length) await forms;
      this.setLoaded(true);
    } catch (error) {
      this.setLoaded(false);
      throw error;
    }
  }

  /** Loads again what may have changed while the user was on another screen. */
  refresh() {
    return Promise.all([this.getWorkForm(), this.updateBadge(), this.roles ?? this.getRoles()]);
  }

  async updateBadge() {
    this.setBadgeNums(...(await this.getCounts()));
  }

  private getCounts = () => Promise.all([extra(AuditApi.getAuditNumber(), null), extra(PersonnelApi.getBacklogCount(), null)]);

  async getWorkForm() {
    const forms = await unlessRefused(FormApi.getWorkForm(OFFICE_FORMS), []);
    this.setFormDatas(forms.map(({ id, name, icon }) => ({ id, text: name, icon: icon || DEFAULT_FORM_ICON })));
  }

  private async getRoles() {
    const reply = await extra(UserApi.getRoles(), undefined);
    if (reply) this.setRoles(reply.roles);
  }

  @action private show(counts: [AuditCounts | null, number | null], functions: FunctionReply) {
    this.setBadgeNums(...counts);
    this.routeRefactor(functions);
  }

  @action private setBadgeNums(counts: AuditCounts | null, backlog: number | null) {
    this.badgeNums = {
      ...this.badgeNums,
      ...(counts && { MyPending: counts.approvingCount, CcMe: counts.carbonCount, ShareMe: counts.shareCount }),
      ...(typeof backlog === 'number' && backlog >= 0 && { PersonnelToDo: backlog }),
    };
  }

  @action private routeRefactor({ work = [] }: FunctionReply) {
    this.groups = work.filter(({ children }) => children?.length);
  }

  @action private setLoaded(isLoaded: boolean) {
    this.isLoaded = isLoaded;
  }

  @action private setRoles(roles: Role[] = []) {
    this.roles = roles;
  }

  @action private setFormDatas(tiles: Tile[]) {
    this.formDatas = tiles;
  }
}
