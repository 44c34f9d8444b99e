import { action, computed, observable } from 'mobx';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { LazyRequest } from '../../../ui/loading/attempt';
import { type DepartmentNode, type Named, StaffApi } from '../api';
import { flatten } from './SelectSectionStore';
import { Ticks } from './Ticks';

export interface SelectDepartmentParams {
  /** Ticked at the start. */
  initOrgId?: string;
  /** Gets what is ticked at the end. */
  onChange?: (departments: Named[]) => void;
}

export interface DepartmentRow {
  node: DepartmentNode;
  /** How far below the organisation it lies. */
  depth: number;
  /** It contains other departments. */
  isActive?: boolean;
}

/** The departments of the current organisation as a tree. */
export class SelectDepartmentStore {
  readonly ticks: Ticks;
  /** Missing until they are there. */
  @observable.ref accessor dataCourse: DepartmentNode[] | undefined;
  @observable accessor searchString = '';
  private readonly unfolded = observable.set<string>();

  constructor({ initOrgId, onChange }: SelectDepartmentParams) {
    this.ticks = new Ticks(onChange, initOrgId ? [initOrgId] : []);
  }

  fetch = () =>
    LazyRequest(async () => {
      const { children = [] } = await StaffApi.getDepTree((await TenantEnv.getOrgID())!);
      this.show(children);
    }, '加载中');

  @computed get type() {
    return this.searchString ? 'tiles' : 'tree';
  }

  @computed private get all() {
    return (this.dataCourse ?? []).flatMap(flatten);
  }

  /** The tree, or a plain list of what a search has found. */
  @computed get rows(): DepartmentRow[] | undefined {
    const { dataCourse, searchString } = this;
    if (!dataCourse) return undefined;
    if (this.type === 'tiles') return this.all.filter(({ name }) => name.includes(searchString)).map((node) => ({ node, depth: 0 }));
    const rowsOf = (nodes: DepartmentNode[], depth: number): DepartmentRow[] =>
      nodes.flatMap((node) => {
        if (!node.children?.length) return [{ node, depth }];
        const isActive = this.unfolded.has(node.id);
        return [{ node, depth, isActive }, ...(isActive ? rowsOf(node.children, depth + 1) : [])];
      });
    return rowsOf(dataCourse, 0);
  }

  @computed get selectedNumber() {
    return this.all.filter(this.ticks.has).length;
  }

  @computed get isAllSelected() {
    return this.selectedNumber > 0 && this.selectedNumber === this.all.length;
  }

  @action.bound toggleAll() {
    const { isAllSelected } = this;
    for (const department of this.all) if (this.ticks.has(department) === isAllSelected) this.ticks.toggle(department);
  }

  @action.bound toggleFold({ id }: Named) {
    if (!this.unfolded.delete(id)) this.unfolded.add(id);
  }

  @action.bound onSearchChange(text: string) {
    this.searchString = text;
  }

  onCancel = () => this.onSearchChange('');

  onConfirm = () => this.ticks.confirm(this.all);

  @action private show(departments: DepartmentNode[]) {
    this.dataCourse = departments;
  }
}
