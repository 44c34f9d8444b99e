import * as Notifications from 'expo-notifications';
import { AppState, DeviceEventEmitter } from 'react-native';
import { DeviceInfo } from './deviceInfo';
import { keyValue } from './keyValue';
import { type InstallationClient, type PushPayload, saveInstallation } from './pushInstallation';

const ON_RECEIVE = 'onPushReceive';
const ON_CUSTOM_RECEIVE = 'onPushCustomReceive';
const ON_ERROR = 'onPushError';
const CHANNEL = 'messages';

/** On Android the messaging service sends all fields as one JSON text. */
function unpacked({ payload, ...data }: Record<string, unknown>) {
  try {
    return { ...data, ...JSON.parse(payload as string) };
  } catch {
    return data;
  }
}

/** Reads the data that the platform sent with a notice. On iPhones it is in the trigger, on Android in the content. */
function payloadOf({ content, trigger }: Notifications.NotificationRequest) {
  const sent = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { title: content.title ?? undefined, alert: content.body, ...unpacked(content.data ?? {}), ...sent } as PushPayload;
}

/** Where the last tapped notice is kept. */
const TAPPED = 'tappedNotice';

let lastTapped: string | null | undefined;

/** Reads a tapped notice, once: the system can report one tap both as the notice that started the app and as an event. */
function readTap(response: Notifications.NotificationResponse | null) {
  if (!response) return undefined;
  const { date, request } = response.notification;
  const tapped = `${request.identifier} ${date}`;
  if (tapped === lastTapped) return undefined;
  lastTapped = tapped;
  keyValue.set(TAPPED, tapped).catch(() => {});
  Notifications.clearLastNotificationResponse();
  return payloadOf(request);
}

function onTap(listener: (payload: PushPayload) => void) {
  Notifications.addNotificationResponseReceivedListener((response) => {
    const payload = readTap(response);
    if (payload) listener(payload);
  });
}

/** Reports the platform's notices only, not those that the app shows by itself. */
const onArrival = (listener: (payload: PushPayload) => void) =>
  Notifications.addNotificationReceivedListener(({ request }) => {
    const { trigger } = request;
    if (trigger && 'type' in trigger && trigger.type === 'push') listener(payloadOf(request));
  });

/** If Android has ended the app, it starts it anew with the notice that started it before. */
async function launchNotice() {
  const tapped = await keyValue.get(TAPPED).catch(() => null);
  lastTapped ??= tapped;
  return readTap(Notifications.getLastNotificationResponse());
}

const readToken = async () => (await Notifications.getDevicePushTokenAsync()).data as string;

export const iosPush = {
  readToken,
  onArrival,
  onTap,
  launchNotice,
  requestPermission: () => Notifications.requestPermissionsAsync(),
  setBadge: (unread: number) => Notifications.setBadgeCountAsync(unread),
};

/** Raises its events on the app-wide bus. Notices that arrive while the app is in use go to the app instead of being shown. */
export const androidPush = {
  ON_RECEIVE,
  ON_CUSTOM_RECEIVE,
  ON_ERROR,

  async saveInstaillation(storage: InstallationClient, callback: (installationId?: string) => void) {
    const raise = (event: string) => (payload: PushPayload) => DeviceEventEmitter.emit(event, { data: JSON.stringify(payload) });
    const installationId = DeviceInfo.uniqueId;
    callback(installationId);
    onArrival(raise(ON_CUSTOM_RECEIVE));
    onTap(raise(ON_RECEIVE));
    Notifications.addNotificationsDroppedListener(() => DeviceEventEmitter.emit(ON_ERROR, 'notices were dropped'));
    const launch = await launchNotice();
    if (launch) raise(ON_RECEIVE)(launch);
    AppState.addEventListener('change', (state) => state === 'active' && void Notifications.dismissAllNotificationsAsync());
    try {
      await Notifications.setNotificationChannelAsync(CHANNEL, { name: '消息', importance: Notifications.AndroidImportance.HIGH });
      await Notifications.requestPermissionsAsync();
      await saveInstallation(storage, { deviceType: 'android', vendor: 'fcm', installationId, registrationId: await readToken() });
    } catch {
      // Most phones in China lack Google's push service. There only the app's own notices are shown.
    }
  },
};

/**
 * Whether the app must show its own notices. While an Android app runs in the background it stays connected, so the platform sends no push
 * notices. iPhones stop the app instead.
 */
export const needsOwnNotices = () => android && AppState.currentState !== 'active';

const schedule = (identifier: string, { title, alert, ...data }: PushPayload, trigger: Notifications.NotificationTriggerInput) =>
  Notifications.scheduleNotificationAsync({ identifier, content: { title, body: alert, data }, trigger });

/** Shows a notice in place of an earlier one with the same subject. */
export const showNotice = (subject: string, payload: PushPayload) => schedule(subject, payload, { channelId: CHANNEL });

/** Shows a notice at a later time, whether or not the app still runs then. iPhones get theirs from the platform. */
export async function planNotice(subject: string, payload: PushPayload, date: number) {
  const type = Notifications.SchedulableTriggerInputTypes.DATE;
  if (android) await schedule(subject, payload, { type, date, channelId: CHANNEL });
}

export const dropPlannedNotices = () => Notifications.cancelAllScheduledNotificationsAsync();
