import { action, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import type { RoleLevel } from '../../../services/tasks/Certificate';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { Role } from '../../account/api';

export interface GrowthPathParams {
  roleInfo: Role;
  roles: Role[];
}

/** The levels of one of the user's roles. */
export class GrowthPathStore {
  /** The highest one first; missing until they are loaded. */
  @observable.ref accessor data: RoleLevel[] | undefined;
  @observable.ref accessor selectRole: Role;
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
    await LazyRequest(async () => {
      const levels = await GrowthTaskApi.getRolelevelHonor(role.id);
      if (isNewest()) this.setLevels(role, levels);
    }, '加载中...');
  }

  @action private setLevels(role: Role, levels: RoleLevel[]) {
    this.selectRole = role;
    this.data = [...levels].reverse();
  }
}
