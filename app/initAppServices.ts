import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import IMConnectionMonitor, { onSessionMissing, testLink } from './im/IMConnectionMonitor';
import { request } from './im/sdk';
import { closeDatabases } from './im/store/userDatabase';
import { VelKuIM } from './im/VelKuIM';
import { PACKAGE_ID } from './native/deviceInfo';
import { followNetwork } from './native/followNetwork';
import { SessionService } from './screens/account/SessionService';
import { push } from './services/notices/push';
import { LeanCloudMessage } from './services/settings';
import { listenForNotices } from './stores/pushNotices';

declare global {
  var rxdb: { destroy(): Promise<unknown> };
}

/** Starts what runs beside the screens. The messaging client follows when a session starts. */
export function initAppServices() {
  globalThis.velkuIM = new VelKuIM(LeanCloudMessage.APP_ID, LeanCloudMessage.APP_KEY);
  globalThis.rxdb = { destroy: () => closeDatabases() };
  // Must come before `push.init`, which at once reports the notice that started the app.
  listenForNotices();
  push.init({ request: (options) => request(options) }, PACKAGE_ID);
  onSessionMissing(() => SessionService.init());
  // Its own reachability test calls a server abroad that can't be reached from China.
  NetInfo.configure({ reachabilityShouldRun: () => false });
  followNetwork(IMConnectionMonitor.setNetStatus);
  AppState.addEventListener('change', (state) => state === 'active' && testLink());
}
