import { action, computed, observable } from 'mobx';
import { RoleKind } from '../../../services/contacts/tenantUser';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { type Named, type RoleGroup, StaffApi } from '../api';
import type { PickerParams } from './PickerParams';
import { Ticks } from './Ticks';

export type RoleRow = { group: RoleGroup; isOpen: boolean } | { role: Named; group: RoleGroup };

/** Offers the roles of the institution. What gives an administrator's rights is not among them, but whoever has it keeps it. */
export class SelectRoleStore {
  readonly ticks: Ticks;
  private readonly groups = new RecordStore('数据加载中', StaffApi.getRole);
  /** Names of the unfolded groups. */
  @observable.ref accessor activeSections: string[] = [];
  @observable private accessor searched = '';
  initData = this.groups.load;

  constructor({ callBack, initalValue }: PickerParams) {
    this.ticks = new Ticks(callBack, initalValue);
  }

  @computed private get roleList() {
    return this.groups.data?.filter(({ type }) => type !== RoleKind.default);
  }

  private isShown = ({ name }: Named) => name.includes(this.searched);

  /** Missing until the roles are there. */
  @computed get rows(): RoleRow[] | undefined {
    return this.roleList?.flatMap((group) => {
      const roles = (group.roles ?? []).filter(this.isShown);
      if (!roles.length) return [];
      const isOpen = this.activeSections.includes(group.name);
      return [{ group, isOpen }, ...(isOpen ? roles.map((role) => ({ role, group })) : [])];
    });
  }

  /** Also those that a search hides. */
  @computed get selectedNumber() {
    return (this.roleList ?? []).flatMap(({ roles = [] }) => roles).filter(this.ticks.has).length;
  }

  @action.bound toggleSection({ name }: RoleGroup) {
    const { activeSections } = this;
    this.activeSections = activeSections.includes(name) ? activeSections.filter((open) => open !== name) : [...activeSections, name];
  }

  /** Unfolds the groups in which something was found. */
  @action.bound onSubmit(text: string) {
    this.searched = text;
    if (text) this.activeSections = (this.roleList ?? []).filter(({ roles }) => roles?.some(this.isShown)).map(({ name }) => name);
  }

  onCancel = () => this.onSubmit('');

  onConfirm = () => this.ticks.confirm((this.groups.data ?? []).flatMap(({ roles = [] }) => roles));
}
