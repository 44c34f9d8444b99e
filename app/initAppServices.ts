import NetInfo from '@react-native-community/netinfo';
import { VelKuIM } from '@velku/im';
import { request } from 'leancloud-storage/core';
import { AppState } from 'react-native';
import IMConnectionMonitor, { onSessionMissing, testLink } from './im/IMConnectionMonitor';
import { initStorageClient } from './im/sdk';
import { PACKAGE_ID } from './native/deviceInfo';
import { listenForNotices } from './pushNotices';
import { SessionService } from './screens/account/SessionService';
import { push } from './services/push';
import { LeanCloudMessage } from './services/settings';

/** Brings up the messaging service's clients; a person's own client follows with the session. */
export function initAppServices() {
  initStorageClient();
  globalThis.velkuIM = new VelKuIM(LeanCloudMessage.APP_ID, LeanCloudMessage.APP_KEY);
  velkuIM.init();
  // The notice that started the app comes at once.
  listenForNotices();
  push.init({ request }, PACKAGE_ID);
  onSessionMissing(() => SessionService.init());
  NetInfo.addEventListener(IMConnectionMonitor.setNetStatus);
  AppState.addEventListener('change', (state) => state === 'active' && testLink());
}
