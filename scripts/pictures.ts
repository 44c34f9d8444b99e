import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import config from '../playwright.config.mts';
import { type Sandbox, startSandbox } from '../sandbox';
import { sessions } from '../sandbox/sessions';
import { root } from './install.mjs';

/** A release build, because test builds also draw the testers' tool. */
const BUILD = `${root}dist/pictures`;
const PICTURES = `${root}pictures`;
const PAPER = join(root, 'sandbox/school/paper.jpg');

const [HEADMISTRESS, HEAD_OF_TEACHING, CONSULTANT] = [1, 3, 11];

const press = (phone: Page, name: string | RegExp) =>
  phone.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();

async function openTile(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await press(phone, name);
}

/** What each picture shows: whose phone it is, and the way there. */
const pictures: [name: string, person: number, open: (phone: Page) => Promise<unknown>][] = [
  ['workbench', HEADMISTRESS, (phone) => phone.getByRole('tab', { name: '工作' }).click()],
  [
    'chat',
    HEAD_OF_TEACHING,
    async (phone) => {
      await phone.getByRole('tab', { name: '消息' }).click();
      await press(phone, /^朝阳校区教学部/);
      await phone.getByLabel('消息', { exact: true }).waitFor();
      await press(phone, '更多');
      const chooser = phone.waitForEvent('filechooser');
      await press(phone, '照片');
      await (await chooser).setFiles(PAPER);
      await phone.getByLabel('图片', { exact: true }).waitFor();
      await phone.getByLabel('消息', { exact: true }).fill('这张卷子讲评课可以用。');
      await press(phone, '发送');
    },
  ],
  [
    'order',
    CONSULTANT,
    async (phone) => {
      await openTile(phone, '学员订单');
      await press(phone, /暑期全科衔接营/);
    },
  ],
  ['timetable', HEADMISTRESS, (phone) => openTile(phone, '我的预排')],
  [
    'lessons',
    HEAD_OF_TEACHING,
    async (phone) => {
      await openTile(phone, '日课程');
      // Asked only when something of yesterday was left open.
      await phone
        .getByText('暂不处理')
        .click({ timeout: 5000 })
        .catch(() => {});
    },
  ],
  ['report', HEADMISTRESS, (phone) => openTile(phone, '机构报表')],
];

/** The screen as soon as it has stopped changing, so that nothing is half loaded. */
async function settled(phone: Page) {
  let picture = '';
  for (;;) {
    await phone.waitForTimeout(1500);
    const next = await phone.screenshot({ type: 'jpeg', quality: 80 });
    if (next.toString('base64') === picture) return next;
    picture = next.toString('base64');
  }
}

async function signIn({ url, world }: Sandbox, place: number, browser: Awaited<ReturnType<typeof chromium.launch>>) {
  const context = await browser.newContext(config.use);
  const { token } = sessions(world).start(world.school.people[place - 1].userId);
  // Without a build type, a login counts as one from before the installation.
  const stored = { buildType: JSON.stringify('release'), loginInfo: JSON.stringify({ token }) };
  await context.addInitScript((entries) => void Object.assign(localStorage, entries), stored);
  const phone = await context.newPage();
  await phone.goto(url);
  return phone;
}

/** Takes the pictures of README from the app as it is now. */
async function main() {
  const sandbox = await startSandbox({ app: { folder: BUILD } });
  const browser = await chromium.launch(config.use!.launchOptions);
  mkdirSync(PICTURES, { recursive: true });
  for (const [name, person, open] of pictures) {
    const phone = await signIn(sandbox, person, browser);
    await open(phone);
    writeFileSync(join(PICTURES, `${name}.jpg`), await settled(phone));
    await phone.context().close();
  }
  await browser.close();
  await sandbox.close();
}

void main();
