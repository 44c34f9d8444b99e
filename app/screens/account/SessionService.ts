import { navigate } from '../../navigation/NavigationService';
import type { RouteKey } from '../../navigation/routeTypes';
import { unRegisterCallVox } from '../../services/callSeat';
import { TenantEnv } from '../../services/TenantEnv';
import { MineUserStore } from '../mine/MineUserStore';
import { UserApi } from './api';

let forgetting = Promise.resolve();

/** The session of the signed-in user, from the login to the logout. */
export const SessionService = {
  async init() {},

  /** Runs a login on a phone that holds nothing of an earlier one; a login that fails half-way leaves nothing either. */
  async open(logIn: () => Promise<unknown>) {
    await forgetting;
    try {
      await logIn();
      await UserApi.verifyLoginStatus();
      await SessionService.init();
    } catch (error) {
      await SessionService.forget();
      throw error;
    }
  },

  /** Drops everything that belongs to the user, in memory and stored. */
  forget() {
    globalThis.userInfo = null;
    MineUserStore.clear();
    forgetting = TenantEnv.clearLocalStorage();
    return forgetting;
  },

  async logout(callServer: boolean, next: RouteKey = 'AccountStack') {
    if (callServer) await UserApi.logout();
    await SessionService.forget();
    navigate(next);
    await unRegisterCallVox();
  },
};
