import { DeviceEventEmitter } from 'react-native';
import io from 'socket.io-client';
import { whenIdle } from './whenIdle';
import { origin } from './origin';
import type { PushPayload } from './pushInstallation';
import { readUniqueId } from './uniqueId';

const ON_RECEIVE = 'onPushReceive';
const ON_CUSTOM_RECEIVE = 'onPushCustomReceive';
const LAUNCH = '#notice=';

/** A browser counts as Android. */
export const iosPush = undefined;

/** The notice that somebody followed into the app, in the address that it opened. */
function readLaunchNotice() {
  const { hash, pathname } = location;
  if (!hash.startsWith(LAUNCH)) return undefined;
  history.replaceState(null, '', pathname);
  return decodeURIComponent(hash.slice(LAUNCH.length));
}

export const androidPush = {
  ON_RECEIVE,
  ON_CUSTOM_RECEIVE,
  ON_ERROR: 'onPushError',

  saveInstaillation(_storage: unknown, callback: (installationId?: string) => void) {
    const installationId = readUniqueId();
    callback(installationId);
    const launch = readLaunchNotice();
    if (launch) DeviceEventEmitter.emit(ON_RECEIVE, { data: launch });
    const query = { installationId };
    whenIdle(() =>
      io(`${origin}/push`, { path: '/v1/api/ws', transports: ['websocket'], forceNew: true, query }).on('notice', (payload: PushPayload) =>
        DeviceEventEmitter.emit(ON_CUSTOM_RECEIVE, { data: JSON.stringify(payload) }),
      ),
    );
  },
};

/** The app is a page among others, which nobody calls back to. */
export const needsOwnNotices = () => false;

export async function showNotice() {}
