import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { type GrowUserTask, type LatestTask, type TaskFilter, TaskType } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { ListStore } from '../../../ui/paging';
import { type Role, UserApi } from '../../account/api';
import type { TaskChoice, TaskFilterParams } from './TaskFilterScreen';

export interface TaskListParams {
  roleId?: string;
  /** Opened by a work notice, which knows the role. */
  routeFromMessage?: boolean;
}

const NO_ROLE: Role = { id: '', name: '' };

/** For loads that ask for the tasks alone. */
const KEEP_ROLES = true;

/** The tasks of one of the user's roles. */
export class MyTaskListStore extends ListStore<GrowUserTask, TaskChoice> {
  protected readonly toast = '加载中...';
  @observable.ref accessor roles: Role[] = [];
  /** Whose tasks are shown. */
  @observable.ref accessor selectRole = NO_ROLE;
  /** Whose tasks are asked for. */
  private asked: Role | undefined;
  @observable private accessor areRolesKnown = false;

  constructor(private readonly routeParams: TaskListParams) {
    super();
    this.params = { sort: 1 };
  }

  @computed get hasNoRole() {
    return this.areRolesKnown && !this.roles.length;
  }

  protected readonly fetch = async (filter: TaskFilter, page: number, size: number) =>
    filter.roleId ? GrowthTaskApi.getTaskList(filter, page, size) : { total: 0, data: [] };

  protected request(): TaskFilter {
    return { roleId: this.asked?.id ?? this.routeParams.roleId, ...this.params };
  }

  protected queryOf() {
    return this.params;
  }

  async createIterator(keepsRoles?: unknown) {
    if (keepsRoles !== KEEP_ROLES) await this.getRoles();
    super.createIterator();
  }

  /** The role stands above its own tasks: it changes with them. */
  async firstFetchData(least?: number) {
    const { asked } = this;
    await super.firstFetchData(least);
    if (asked && asked === this.asked) this.setSelectRole(asked);
  }

  onChangeRole = async (roleId: string) => {
    const chosen = this.roles.find(({ id }) => id === roleId);
    if (!chosen) return;
    this.asked = chosen;
    await this.reload(KEEP_ROLES);
    // Its tasks did not load: those of the former role still stand there.
    if (this.asked === chosen && this.selectRole !== chosen) this.asked = this.selectRole.id ? this.selectRole : undefined;
  };

  popoverItemOnClick = (routeName: 'TaskSearchScreen' | 'TaskFilterScreen') =>
    navigate(routeName, { ...this.request(), callBack: this.onFilter } satisfies TaskFilterParams);

  /** Opens the growth path, but not before it is known which roles the user has. */
  dumpGrowthPath = () => {
    const roleInfo = this.selectRole.id ? this.selectRole : (this.asked ?? NO_ROLE);
    if (this.areRolesKnown) navigate('GrowthPathScreen', { roleInfo, roles: this.roles });
  };

  private onFilter = (filter: TaskChoice) => {
    this.setSearch(filter);
    void this.reload(KEEP_ROLES);
  };

  @action private setSelectRole(role: Role) {
    this.selectRole = role;
  }

  @action private setRoles(roles: Role[]) {
    this.roles = roles;
    this.areRolesKnown = true;
  }

  private async getRoles() {
    const [{ roles = [] }, latest] = await Promise.all([UserApi.getRoles(), this.asked ? undefined : GrowthTaskApi.getLatestTask()]);
    const current = this.asked?.id ?? this.firstRole(latest);
    this.setRoles(roles);
    this.asked = roles.find(({ id }) => id === current) ?? roles[0];
  }

  /** The role that the notice is about, or else the one of the task that the user worked on last. */
  private firstRole(latest?: LatestTask | null) {
    const { roleId, routeFromMessage } = this.routeParams;
    return latest?.type === TaskType.GROWTYPE && !routeFromMessage ? latest.roleId : roleId;
  }
}
