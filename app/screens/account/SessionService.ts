import { ConversationUtils } from '../../im/ConversationUtils';
import { endFirstTry, expectClient } from '../../im/IMConnectionMonitor';
import { closeDatabases } from '../../im/store/userDatabase';
import { hangUp } from '../../native/callSeat';
import { followPerson } from '../../native/pushInstallation';
import { whenIdle } from '../../native/whenIdle';
import { navigate } from '../../navigation/NavigationService';
import type { RouteKey } from '../../navigation/routeTypes';
import { AppStore } from '../../services/AppStore';
import { unRegisterCallVox } from '../../services/calls/callSeat';
import { extra } from '../../services/http/refusal';
import { emitAppEvent } from '../../services/notices/appEvents';
import { endLogin } from '../../services/session/login';
import { TenantEnv } from '../../services/session/TenantEnv';
import { saveVersionHistory } from '../../services/updates/updateCheck';
import { IMStore } from '../../stores/IMStore';
import { dropWaitingNotices } from '../../stores/pushNotices';
import { recallDoubts } from '../../ui/loading/once';
import { UserApi } from './api';
import { MineUserStore } from './mine/MineUserStore';

let forgetting = Promise.resolve();

function closeMessenger() {
  velkuIM.close();
  // Marks the link as down until the next client exists. Otherwise chats would not be found and count as deleted.
  globalThis.IMCurrentStatus = undefined;
  endFirstTry();
}

/** Starts the messaging client. If the user's old client still exists, it continues. */
async function startMessenger() {
  velkuIM.init();
  IMStore.stopIMEventListen();
  if (!(await IMStore.init())) IMStore.startIMEventListen();
}

/** Starts and ends the user's session. */
export const SessionService = {
  async init(remarks = ConversationUtils.getRemarksList()) {
    recallDoubts().catch(() => {});
    // Without them people bear their own names, until the messenger asks again.
    await extra(remarks, undefined);
    if (!velkuIM.IMClient) expectClient();
    followPerson(userInfo?.userId).catch(() => {});
    // On a slow line it was prepared while the platform was asked who the user is, and its link takes longest.
    if (velkuIM.IM) return void startMessenger();
    // The app's first screen is drawn before the messaging client starts. Both halves of its package are large: a tap between them is heard.
    whenIdle(() => require('leancloud-realtime/im'));
    whenIdle(() => require('leancloud-storage/core'));
    whenIdle(startMessenger);
  },

  /** Logs the user in. Data of an earlier session is deleted first, and a failed login leaves no data behind. */
  async open(logIn: () => Promise<unknown>) {
    // A failed deletion must not stop the next login, which overwrites the old data.
    await forgetting.catch(() => {});
    try {
      await logIn();
      await UserApi.verifyLoginStatus();
      await SessionService.init();
      void saveVersionHistory().catch(() => {});
    } catch (error) {
      await SessionService.forget();
      throw error;
    }
  },

  /** Deletes all data of the session, in memory and in the storage. The login screens call it when they open. */
  forget() {
    endLogin();
    followPerson().catch(() => {});
    IMStore.clear();
    closeMessenger();
    // What was still being sent is looked at when the person's messages are opened again.
    closeDatabases().catch(() => {});
    globalThis.userInfo = null;
    globalThis.remarksList = undefined;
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
    emitAppEvent('SessionEnded');
    // The user is removed from memory by the login screen, after the screens that still show them are gone.
    navigate(next);
    await hangUp().catch(() => {});
    await unRegisterCallVox();
  },
};
