import { action, computed, observable } from 'mobx';
import type { Department } from '../../../../forms/controls/VkDepartment';
import { screenInFront } from '../../../../navigation/NavigationService';
import { handBack } from '../../../../navigation/sendAndClose';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { LazyRequest } from '../../../../ui/loading/attempt';
import { Selection } from '../../../../ui/paging';

export interface DepartmentSelectParams {
  selectedDepartments?: Department[];
  multiple?: boolean;
  /** Gets an empty list when none is chosen. */
  callBack: (departments: Department[]) => void;
}

export interface DepartmentRecord extends Department {
  /** Missing for departments of another campus. */
  number?: number;
}

export class DepartmentSelectStore {
  /** Missing until they are loaded. */
  @observable.ref accessor departments: DepartmentRecord[] | undefined;
  @observable private accessor searchString = '';
  readonly selection = new Selection<DepartmentRecord>();
  private screen = screenInFront();

  constructor(readonly params: DepartmentSelectParams) {}

  fetchData = () => {
    this.screen = screenInFront();
    return LazyRequest(async () => this.setDepartments(await InfoLibApi.userList()), '获取联系人');
  };

  /** Two campuses may each have a department of the same name. What was chosen at another campus stands at the end. */
  @action private setDepartments(groups: Awaited<ReturnType<typeof InfoLibApi.userList>>) {
    const listed = groups.map(({ id, dep, count = 0 }): DepartmentRecord => ({ id, name: dep, number: count }));
    const chosen = new Set(this.params.selectedDepartments?.map(({ id }) => id));
    const elsewhere = this.params.selectedDepartments?.filter(({ id }) => !listed.some((department) => department.id === id)) ?? [];
    this.departments = [...listed, ...elsewhere];
    this.departments.filter(({ id }) => chosen.has(id)).forEach(this.check);
  }

  @computed get departListData() {
    const text = this.searchString.trim();
    return (this.departments ?? []).filter(({ name }) => name.includes(text));
  }

  @action.bound onSubmit(text: string) {
    this.searchString = text;
  }

  onCancel = () => this.onSubmit('');

  check = (department: DepartmentRecord) => {
    if (!this.params.multiple && !this.selection.has(department)) this.selection.clear();
    this.selection.toggle(department);
  };

  @computed get selectAllFlag() {
    return this.selection.hasAll(this.departListData);
  }

  /** Departments that the search hides stay chosen. */
  @action.bound selectedAll() {
    if (this.selectAllFlag) this.selection.remove(this.departListData.map(({ id }) => id));
    else this.selection.toggleAll(this.departListData);
  }

  /** If the list did not load, the old choice stays as it was. */
  allotAction = () =>
    handBack(this.screen, () => this.departments && this.params.callBack(this.selection.rows.map(({ id, name }) => ({ id, name }))));
}
