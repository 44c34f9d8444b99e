import { type AddressInfo, connect, createServer } from 'node:net';
import type { LaunchOptions } from '@playwright/test';
import type { scriptSettings } from '../app/native/scriptSettings';
import { control } from '../sandbox/control';
import { receivedReports } from '../sandbox/errorReports';
import { messenger } from '../sandbox/messaging/messenger';
import { scan } from './account/scan';
import { moveTo, SCHOOL, stand, tuesday } from './attendance/clock';
import { back, expect, seen, shown, tap, test as base } from './support';

/** Where the sandbox keeps each service: the path that follows its address. */
const SERVICES = {
  SERVER: '',
  CHANNEL_SERVER: '',
  IM_SERVER: '/messaging',
  UPLOAD_HUABEI: '/storage/huabei',
  DOWNLOAD_SERVER: '/files',
  MAP_SERVICE: '/map',
  REPORT_SERVER: '/error-reports',
  APP_UPDATE_SERVER: '',
  HOT_UPDATE_SERVER: '/hot-updates',
} satisfies Partial<Record<keyof typeof scriptSettings, string>>;

/** Like a phone, this browser asks no service whether pages from elsewhere may call it. */
const test = base.extend<object, { launchOptions: LaunchOptions }>({
  launchOptions: [
    ({ launchOptions }, use) => use({ ...launchOptions, args: [...launchOptions.args!, '--disable-web-security'] }),
    { scope: 'worker' },
  ],
});

/** Opens a port that leads to the sandbox. */
async function openPort(sandbox: string) {
  const server = createServer((caller) => {
    const called = connect(Number(new URL(sandbox).port), 'localhost');
    for (const end of [caller, called]) end.on('error', () => [caller, called].forEach((socket) => socket.destroy()));
    caller.pipe(called).pipe(caller);
  }).listen();
  server.unref();
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

test('each service is called at the address that its setting gives, and none where the app was loaded from', async ({
  signIn,
  browser,
  sandbox,
}) => {
  const { world, url } = sandbox;
  const settings: Record<string, string> = {};
  for (const [service, path] of Object.entries(SERVICES)) settings[service] = (await openPort(url)) + path;

  const phone = await signIn(3);
  await stand(phone, SCHOOL);
  await phone.addInitScript((given) => Object.assign(globalThis, { installedApp: { BUILD_TYPE: 'releasestaging', ...given } }), settings);
  const called: string[] = [];
  phone.on('request', (request) => called.push(request.url()));
  phone.on('websocket', (socket) => called.push(socket.url().replace('ws', 'http')));
  await phone.reload();

  await phone.getByRole('tab', { name: '消息' }).click();
  await tap(phone, /李明/);
  await phone.getByLabel('消息', { exact: true }).fill('我到了');
  await tap(phone, '发送');
  const { name, userId } = world.school.people[2];
  const newest = () =>
    messenger(world)
      .conversationsOf(userId)
      .map(({ messages }) => messages.at(-1)?.data);
  await expect.poll(newest).toContainEqual(expect.stringContaining('我到了'));
  await back(phone);

  const web = await browser.newPage();
  await web.goto(`${url}/web-login`);
  await scan(phone, web);
  await tap(phone, '确认登录');
  await expect(web.getByText(`登录成功，欢迎你，${name}`)).toBeVisible();

  await moveTo(sandbox, tuesday.hour(7).minute(50), phone);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '考勤打卡');
  await tap(phone, '上班打卡');
  await expect(seen(phone, '北京市朝阳区')).toBeVisible();
  await back(phone);

  await phone.getByRole('tab', { name: '我的' }).click();
  await tap(phone, '我的信息');
  await shown(phone, '头像').click();
  const album = phone.waitForEvent('filechooser');
  await phone.getByText('从相册中选择一张').click();
  await (await album).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await phone.screenshot() });
  await tap(phone, '选择');
  await expect(phone.locator(`img[src^="${settings.DOWNLOAD_SERVER}/tavro"]`).last()).toBeAttached();

  control(world).failures.push({ path: 'address-book/tenants', status: 500, body: null, times: 1 });
  await phone.reload();
  await expect.poll(() => receivedReports(world)).toHaveLength(1);

  expect(Object.keys(settings).filter((name) => !called.some((address) => address.startsWith(settings[name])))).toEqual([]);
  expect(called.filter((address) => address.startsWith(url) && !/^\/(_expo|assets|$)/.test(new URL(address).pathname))).toEqual([]);
});
