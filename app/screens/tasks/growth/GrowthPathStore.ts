import { action, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { newestOnly } from '../../../services/newestOnly';
import type { RoleLevel } from '../../../services/tasks/Certificate';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { showLoading } from '../../../ui/loading';
import type { Role } from '../../account/api';

export interface GrowthPathParams {
  roleInfo: Role;
  roles: Role[];
}

/** The levels of one of the user's roles. */
export class GrowthPathStore {
  /** The highest one first. */
  @observable.ref accessor data: RoleLevel[] = [];
  @observable.ref accessor selectRole: Role;
  @observable accessor isLoaded = false;
  @observable accessor hasFailed = false;
  readonly roles: Role[];
  private readonly begin = newestOnly();

  constructor({ roleInfo, roles }: GrowthPathParams) {
    this.selectRole = roleInfo;
    this.roles = roles;
  }

  initData = () => this.load(this.selectRole);

  onChangeRole = (roleId: string) => {
    const role = this.roles.find(({ id }) => id === roleId);
    return role && this.load(role);
  };

  onClickLevel = ({ name, certificates }: RoleLevel) => navigate('GradeCertificateDetailsScreen', { name, certificates });

  /** When another role's levels don't load, the former role stays with its own. */
  private async load(role: Role) {
    const isNewest = this.begin();
    const removeToast = showLoading('加载中...');
    this.setFailed(false);
    try {
      const levels = (await GrowthTaskApi.getRolelevelHonor(role.id)) ?? [];
      if (isNewest()) this.setLevels(role, levels);
    } catch {
      if (isNewest()) this.setFailed(true);
    } finally {
      removeToast();
    }
  }

  @action private setLevels(role: Role, levels: RoleLevel[]) {
    this.selectRole = role;
    this.data = [...levels].reverse();
    this.isLoaded = true;
  }

  @action private setFailed(failed: boolean) {
    this.hasFailed = failed;
  }
}
