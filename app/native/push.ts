import * as Notifications from 'expo-notifications';
import { DeviceEventEmitter } from 'react-native';
import { DeviceInfo } from './deviceInfo';
import { saveInstallation, type InstallationClient, type PushPayload } from './pushInstallation';

const ON_RECEIVE = 'onPushReceive';
const ON_CUSTOM_RECEIVE = 'onPushCustomReceive';
const ON_ERROR = 'onPushError';

const payloadOf = ({ content }: Notifications.NotificationRequest) =>
  ({ title: content.title ?? undefined, alert: content.body, ...content.data }) as PushPayload;

let lastTapped: string | undefined;

/** The system may tell of one tap twice: as the notice that opened the app, and as an event. */
function readTap(response: Notifications.NotificationResponse | null) {
  const request = response?.notification.request;
  if (!request || request.identifier === lastTapped) return undefined;
  lastTapped = request.identifier;
  Notifications.clearLastNotificationResponse();
  return payloadOf(request);
}

function onTap(listener: (payload: PushPayload) => void) {
  Notifications.addNotificationResponseReceivedListener((response) => {
    const payload = readTap(response);
    if (payload) listener(payload);
  });
}

const onArrival = (listener: (payload: PushPayload) => void) =>
  Notifications.addNotificationReceivedListener(({ request }) => listener(payloadOf(request)));

const launchNotice = () => readTap(Notifications.getLastNotificationResponse());

const readToken = async () => (await Notifications.getDevicePushTokenAsync()).data as string;

export const iosPush = {
  readToken,
  onArrival,
  onTap,
  launchNotice,
  requestPermission: () => Notifications.requestPermissionsAsync(),
  clearBadge: () => Notifications.setBadgeCountAsync(0),
};

/** Raises its events on the app-wide bus. What arrives while the app is in use is handed to it instead of being shown. */
export const androidPush = {
  ON_RECEIVE,
  ON_CUSTOM_RECEIVE,
  ON_ERROR,

  async saveInstaillation(storage: InstallationClient, callback: (installationId?: string) => void) {
    const raise = (event: string) => (payload: PushPayload) => DeviceEventEmitter.emit(event, { data: JSON.stringify(payload) });
    const installationId = DeviceInfo.uniqueId;
    try {
      await Notifications.requestPermissionsAsync();
      await saveInstallation(storage, { deviceType: 'android', vendor: 'fcm', installationId, registrationId: await readToken() });
    } catch {
      return callback();
    }
    callback(installationId);
    onArrival(raise(ON_CUSTOM_RECEIVE));
    onTap(raise(ON_RECEIVE));
    Notifications.addNotificationsDroppedListener(() => DeviceEventEmitter.emit(ON_ERROR, 'notices were dropped'));
    const launch = launchNotice();
    if (launch) raise(ON_RECEIVE)(launch);
  },
};
