import { DeviceEventEmitter } from 'react-native';
import io from 'socket.io-client';
import { origin } from './origin';
import type { PushPayload } from './pushInstallation';
import { readUniqueId } from './uniqueId';
import { whenIdle } from './whenIdle';

const ON_RECEIVE = 'onPushReceive';
const ON_CUSTOM_RECEIVE = 'onPushCustomReceive';
const TAPPED = '#notice=';

/** Browsers use the Android side. */
export const iosPush = undefined;

/** Reads a notice that was tapped from the page's address. */
function readTappedNotice() {
  const { hash, pathname } = location;
  if (!hash.startsWith(TAPPED)) return undefined;
  history.replaceState(null, '', pathname);
  return decodeURIComponent(hash.slice(TAPPED.length));
}

export const androidPush = {
  ON_RECEIVE,
  ON_CUSTOM_RECEIVE,
  ON_ERROR: 'onPushError',

  saveInstaillation(_storage: unknown, callback: (installationId?: string) => void) {
    const installationId = readUniqueId();
    callback(installationId);
    const open = () => {
      const data = readTappedNotice();
      if (data) DeviceEventEmitter.emit(ON_RECEIVE, { data });
    };
    open();
    window.addEventListener('hashchange', open);
    const query = { installationId };
    whenIdle(() =>
      io(`${origin}/push`, { path: '/v1/api/ws', transports: ['websocket'], forceNew: true, query }).on('notice', (payload: PushPayload) =>
        DeviceEventEmitter.emit(ON_CUSTOM_RECEIVE, { data: JSON.stringify(payload) }),
      ),
    );
  },
};

/** Browsers show no notices of the app. */
export const needsOwnNotices = () => false;

export async function showNotice() {}

export async function planNotice() {}

export async function dropPlannedNotices() {}
