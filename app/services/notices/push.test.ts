import { AppState, DeviceEventEmitter } from 'react-native';
import { androidPush, iosPush } from '../../native/push';
import { followPerson, type PushPayload } from '../../native/pushInstallation';
import { AppStore } from '../AppStore';
import { Event, push } from './push';

let arrive: (payload: PushPayload) => void;
let tap: (payload: PushPayload) => void;
let changeState: (state: string) => void;

jest.mock('../../native/push', () => ({
  androidPush: {
    ON_RECEIVE: 'tapped',
    ON_CUSTOM_RECEIVE: 'arrived',
    ON_ERROR: 'error',
    saveInstaillation: (_storage: unknown, callback: (id: string) => void) => callback('phone-1'),
  },
  iosPush: {
    readToken: async () => 'token-1',
    onArrival: (listener: typeof arrive) => (arrive = listener),
    onTap: (listener: typeof tap) => (tap = listener),
    requestPermission: async () => {},
    launchNotice: async () => ({ alert: 'launch', extraParams: '{}' }),
    setBadge: jest.fn(async () => {}),
  },
}));

const storage = { request: jest.fn(async () => ({})) };
const raised: [string, unknown][] = [];
for (const name of Object.values(Event)) DeviceEventEmitter.addListener(name, (notice) => raised.push([name, notice]));

beforeEach(() => void raised.splice(0));

test('on Android a tapped notice and one for the running app raise their events', () => {
  push.init(storage, 'topic');
  const data = { title: '王静', alert: '你好', screen: 'ChatScreen', extraParams: '{"conversationId":"c1"}' };
  DeviceEventEmitter.emit(androidPush.ON_RECEIVE, { data: JSON.stringify(data) });
  DeviceEventEmitter.emit(androidPush.ON_CUSTOM_RECEIVE, { data: '{"alert":"你好"}' });
  expect(raised).toEqual([
    ['InActiveNotification', { title: '王静', message: '你好', screen: 'ChatScreen', params: '{"conversationId":"c1"}' }],
    ['ActiveNotification', { title: '您有一条新消息', message: '你好', screen: undefined, params: {} }],
  ]);
});

test('on an iPhone the notice tapped last waits for the app to be in front, untouched ones open nothing, and the badge goes', async () => {
  globalThis.ios = true;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    changeState = listener as typeof changeState;
    return { remove() {} };
  });
  push.init(storage, 'com.example');
  await Promise.resolve();
  expect(storage.request).toHaveBeenCalledWith(
    expect.objectContaining({ data: { deviceType: 'ios', deviceToken: 'token-1', apnsTopic: 'com.example' } }),
  );
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  arrive({ alert: 'untouched' });
  tap({ alert: 'first' });
  tap({ alert: 'second' });
  changeState('active');
  changeState('active');
  state.mockReturnValue('inactive');
  arrive({ alert: 'untouched' });
  tap({ alert: 'third' });
  state.mockReturnValue('active');
  arrive({ alert: 'fourth' });
  expect(raised.map(([name, notice]) => [name, (notice as { message: string }).message])).toEqual([
    ['InActiveNotification', 'launch'],
    ['InActiveNotification', 'second'],
    ['InActiveNotification', 'third'],
    ['ActiveNotification', 'fourth'],
  ]);
  const saved = (badge: number) => expect.objectContaining({ data: expect.objectContaining({ badge }) });
  expect(storage.request).toHaveBeenLastCalledWith(saved(0));

  // Leaving the app puts the number of unread messages on its icon.
  AppStore.setUnreadMsgNum(3);
  changeState('inactive');
  expect(iosPush!.setBadge).toHaveBeenLastCalledWith(3);
  expect(storage.request).toHaveBeenLastCalledWith(saved(3));

  // The service sends notices for the person who is logged in, and for nobody afterwards.
  for (const person of ['u0001', undefined]) {
    await followPerson(person);
    const data = { deviceType: 'ios', deviceToken: 'token-1', apnsTopic: 'com.example', channels: person ? [person] : [] };
    expect(storage.request).toHaveBeenLastCalledWith(expect.objectContaining({ data }));
  }
});
