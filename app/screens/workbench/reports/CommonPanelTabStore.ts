import { action, observable } from 'mobx';
import { AppStore } from '../../../services/AppStore';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { TenantEnv } from '../../../services/session/TenantEnv';

/** With these the chart page speaks to the platform for the user. */
export interface PageAccess {
  token?: string;
  tenantId?: string;
  orgId?: string;
  currentOrgName?: string;
  baseUrl?: string;
}

export class CommonPanelTabStore {
  @observable.ref accessor access: PageAccess = {};

  async load() {
    const [login, { tenantId, orgId }, currentOrgName] = await Promise.all([
      StorageHelper.get<{ token: string }>('loginInfo'),
      TenantEnv.getCurrent(),
      StorageHelper.get<string>('currentOrgName'),
    ]);
    this.setAccess({
      token: login?.token,
      tenantId: tenantId ?? undefined,
      orgId: orgId ?? undefined,
      currentOrgName: currentOrgName ?? undefined,
      baseUrl: AppStore.baseUrl,
    });
  }

  @action private setAccess(access: PageAccess) {
    this.access = access;
  }
}
