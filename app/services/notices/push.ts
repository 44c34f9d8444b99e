import { AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import { androidPush, iosPush } from '../../native/push';
import { type InstallationClient, type PushPayload, saveInstallation } from '../../native/pushInstallation';
import { AppStore } from '../AppStore';
import { isTestBuild } from '../isTestBuild';

declare global {
  /** The id of this phone at the messaging service. */
  var installationId: string;
  var deviceType: 'ios' | 'android';
}

/** The app-wide events for notices that reach the app. */
export const Event = {
  /** The notice arrived while the app was in use. */
  ActiveNotification: 'ActiveNotification',
  /** The user tapped the notice. */
  InActiveNotification: 'InActiveNotification',
} as const;

export interface Notice {
  title: string;
  message: string;
  screen?: string;
  /** JSON text, or an empty object if the notice has no parameters. */
  params: string | object;
}

function raise(event: keyof typeof Event, { title, alert, screen, extraParams }: PushPayload) {
  const notice: Notice = { title: title || '您有一条新消息', message: alert, screen, params: extraParams || {} };
  DeviceEventEmitter.emit(event, notice);
}

/** Registers the phone for push notices and turns those that reach the app into the two events. */
class PushBridge {
  private held: PushPayload | undefined;

  init(storage: InstallationClient, topic: string) {
    globalThis.installationId = '';
    globalThis.deviceType = ios ? 'ios' : 'android';
    if (ios) this.startIos(iosPush!, storage, topic);
    else void androidPush.saveInstaillation(storage, this.startAndroid);
  }

  private startAndroid = (id?: string) => {
    if (!id) return;
    console.log('Android installation 保存成功！', id);
    globalThis.installationId = id;
    DeviceEventEmitter.addListener(androidPush.ON_RECEIVE, ({ data }) => {
      console.log('receive android notification');
      raise('InActiveNotification', JSON.parse(data));
    });
    DeviceEventEmitter.addListener(androidPush.ON_CUSTOM_RECEIVE, ({ data }) => {
      const payload = JSON.parse(data);
      console.log('receive custom android notification', isTestBuild() ? payload : '');
      raise('ActiveNotification', payload);
    });
    DeviceEventEmitter.addListener(androidPush.ON_ERROR, (event) => console.log('android notification error', event));
  };

  private startIos(push: NonNullable<typeof iosPush>, storage: InstallationClient, apnsTopic: string) {
    const save = (fields: object) => saveInstallation(storage, { deviceType: 'ios', deviceToken: installationId, apnsTopic }, fields);

    const register = async () => {
      globalThis.installationId = await push.readToken();
      console.log(await save({}));
    };

    /** The service counts on from this number with each notice. */
    const setBadge = (badge: number) => Promise.all([push.setBadge(badge), save({ badge })]);

    const onStateChange = (state: AppStateStatus) => {
      // The user is about to see the icon.
      if (state === 'inactive') setBadge(AppStore.unreadMsgNum + AppStore.unreadFriendApplyNum).catch(console.log);
      if (state !== 'active' || !this.held) return;
      raise('InActiveNotification', this.held);
      this.held = undefined;
      setBadge(0).catch(console.log);
    };

    register().catch(() => {});
    push.onArrival((payload) => AppState.currentState === 'active' && raise('ActiveNotification', payload));
    push.onTap(this.onIosTap);
    void push.requestPermission();
    AppState.addEventListener('change', onStateChange);
    void push.launchNotice().then((launch) => launch && raise('InActiveNotification', launch));
  }

  /** The tap can be reported before the app is in front. */
  private onIosTap = (payload: PushPayload) => {
    if (AppState.currentState === 'background') this.held = payload;
    else raise('InActiveNotification', payload);
  };
}

export const push = new PushBridge();
