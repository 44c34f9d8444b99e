import { DeviceEventEmitter } from 'react-native';
import io from 'socket.io-client';
import { origin } from './origin';
import type { PushPayload } from './pushInstallation';
import { readUniqueId } from './uniqueId';
import { whenIdle } from './whenIdle';

const ON_RECEIVE = 'onPushReceive';
const ON_CUSTOM_RECEIVE = 'onPushCustomReceive';
const LAUNCH = '#notice=';

/** Browsers use the Android side. */
export const iosPush = undefined;

/** Reads the notice that opened the app from the page's address. */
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
    const hear = (event: string) => (payload: PushPayload) => DeviceEventEmitter.emit(event, { data: JSON.stringify(payload) });
    whenIdle(() =>
      io(`${origin}/push`, { path: '/v1/api/ws', transports: ['websocket'], forceNew: true, query })
        .on('notice', hear(ON_CUSTOM_RECEIVE))
        // Browsers show no notices that could be tapped: the sandbox does so in the user's place.
        .on('tap', hear(ON_RECEIVE)),
    );
  },
};

/** Browsers show no notices of the app. */
export const needsOwnNotices = () => false;

export async function showNotice() {}

export async function planNotice() {}

export async function dropPlannedNotices() {}
