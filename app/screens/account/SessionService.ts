import { ConversationUtils } from '../../im/ConversationUtils';
import { endFirstTry, expectClient } from '../../im/IMConnectionMonitor';
import { whenIdle } from '../../native/whenIdle';
import { navigate } from '../../navigation/NavigationService';
import type { RouteKey } from '../../navigation/routeTypes';
import { dropWaitingNotices } from '../../stores/pushNotices';
import { unRegisterCallVox } from '../../services/calls/callSeat';
import { TenantEnv } from '../../services/TenantEnv';
import { AppStore } from '../../services/AppStore';
import { IMStore } from '../../stores/IMStore';
import { MineUserStore } from './mine/MineUserStore';
import { UserApi } from './api';

let forgetting = Promise.resolve();

/** Nobody waits for it: a service that cannot be reached must not hold up a logout. */
function closeMessagingClient() {
  const client = velkuIM.IMClient;
  velkuIM.IMClient = null;
  // Until the next client is there, nothing can be asked: a chat that is not found would count as gone.
  globalThis.IMCurrentStatus = undefined;
  endFirstTry();
  client?.close().catch(() => {});
}

/** A client that is still there from before keeps working. */
async function startMessenger() {
  velkuIM.init();
  IMStore.stopIMEventListen();
  if (!(await IMStore.init())) IMStore.startIMEventListen();
}

/** The session of the signed-in user, from the login to the logout. */
export const SessionService = {
  async init(remarks = ConversationUtils.getRemarksList()) {
    await remarks.catch(() => {
      throw new Error('获取备注信息报错');
    });
    if (!velkuIM.IMClient) expectClient();
    // The app opens first.
    whenIdle(startMessenger);
  },

  /** Runs a login on a phone that holds nothing of an earlier one; a login that fails half-way leaves nothing either. */
  async open(logIn: () => Promise<unknown>) {
    // What could not be deleted is overwritten: it must not keep the next user out.
    await forgetting.catch(() => {});
    try {
      await logIn();
      await UserApi.verifyLoginStatus();
      await SessionService.init();
    } catch (error) {
      await SessionService.forget();
      throw error;
    }
  },

  /** Drops everything that belongs to the user, in memory and stored. The login screens do so when they open. */
  forget() {
    IMStore.clear();
    closeMessagingClient();
    globalThis.userInfo = null;
    globalThis.nickName = '';
    globalThis.remarksList = [];
    MineUserStore.clear();
    AppStore.setUnreadMsgNum(0);
    AppStore.setUnreadFriendApplyNum(0);
    AppStore.setIsShowGlobalPopWindow(false);
    AppStore.setCallVisible(false);
    forgetting = TenantEnv.clearLocalStorage();
    return forgetting;
  },

  async logout(callServer: boolean, next: RouteKey = 'AccountStack') {
    if (callServer) await UserApi.logout();
    dropWaitingNotices();
    await TenantEnv.clearLocalStorage();
    // The user leaves memory when the login screen has taken the place of all that still shows them.
    navigate(next);
    await unRegisterCallVox();
  },
};
