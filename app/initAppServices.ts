import NetInfo from '@react-native-community/netinfo';
import { VelKuIM } from '@velku/im';
import { AppState } from 'react-native';
import IMConnectionMonitor, { onSessionMissing, testLink } from './im/IMConnectionMonitor';
import { request } from './im/sdk';
import { closeDatabases } from './im/store/userDatabase';
import { PACKAGE_ID } from './native/deviceInfo';
import { listenForNotices } from './stores/pushNotices';
import { SessionService } from './screens/account/SessionService';
import { push } from './services/push';
import { LeanCloudMessage } from './services/settings';

declare global {
  var rxdb: { destroy(): Promise<unknown> };
}

/** What goes on beside the screens. The messaging service's clients follow with the session. */
export function initAppServices() {
  globalThis.velkuIM = new VelKuIM(LeanCloudMessage.APP_ID, LeanCloudMessage.APP_KEY);
  globalThis.rxdb = { destroy: () => closeDatabases() };
  // The notice that started the app comes at once.
  listenForNotices();
  push.init({ request: (options) => request(options) }, PACKAGE_ID);
  onSessionMissing(() => SessionService.init());
  // What it asks for by itself lies outside the country, where nobody answers.
  NetInfo.configure({ reachabilityShouldRun: () => false });
  NetInfo.addEventListener(IMConnectionMonitor.setNetStatus);
  AppState.addEventListener('change', (state) => state === 'active' && testLink());
}
