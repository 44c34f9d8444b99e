import { navigate } from '../../navigation/NavigationService';
import { TenantEnv } from '../../services/TenantEnv';
import { UserApi } from './api';

export const SessionService = {
  async init() {},

  async logout(callServer: boolean) {
    if (callServer) await UserApi.logout();
    await TenantEnv.clearLocalStorage();
    globalThis.userInfo = null;
    navigate('AccountStack');
  },
};
