import type { Page } from '@playwright/test';
import { messenger } from '../../sandbox/messaging/messenger';
import { expect, shown, tap, test } from '../support';

const ELSEWHERE = '消息已在这个浏览器的另一个窗口中打开，请先关闭那个窗口';

test('a second window of a browser says where the messages are open, and has them when the first is closed', async ({ signIn }) => {
  const first = await signIn(1);
  const messages = { name: /\d.*消息/ };
  await expect(first.getByRole('tab', messages)).toBeVisible();

  const second = await first.context().newPage();
  await second.goto(first.url());
  await expect(second.getByText(ELSEWHERE)).toBeVisible();
  await first.close();
  await second.reload();
  await expect(second.getByRole('tab', messages)).toBeVisible();
  await expect(second.getByText(ELSEWHERE)).toBeHidden();
});

test('a damaged file of messages is replaced: they come from the service again', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  const chats = phone.getByRole('button', { name: /^塔弗罗教育全体员工/ });
  await expect(chats).toBeVisible();

  // The app must have let go of its files.
  await phone.goto(`${sandbox.url}/sandbox`);
  await phone.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    const folder: any = await root.getDirectoryHandle('expo-sqlite');
    for await (const file of folder.values()) {
      const { size } = await file.getFile();
      const content = await file.createWritable({ keepExistingData: true });
      // The library keeps the name of each file in its first 4096 bytes, and the database begins with a page of its own.
      for (let position = 4096 + 100; position < size; position += 1000) {
        await content.write({ type: 'write', position, data: new Uint8Array(Math.min(500, size - position)).fill(171) });
      }
      await content.close();
    }
  });
  await phone.goto(sandbox.url);
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(chats).toBeVisible();
});

/** Loads the app again, and lets the phone's storage be full or a browser lose the files of the messages: from the start, or later by `setStorage`. */
async function spoilStorage(phone: Page, state?: 'full') {
  const spoil = `
    const { read, write } = FileSystemSyncAccessHandle.prototype;
    const fail = (name) => () => { throw new DOMException('', name); };
    const set = (state) => Object.assign(FileSystemSyncAccessHandle.prototype, {
      read: state === 'lost' ? fail('InvalidStateError') : read,
      write: state === 'lost' ? fail('InvalidStateError') : state === 'full' ? fail('QuotaExceededError') : write,
    });
    new BroadcastChannel('storage').onmessage = ({ data }) => set(data);
    set('${state}');
  `;
  await phone.context().route(/worker/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: spoil + (await response.text()) });
  });
  await phone.reload();
}

const setStorage = (phone: Page, state: 'full' | 'lost') =>
  phone.evaluate((state) => {
    new BroadcastChannel('storage').postMessage(state);
    if (state !== 'full') return;
    Storage.prototype.setItem = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
  }, state);

for (const state of ['full', 'lost'] as const)
  test(`messages come and go while the storage is ${state}`, async ({ signIn, sandbox }) => {
    const phone = await signIn(1);
    await spoilStorage(phone);
    await phone.getByRole('tab', { name: '消息' }).click();
    const row = phone.getByRole('button', { name: /李明/ }).first();
    await expect(row).toBeVisible();
    const people = messenger(sandbox.world);
    const [one, two] = sandbox.world.school.people.map(({ userId }) => userId);
    const chat = people.chat(one, two);
    const say = (text: string) => people.say(chat, two, text);

    await setStorage(phone, state);
    say('收到了吗');
    await expect(row).toContainText('收到了吗');
    if (state === 'full') await shown(phone, '确定').click();
    await row.click();
    await expect(shown(phone, '收到了吗')).toBeVisible();
    people.cut(one, 1000);
    await phone.getByLabel('消息', { exact: true }).fill('收到了');
    await tap(phone, '发送');
    say('断线以后');
    await expect(shown(phone, '断线以后')).toBeVisible();
    await expect.poll(() => chat.messages.filter(({ data }) => JSON.parse(data)._lctext === '收到了').length).toBe(1);
    await expect(shown(phone, '收到了')).toBeVisible();
    await expect(shown(phone, '手机存储空间已满')).toBeHidden();
  });

test('people whose phone is full can start the app, log in, and come back', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  // A browser that has no files for its messages yet cannot make them any more.
  await expect(phone.getByRole('tab', { name: /\d.*消息/ })).toBeVisible();
  await phone.context().addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
  });
  await spoilStorage(phone, 'full');
  await shown(phone, '确定').click();
  const logInAs = async (number: string) => {
    await phone.getByRole('tab', { name: '我的' }).click();
    await shown(phone, '退出登录').click();
    await shown(phone, '确定').click();
    await tap(phone, '密码登录');
    await phone.getByPlaceholder('请输入手机号码').filter({ visible: true }).fill(number);
    await phone.getByPlaceholder('请输入密码').fill('Teacher123');
    await tap(phone, '登录');
    await phone.getByRole('tab', { name: '消息' }).click();
  };
  await logInAs('13800138002');
  await expect(phone.getByRole('button', { name: /王静/ }).first()).toBeVisible();

  await logInAs('13800138001');
  const people = messenger(sandbox.world);
  const [one, two] = sandbox.world.school.people.map(({ userId }) => userId);
  people.say(people.chat(one, two), two, '你回来了');
  await expect(phone.getByRole('button', { name: /李明/ }).first()).toContainText('你回来了');
});
