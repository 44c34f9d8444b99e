const tapped = (content: object, trigger: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { date: 1, request: { identifier: '1', content, trigger } },
});

const OPENS = { screen: 'ChatScreen', extraParams: '{"conversationId":"c1"}' };

/** A notice of the platform, in the form in which each system hands it over. */
const response = ios
  ? tapped({ title: '王静', body: '明天开会', data: null }, { type: 'push', payload: { aps: { alert: '明天开会' }, ...OPENS } })
  : tapped({ title: '王静', body: '明天开会', data: { payload: JSON.stringify(OPENS) } }, { type: 'push', remoteMessage: {} });

test('the notice that opened the app says what it opens, once, also if the phone ends the app and starts it anew', async () => {
  (globalThis as any).expo.modules.ExpoNotificationsEmitter = { getLastNotificationResponse: () => response };
  const storage = require('./keyValue');
  const start = () => {
    jest.resetModules();
    jest.doMock('./keyValue', () => storage);
    return require('./push') as typeof import('./push');
  };
  const { iosPush } = start();
  expect(await iosPush.launchNotice()).toMatchObject({ title: '王静', alert: '明天开会', ...OPENS });
  expect(await iosPush.launchNotice()).toBeUndefined();
  expect(await start().iosPush.launchNotice()).toBeUndefined();
});
